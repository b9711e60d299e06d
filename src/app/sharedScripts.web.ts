type LoadBundle = (path: string) => Promise<void>;

const { sharedScripts } = document.documentElement.dataset;

// What most screens share is no part of the start. The page tells which of its scripts a screen needs, and which an
// import does that leads into one of them: its path is then the script's name.
if (sharedScripts) {
  const needed: Record<string, string[]> = JSON.parse(sharedScripts);
  let load: LoadBundle;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(loadBundle: LoadBundle) {
      load = loadBundle;
    },
    get: () => async (path: string) => {
      const screen = path.split('/').at(-1)?.split('-')[0] ?? '';
      const own = path in needed ? [] : [path];
      await Promise.all([...(needed[screen] ?? needed.rest), ...own].map((script) => load(script)));
    },
  });
}
