import type { ServerResponse } from 'node:http';
import { follow, type Link } from './world/links';

export const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/**
 * The app hears it through the function that it has laid into the page, or from the page itself: into that of a browser it
 * cannot lay anything. There only the first page of the frame is believed, so the button leads to no other.
 */
const telling = (text: string) => `<script>
  document.querySelector('form')?.addEventListener('submit', async (event) => {
    event.preventDefault();
    await fetch(location.href, { method: 'POST', mode: 'no-cors' });
    if (window.detailLink) detailLink();
    else if (parent !== window) parent.postMessage('${text}', '*');
    else location.reload();
  });
</script>`;

/** What has come of it stands above the text, where whoever has pressed the button at its end looks next. */
const pageOf = ({ title, lines, button, done, tells, isUsed, isWithdrawn }: Link) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { margin: 0 auto; max-width: 430px; padding: 24px 16px; background: #f5f6f8; color: #222; font: 15px/1.7 system-ui, sans-serif; }
  main { padding: 20px 16px; background: #fff; border-radius: 12px; }
  h1 { margin: 0 0 12px; font-size: 19px; font-weight: 600; }
  p { margin: 4px 0; color: #666; overflow-wrap: anywhere; }
  button { display: block; margin-top: 24px; }
  strong { display: block; margin-bottom: 12px; color: #3cb298; font-weight: 600; }
  .withdrawn { color: #e64340; }
  button { width: 100%; height: 48px; border: 0; border-radius: 8px; background: #337de0; color: #fff; font-size: 16px; }
</style>
<main>
  <h1>${escaped(title)}</h1>
  ${isUsed ? `<strong${isWithdrawn ? ' class="withdrawn"' : ''}>${escaped(done)}</strong>` : ''}
  ${lines.map((line) => `<p>${escaped(line)}</p>`).join('\n  ')}
  ${isUsed ? '' : `<form method="post"><button>${escaped(button ?? '')}</button></form>`}
</main>
${tells ? telling(tells) : ''}
</html>`;

/**
 * Shows the page behind a link, and does what it is for as soon as it is opened, or its button pressed. Who pays without
 * reading learns from the status that the page has done nothing.
 */
export function serveLink(link: Link, response: ServerResponse) {
  const isPressed = !link.button || response.req.method === 'POST';
  if (isPressed) follow(link);
  response.writeHead(link.isWithdrawn ? 410 : 200, {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  response.end(pageOf(link));
}
