/*
 * Reads the source as text, turns each import into a path below `src` and compares the two ends by
 * layer and by area.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';

/** From the lowest to the highest; a folder imports what stands before it. */
const LAYERS = [
  'core',
  'device',
  'component/PQComponent',
  'services',
  'im',
  'store',
  'component/shared',
  'pages',
  'app',
];

/**
 * Gives -1 outside the layers. Such a target is never too high, but such a file may import from no
 * layer.
 */
const layerOf = (file: string) => LAYERS.findIndex((layer) => file.startsWith(`${layer}/`));
const areaOf = (file: string) => /^pages\/([^/]+)/.exec(file)?.[1];

/** Types may come from anywhere: they are gone when the app runs. */
const IMPORT = /(?:^|\n)(?:import|export)(?!\s+type\b)[^;]*?from '([^']+)'|(?<!typeof )import\('([^']+)'\)/g;

function importsOf(file: string, text: string) {
  // The first group holds a static import, the second a dynamic one. Packages become an empty
  // path, which breaks no rule.
  return [...text.matchAll(IMPORT)].map((match) => {
    const target = match[1] ?? match[2];
    if (target.startsWith('@/')) return target.slice(2);
    return target.startsWith('.') ? posix.join(posix.dirname(file), target) : '';
  });
}

test('imports point downwards, and no area imports from another', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  const wrong = files.flatMap((file) =>
    importsOf(file, readFileSync(join('src', file), 'utf8'))
      .filter(
        (target) =>
          layerOf(target) > layerOf(file) || (areaOf(file) && areaOf(target) && areaOf(file) !== areaOf(target)),
      )
      .map((target) => `${file} imports ${target}`),
  );
  // Without files the check below would pass and prove nothing.
  expect(files.length).toBeGreaterThan(0);
  expect(wrong).toEqual([]);
});
