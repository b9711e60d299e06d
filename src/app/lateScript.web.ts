type LoadBundle = (path: string) => Promise<void>;

const scope = globalThis as { __loadBundleAsync?: LoadBundle };
const load = scope.__loadBundleAsync;
const late = document.documentElement.dataset.lateScript;

// What most screens share is no part of the start: it comes with the first screen after the sign-in.
if (load && late) {
  scope.__loadBundleAsync = async (path) => {
    if (!/\/Login-[^/]*$/.test(path)) await load(late);
    await load(path);
  };
}
