import { createReadStream, existsSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';

/** The web pages that the app shows in a frame: /h5/NAME is webPages/NAME.html. */
export function serveWebPage(url: URL, response: ServerResponse) {
  const name = /^\/h5\/([\w-]+)$/.exec(url.pathname)?.[1];
  const file = join(__dirname, 'webPages', `${name}.html`);
  if (!name || !existsSync(file)) return void response.writeHead(404).end('页面不存在');
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  createReadStream(file).pipe(response);
}
