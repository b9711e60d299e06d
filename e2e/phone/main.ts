// One phone: runs the app's script as a phone does, and in it whatever line the test sends.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createDatabases } from './database';
import { createNetwork } from './network';
import type { Outside, Timers } from './outside';
import { createWorld } from './world';

const [scriptFile, origin, stored] = process.argv.slice(2);

/** Reanimated keeps its values in a second world, which there is none of here, or in one, as in a browser. */
function inOneWorld(script: string) {
  const native = /function (experimental_)?makeMutableNative\(initial\) \{/g;
  // Without this check a changed library would pass through `replace` untouched, and the app would
  // fail later, far from the cause.
  if (script.search(native) < 0) throw new Error('Reanimated makes its values in another way now.');
  // `$&` puts the matched head back and the return follows its opening brace, so the rest of the
  // native body is not reached.
  return script.replace(native, '$& return makeMutableWeb(initial);');
}

function createTimers(): Timers {
  const begun = new Map<number, NodeJS.Timeout>();
  const begin = (how: typeof setTimeout | typeof setInterval) => (task: () => void, time?: number) => {
    // Ended timers stay in the map, so its size only grows and no id comes twice: after timer 1 is
    // cleared the next is still 2.
    const id = begun.size + 1;
    begun.set(id, how(task, time));
    return id;
  };
  const end = (id: number) => clearTimeout(begun.get(id));
  return { setTimeout: begin(setTimeout), setInterval: begin(setInterval), clearTimeout: end, clearInterval: end };
}

const createOutside = async (): Promise<Outside> => ({
  timers: createTimers(),
  ...createNetwork(JSON.parse(readFileSync('settings.json', 'utf8')).origin, origin),
  openDatabase: await createDatabases(),
  toBase64: (parts) =>
    Buffer.concat(
      parts.map(({ text = '', base64 }) => (base64 === undefined ? Buffer.from(text) : Buffer.from(base64, 'base64'))),
    ).toString('base64'),
  toText: (base64) => Buffer.from(base64, 'base64').toString(),
  uuid: randomUUID,
});

async function start() {
  const world = createWorld();
  Object.assign(world.run('globalThis'), { atob, btoa, Date, TextEncoder });
  const inside = world.load(join(__dirname, 'inside/nativeSide.ts')) as typeof import('./inside/nativeSide');
  // `stored` is JSON text. The parentheses make it an expression, and running it in there gives an
  // object of that world, not of this one.
  const phone = inside.createNativeSide(await createOutside(), world.run(`(${stored})`));
  Object.assign(world.run('globalThis'), { phone });
  try {
    world.run(inOneWorld(readFileSync(scriptFile, 'utf8')), 'app.js');
    phone.start();
  } catch (error) {
    // A fault while the script loads goes to the phone, so the process lives on and can still take
    // lines.
    phone.onFault(error);
  }
  process.on('message', async (line: string) => {
    try {
      process.send?.({ value: await world.run(line) });
    } catch (error) {
      process.send?.({ error: String(error) });
    }
  });
  // This empty message is the first answer, for which `startPhone` waits. The listener is in place
  // by now, so no line comes too early.
  process.send?.({});
}

// A phone passes over them in silence.
process.on('unhandledRejection', () => {});
// The channel closes when the test's process ends, and the phone must not outlive it.
process.on('disconnect', () => process.exit());
start();
