/*
 * Checks agreements between files that the compiler does not see: names in the common tables,
 * screens for approvals, and file names.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { routeTable } from '@/app/routeTable';
import * as api from '@/core/api';
import { ApprovalDetailRouter } from '@/pages/approval/ApprovalCenterList/ApprovalDetailRouter';
import { approvalTypes } from '../server/world/approvalTypes';

/** What an area's file puts into the common tables under a name that another area has taken, or not at all. */
function lost(folder: string, pattern: RegExp, tables: Record<string, unknown>[]) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => pattern.test(file));
  expect(files.length).toBeGreaterThan(0);
  return files.flatMap((file) => {
    const exported: Record<string, object> = require(join(process.cwd(), folder, file));
    // When tables are merged, a later entry replaces an earlier one of the same name. The earlier
    // value is then found in no table and is reported with its file.
    return Object.values(exported)
      .flatMap((table) => Object.entries(table))
      .filter(([name, value]) => !tables.some((table) => table[name] === value))
      .map(([name]) => `${name} of ${file}`);
  });
}

test('every area finds its routes and paths in the common tables: no two share a name', () => {
  expect(lost('src/pages', /\/routes\.ts$/, [routeTable])).toEqual([]);
  // `path` is taken out, so that only the other exports are searched as tables.
  const { path: _path, ...tables } = api;
  expect(lost('src/core/api', /Paths\.ts$/, Object.values(tables))).toEqual([]);
});

test('every type of approval has a screen', () => {
  const types = Object.entries(approvalTypes);
  // Asks for the name of the screen and looks whether the route table has it as a key.
  const isOpened = ([type]: [string, string]) => ApprovalDetailRouter.jumpDetailPage(Number(type)) in routeTable;
  expect(types.filter((type) => !isOpened(type))).toEqual([]);
});

test('no two files of a folder differ only in capitals, which some computers do not tell apart', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));
  // Forms for several platforms count once: `Map.web.tsx` and `Map.tsx` both become `Map`.
  const modules = [...new Set(files.map((file) => file.replace(/(\.(web|ios|native))?\.tsx?$/, '')))];
  const lowered = modules.map((name) => name.toLowerCase());
  // `indexOf` finds the first of equal names, so of `a/Map` and `a/map` the later one is reported.
  expect(modules.filter((name, index) => lowered.indexOf(name.toLowerCase()) !== index)).toEqual([]);
});
