import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { contentOf } from './contentOf';
import { headlines } from './world/headlines';
import { helpTextOf } from './world/help';
import type { World } from './world/world';

interface Text {
  title: string;
  html: string;
}

/** What is read on a page of its own, by the first step of its address. */
const texts: Record<string, (id: string, world: World) => Text | undefined> = {
  /** News for the network's agents. */
  article(wanted, world) {
    const article = headlines(world).articles.find(({ id }) => id === wanted);
    if (!article) return;
    const { title, author, createTime, lines } = article;
    const head = `<h1>${title}</h1><small>${author} · ${createTime.slice(0, 10)}</small>`;
    return { title, html: head + contentOf(lines, '') };
  },
  /** The app shows its title. */
  help(id) {
    const help = helpTextOf(id);
    return help && { title: help.title, html: contentOf(help.lines, '') };
  },
};

/** Answers /h5/article/ID and /h5/help/ID, and tells whether there is such a text. */
export function serveText(world: World, address: string, response: ServerResponse) {
  const [, kind, id = ''] = /^\/h5\/(article|help)\/([\w-]+)$/.exec(address) ?? [];
  const text = kind && texts[kind](id, world);
  if (!text) return false;
  const page = readFileSync(join(__dirname, 'webPages', 'text.html'), 'utf8')
    .replace('<!-- title -->', () => text.title)
    .replace('<!-- text -->', () => text.html);
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
  return true;
}
