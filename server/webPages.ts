import { existsSync, readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { serveComputer } from './computerPage';
import { serveLink } from './linkPage';
import { serveSharedVideo } from './sharedVideoPage';
import { serveText } from './textPage';
import type { World } from './world/world';

const SUPPORT = ['权证专员', '实勘管理员', '品质管理专员', '系统管理员'];

/** Whom everybody may ask for help, as text for a script. */
function supportPeople({ staff }: World) {
  const rows = staff.flatMap(({ publicId, name, posts }) => {
    const post = posts.find(({ roleName }) => SUPPORT.includes(roleName));
    return post ? [{ userId: publicId, name, duty: post.roleName }] : [];
  });
  return JSON.stringify(rows).replaceAll('<', '\\u003c');
}

/** Addresses that the app has been built with. */
const builtIn: Record<string, string | undefined> = { '/h5/yearbill/web-mobile/index.html': 'bill' };

/**
 * The web pages that the app shows in a frame: /h5/NAME and /h5/feresource/NAME.html are webPages/NAME.html, /h5/link/ID
 * one of the world's links.
 */
export function serveWebPage(world: World, url: URL, response: ServerResponse) {
  const link = world.links.get(/^\/h5\/link\/([\w-]+)$/.exec(url.pathname)?.[1] ?? '');
  if (link) return serveLink(link, response);
  if (url.pathname === '/h5/share') return serveSharedVideo(world, url, response);
  const [, computer, code = ''] = /^\/h5\/(computer)(?:\/([\w-]+))?$/.exec(url.pathname) ?? [];
  if (computer) return serveComputer(world, code, response);
  if (serveText(world, url.pathname, response)) return;
  const name =
    builtIn[url.pathname] ??
    /^\/h5\/(?:([\w-]+)|feresource\/([\w-]+)\.html)$/.exec(url.pathname)?.slice(1).find(Boolean);
  const file = join(__dirname, 'webPages', `${name}.html`);
  if (!name || !existsSync(file)) return void response.writeHead(404).end('页面不存在');
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(readFileSync(file, 'utf8').replace('/* support */ []', () => supportPeople(world)));
}
