/*
 * Lets Expo work out the Android manifest from the app's configuration, then checks permissions,
 * the other apps it looks for, and backup.
 */
import { execFileSync } from 'node:child_process';

/**
 * The attributes of one XML element, by their full names; their values are text.
 */
interface Named {
  $: Record<string, string>;
}

interface Manifest {
  'uses-permission': Named[];
  queries: { package?: Named[]; intent?: { data?: Named[] }[] }[];
  application: Named[];
}

const read = (): Manifest => {
  const config = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], { encoding: 'utf8' });
  return JSON.parse(config)._internal.modResults.android.manifest.manifest;
};

test('an Android phone is asked for what the app uses, and for no more', () => {
  const { 'uses-permission': permissions, queries, application } = read();
  // An entry marked `remove` takes a permission out, even one that a library brings, so it does
  // not count as asked for.
  const asked = permissions.filter(({ $ }) => $['tools:node'] !== 'remove').map(({ $ }) => $['android:name']);
  expect(asked.map((name) => name.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  const refused = permissions.filter(({ $ }) => $['tools:node'] === 'remove').map(({ $ }) => $['android:name']);
  // Further refusals may stand beside this one; the list of permissions asked for must match
  // exactly.
  expect(refused).toEqual(expect.arrayContaining(['android.permission.RECORD_AUDIO']));

  // Packages and link schemes come into one list; an entry may lack either.
  const others = queries.flatMap(({ package: apps = [], intent = [] }) => [
    ...apps.map(({ $ }) => $['android:name']),
    ...intent.flatMap(({ data = [] }) => data.map(({ $ }) => $['android:scheme'])),
  ]);
  expect(others).toEqual(expect.arrayContaining(['com.tencent.mm', 'tel']));
  expect(application[0]?.$['android:allowBackup']).toBe('false');
});
