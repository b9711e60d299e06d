type LoadBundle = (path: string) => Promise<void>;

const { sharedScripts } = document.documentElement.dataset;

/** Of what screens share, the scripts that are no part of the start. A development build has none. */
const pieces: Record<string, string> = JSON.parse(sharedScripts ?? '{}');
let load: LoadBundle = async () => {};

// An import names its script and, behind a "#", the pieces which that one needs: "/scripts/Login-1.js#main,rest".
if (sharedScripts) {
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(loadBundle: LoadBundle) {
      load = loadBundle;
    },
    get: () => async (path: string) => {
      const [script, needed] = path.split('#');
      const scripts = [...(needed?.split(',') ?? []).map((piece) => pieces[piece]), ...(script ? [script] : [])];
      await Promise.all(scripts.map((each) => load(each)));
    },
  });
}

/** Fetches what screens share before one of them asks for it. */
export const fetchSharedScripts = () => Promise.all(Object.values(pieces).map((script) => load(script)));
