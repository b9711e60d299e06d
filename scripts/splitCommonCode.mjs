// The bundler puts whatever two screens share into one script and loads it before anything is drawn, so the start
// would grow with every screen. Here that script is cut in pieces: what the sign-in needs, what the main page needs
// besides, what every start fetches behind that, and the rest. Only the first stands at the start. An import that leads to
// a script also names the pieces which that one needs, and src/app/sharedScripts.web.ts loads them with it.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Each piece is what these scripts need and the pieces before it lack; a script is known by the beginning of its name, or by
 * a word that it alone holds. `lateOf` adds what that script imports later.
 */
const PIECES = [
  { name: 'first', scripts: ['Login'] },
  { name: 'main', scripts: ['RootPage', 'HomePage'] },
  {
    name: 'behind',
    scripts: ['CustomerServiceFloat', 'brokerConnection'],
    word: 'startWithSession',
    lateOf: 'RootPage',
  },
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
    paths,
    /** The same module, told where its later imports stand. */
    withPaths(placed) {
      if (!Object.keys(placed).length) return definition;
      const told = { ...imports, paths: placed };
      return `${definition.slice(0, tail.index)},${tail[1]},${JSON.stringify(told)}${tail[3]}`;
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
  const modulesOf = (file) => read(file).flatMap((text) => readModule(text) ?? []);
  const holding = (word) => names.find((name) => name !== common && !isEntry(name) && read(name).join().includes(word));
  const isEntry = (name) => html.includes(name);
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  for (const { name, scripts: wanting, word, lateOf } of PIECES) {
    const files = [...wanting.map(find), ...(word ? [holding(word)] : [])];
    keep(
      files.flatMap(modulesOf).flatMap(({ needs }) => needs),
      name,
    );
    if (lateOf)
      keep(
        modulesOf(find(lateOf)).flatMap(({ unplaced }) => unplaced),
        name,
      );
  }
  keep(shared.keys(), REST);

  const needsOf = {};
  for (const piece of new Set(pieceOf.values())) {
    const texts = [...shared].filter(([id]) => pieceOf.get(id) === piece).map(([, text]) => text);
    needsOf[piece] = texts.flatMap((text) => readModule(text)?.needs ?? []);
  }
  /** The pieces besides the first in which these modules find what they need. */
  const piecesFor = (ids, found = new Set()) => {
    for (const id of ids) {
      const piece = pieceOf.get(id);
      if (!piece || piece === 'first' || found.has(piece)) continue;
      found.add(piece);
      piecesFor(needsOf[piece], found);
    }
    return [...found];
  };

  /** A script with the pieces that it needs: "/scripts/Login-1.js#main,rest". */
  const piecesOfFile = new Map(
    names
      .filter((name) => name !== common)
      .map((name) => [name, piecesFor(modulesOf(name).flatMap(({ needs }) => needs))]),
  );
  const withPieces = (path) => {
    const needed = piecesOfFile.get(path.split('/').at(-1));
    return needed?.length ? `${path}#${needed}` : path;
  };
  const place = (text) => {
    const module = readModule(text);
    if (!module) return text;
    const toScripts = Object.entries(module.paths).map(([id, path]) => [id, withPieces(path)]);
    const toPieces = module.unplaced
      .map((id) => [id, pieceOf.get(id)])
      .filter(([, piece]) => piece && piece !== 'first')
      .map(([id]) => [id, `#${piecesFor([id])}`]);
    return module.withPaths(Object.fromEntries([...toScripts, ...toPieces]));
  };
  const placed = names.filter((name) => name !== common).map((name) => [name, read(name).map(place).join('\n')]);
  const pieces = [...PIECES.map(({ name }) => name), REST].map((piece) => {
    const texts = [...shared].filter(([id]) => pieceOf.get(id) === piece).map(([, text]) => place(text));
    return [piece, common.replace('common', piece), texts.join('\n')];
  });
  for (const [name, text] of placed) writeFileSync(join(scripts, name), text);
  for (const [, file, text] of pieces) writeFileSync(join(scripts, file), text);
  rmSync(join(scripts, common));

  const files = Object.fromEntries(pieces.slice(1).map(([piece, file]) => [piece, `/${SCRIPTS}/${file}`]));
  writeFileSync(
    page,
    html.replace(common, pieces[0][1]).replace('<html', `<html data-shared-scripts='${JSON.stringify(files)}'`),
  );
}
