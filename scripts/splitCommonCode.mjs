// The bundler puts whatever two screens share into one script and loads it before anything is drawn, so the start
// would grow with every screen. Here that script is cut in two: what the sign-in needs stays at the start, the rest
// (named by `data-late-script` on the page) is loaded before the first other screen, by src/app/lateScript.web.ts.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FIRST_SCREEN = 'Login-';
const SCRIPTS = '_expo/static/js/web';
const DEFINITION = /\n(?=__d\()/;
const TAIL = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\}[^{}]*)?\})\);?\s*$/;

/** The modules of a script by their number, each with those it needs at once. */
function modulesOf(text) {
  const modules = new Map();
  for (const definition of text.split(DEFINITION)) {
    const tail = TAIL.exec(definition);
    if (!tail) continue;
    const { paths = {}, ...needed } = JSON.parse(tail[2]);
    const ids = Object.values(needed).filter((id) => !(id in paths));
    modules.set(Number(tail[1]), { definition, needs: ids });
  }
  return modules;
}

export function splitCommonCode(folder) {
  const scripts = join(folder, SCRIPTS);
  const common = readdirSync(scripts).find((name) => name.startsWith('__common-'));
  const first = readdirSync(scripts).find((name) => name.startsWith(FIRST_SCREEN));
  if (!common || !first) return;

  const shared = modulesOf(readFileSync(join(scripts, common), 'utf8'));
  const early = new Set();
  const keep = (ids) => {
    for (const id of ids) {
      if (!shared.has(id) || early.has(id)) continue;
      early.add(id);
      keep(shared.get(id).needs);
    }
  };
  for (const { needs } of modulesOf(readFileSync(join(scripts, first), 'utf8')).values()) keep(needs);

  const write = (name, wanted) => {
    const text = [...shared].filter(([id]) => wanted(id)).map(([, { definition }]) => definition);
    writeFileSync(join(scripts, name), text.join('\n'));
  };
  const [earlyName, lateName] = ['__first-', '__late-'].map((start) => common.replace('__common-', start));
  write(earlyName, (id) => early.has(id));
  write(lateName, (id) => !early.has(id));
  rmSync(join(scripts, common));

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8')
    .replace(common, earlyName)
    .replace('<html', `<html data-late-script="/${SCRIPTS}/${lateName}"`);
  writeFileSync(page, html);
}
