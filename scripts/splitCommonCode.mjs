// The bundler puts whatever two screens share into one script and loads it before anything is drawn, so the start
// would grow with every screen. Here that script is cut in three: what the sign-in needs, what the main page needs
// besides, and the rest. Only the first stands at the start; src/app/sharedScripts.web.ts loads the others, as the
// page's `data-shared-scripts` says which screen needs which.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Each piece is what these screens need and the pieces before it lack. */
const PIECES = [
  { name: 'first', screens: ['Login'] },
  { name: 'main', screens: ['RootPage', 'HomePage'] },
];
const REST = 'rest';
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
    /** The same module, told in which pieces some of its imports stand. */
    withPieces(pieces) {
      if (!pieces.length) return definition;
      const placed = { ...imports, paths: { ...paths, ...Object.fromEntries(pieces) } };
      return `${definition.slice(0, tail.index)},${tail[1]},${JSON.stringify(placed)}${tail[3]}`;
    },
  };
}

export function splitCommonCode(folder) {
  const scripts = join(folder, SCRIPTS);
  const names = readdirSync(scripts).filter((name) => name.endsWith('.js'));
  const find = (start) => {
    const found = names.find((name) => name.startsWith(`${start}-`));
    if (!found) throw new Error(`The bundle has no script ${start}: what its screens share cannot be split.`);
    return found;
  };
  const read = (name) => readFileSync(join(scripts, name), 'utf8').split(DEFINITION);

  const common = find('__common');
  const shared = new Map(read(common).map((text) => [readModule(text)?.id, text]));
  /** The piece in which a shared module stands. */
  const pieceOf = new Map();
  const keep = (ids, piece) => {
    for (const id of ids) {
      if (!shared.has(id) || pieceOf.has(id)) continue;
      pieceOf.set(id, piece);
      keep(readModule(shared.get(id)).needs, piece);
    }
  };
  for (const { name, screens } of PIECES) {
    for (const text of screens.flatMap((screen) => read(find(screen)))) keep(readModule(text)?.needs ?? [], name);
  }
  keep(shared.keys(), REST);

  const place = (text) => {
    const module = readModule(text);
    const pieces = module?.unplaced
      .map((id) => [id, pieceOf.get(id)])
      .filter(([, piece]) => piece && piece !== 'first');
    return module ? module.withPieces(pieces) : text;
  };
  for (const name of names.filter((other) => other !== common)) {
    writeFileSync(join(scripts, name), read(name).map(place).join('\n'));
  }
  const fileOf = (piece) => common.replace('common', piece);
  for (const piece of [...PIECES.map(({ name }) => name), REST]) {
    const texts = [...shared].filter(([id]) => pieceOf.get(id) === piece).map(([, text]) => place(text));
    writeFileSync(join(scripts, fileOf(piece)), texts.join('\n'));
  }
  rmSync(join(scripts, common));

  const needed = {};
  const late = [];
  for (const { name, screens } of [...PIECES, { name: REST, screens: [] }]) {
    if (name !== 'first') late.push(`/${SCRIPTS}/${fileOf(name)}`);
    for (const wanting of [name, ...screens]) needed[wanting] = [...late];
  }
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8')
    .replace(common, fileOf('first'))
    .replace('<html', `<html data-shared-scripts='${JSON.stringify(needed)}'`);
  writeFileSync(page, html);
}
