/** A page may close only a window that a script has opened; any other one is emptied. */
export function leaveApp() {
  window.close();
  window.location.replace('about:blank');
}
