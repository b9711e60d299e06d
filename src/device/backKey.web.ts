const handlers: (() => boolean)[] = [];

/** An entry of the browser's history that its back button can take off, so that the page hears of it. */
const arm = () => window.history.pushState({ backKey: true }, '');

let listening = false;

function listen() {
  if (listening || typeof window === 'undefined') return;
  listening = true;
  arm();
  window.addEventListener('popstate', () => {
    const taken = [...handlers].reverse().some((handler) => handler());
    if (taken) arm();
    else window.history.back();
  });
}

/** In a browser its back button is the back key. */
export function addBackKeyHandler(handler: () => boolean): () => void {
  listen();
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}
