type LoadBundle = (path: string) => Promise<void>;

const lateScript = document.documentElement.dataset.lateScript;

// What most screens share is no part of the start: it comes before the first screen after the sign-in.
// An import that leads into that script itself has the path "late".
if (lateScript) {
  let load: LoadBundle;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(loadBundle: LoadBundle) {
      load = loadBundle;
    },
    get: () => async (path: string) => {
      if (!/\/Login-[^/]*$/.test(path)) await load(lateScript);
      if (path !== 'late') await load(path);
    },
  });
}
