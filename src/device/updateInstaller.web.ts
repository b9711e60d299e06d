/** A browser has the newest version once the page has been loaded again. */
export async function installUpdate(_address: string) {
  window.location.reload();
}
