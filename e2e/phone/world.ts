import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import vm from 'node:vm';
import { ModuleKind, ScriptTarget, transpileModule } from 'typescript';

/** What Node has and a phone's engine lacks. */
const LACKING = `
  for (const name of ['FinalizationRegistry', 'SharedArrayBuffer', 'Atomics', 'WebAssembly', 'Iterator']) delete globalThis[name];
  for (const name of ['PluralRules', 'ListFormat', 'RelativeTimeFormat', 'Segmenter', 'DisplayNames', 'Locale']) delete Intl[name];
  delete Promise.withResolvers;
  delete Array.fromAsync;
  globalThis.global = globalThis;
`;

/** A bare JavaScript world, in which an array or a promise is not one of ours. */
export function createWorld() {
  const context = vm.createContext({});
  vm.runInContext(LACKING, context);
  const loaded = new Map<string, { exports: object }>();

  /** Runs a module of ours in there, and what it imports. */
  function load(file: string): object {
    const known = loaded.get(file);
    if (known) return known.exports;
    const module = { exports: vm.runInContext('({})', context) };
    loaded.set(file, module);
    const options = { module: ModuleKind.CommonJS, target: ScriptTarget.ES2022 };
    const { outputText } = transpileModule(readFileSync(file, 'utf8'), { compilerOptions: options });
    const run = vm.runInContext(`(function (require, exports) {${outputText}\n})`, context, { filename: file });
    run((name: string) => load(`${join(dirname(file), name)}.ts`), module.exports);
    return module.exports;
  }

  return { load, run: (script: string, filename?: string) => vm.runInContext(script, context, { filename }) };
}
