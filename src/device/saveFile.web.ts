/*
 * Fetches before it downloads, so that an error page is not saved as the file.
 */
import { download } from './browserDownload';

export async function saveFile(address: string, name: string) {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`The file's host answered ${reply.status}`);
  download(await reply.blob(), name);
  return true;
}
