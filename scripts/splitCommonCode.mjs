// The bundler puts whatever two screens share into one script and loads it before anything is drawn, so the start
// would grow with every screen. Here that script is cut in two: what the sign-in needs stays at the start, the rest
// (named by `data-late-script` on the page) is loaded before the first other screen, by src/app/lateScript.web.ts.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FIRST_SCREEN = 'Login-';
const SCRIPTS = '_expo/static/js/web';
const DEFINITION = /\n(?=__d\()/;
const TAIL = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\}[^{}]*)?\})(\);?\s*)$/;
const LATE_IMPORT = /\(d\[(\d+)\],d\.paths/g;

/**
 * One module as the bundler writes it: `__d(function(…){…},ID,[numbers of what it imports])`. An `import()` without a
 * path means a module of the common script.
 */
function readModule(definition) {
  const tail = TAIL.exec(definition);
  if (!tail) return undefined;
  const { paths = {}, ...imports } = JSON.parse(tail[2]);
  const late = new Set([...definition.matchAll(LATE_IMPORT)].map(([, position]) => imports[position]));
  return {
    id: Number(tail[1]),
    needs: Object.values(imports).filter((id) => !late.has(id)),
    unplaced: [...late].filter((id) => !(id in paths)),
    /** The same module, told that these imports stand in the late script. */
    withLate(ids) {
      if (!ids.length) return definition;
      const placed = { ...imports, paths: { ...paths, ...Object.fromEntries(ids.map((id) => [id, 'late'])) } };
      return `${definition.slice(0, tail.index)},${tail[1]},${JSON.stringify(placed)}${tail[3]}`;
    },
  };
}

export function splitCommonCode(folder) {
  const scripts = join(folder, SCRIPTS);
  const names = readdirSync(scripts);
  const common = names.find((name) => name.startsWith('__common-'));
  const first = names.find((name) => name.startsWith(FIRST_SCREEN));
  if (!common || !first) return;

  const read = (name) => readFileSync(join(scripts, name), 'utf8').split(DEFINITION);
  const shared = new Map(read(common).map((text) => [readModule(text)?.id, text]));
  const early = new Set();
  const keep = (ids) => {
    for (const id of ids) {
      if (!shared.has(id) || early.has(id)) continue;
      early.add(id);
      keep(readModule(shared.get(id)).needs);
    }
  };
  for (const text of read(first)) keep(readModule(text)?.needs ?? []);

  const isLate = (id) => shared.has(id) && !early.has(id);
  const place = (text) => {
    const module = readModule(text);
    return module ? module.withLate(module.unplaced.filter(isLate)) : text;
  };
  for (const name of names.filter((other) => other.endsWith('.js') && other !== common)) {
    writeFileSync(join(scripts, name), read(name).map(place).join('\n'));
  }
  const write = (name, wanted) => {
    const texts = [...shared].filter(([id]) => wanted(id)).map(([, text]) => place(text));
    writeFileSync(join(scripts, name), texts.join('\n'));
  };
  const [earlyName, lateName] = ['__first-', '__late-'].map((start) => common.replace('__common-', start));
  write(earlyName, (id) => early.has(id));
  write(lateName, isLate);
  rmSync(join(scripts, common));

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8')
    .replace(common, earlyName)
    .replace('<html', `<html data-late-script="/${SCRIPTS}/${lateName}"`);
  writeFileSync(page, html);
}
