import { spawn } from 'node:child_process';

/** A local platform of its own, serving the bundle in `folder`. */
export async function startPlatform(folder) {
  const platform = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', '--port', '0', '--app', folder], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const origin = await new Promise((resolve) => {
    platform.stdout.on('data', (text) => {
      const address = /listening on (\S+)/.exec(String(text));
      if (address) resolve(address[1]);
    });
  });
  return { origin, stop: () => platform.kill() };
}

/** What a signed-in app has stored, laid into the pages of a browser context. */
export async function signIn(context, origin, loginName) {
  const reply = await fetch(`${origin}/control/session`, { method: 'POST', body: JSON.stringify({ loginName }) });
  await context.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
    },
    await reply.json(),
  );
}

export const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
