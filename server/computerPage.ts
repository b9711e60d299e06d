/*
 * Plays the computer's side of a sign-in by phone, as a page without script. The state of the
 * login lives in the world, and each load reads it anew to choose text and picture. While the
 * login waits, the page reloads itself every second; once that has ended, a link begins another.
 */
import type { ServerResponse } from 'node:http';
import { config } from '@/core/config';
import { originOf } from './addresses';
import { beginScanLogin, isOver, scanLoginOf } from './world/scanLogins';
import type { World } from './world/world';

const texts = {
  shown: () => '请使用手机“扫一扫”登录',
  scanned: (name: string) => `${name}已扫描，请在手机上确认登录`,
  accepted: (name: string) => `${name}已登录`,
  refused: (name: string) => `${name}已取消登录`,
};

const pageOf = (text: string, { picture = '', isWaiting = false }) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
${isWaiting ? '<meta http-equiv="refresh" content="1">' : ''}
<title>电脑端登录</title>
<style>
  body { display: grid; place-items: center; min-height: 100vh; margin: 0; background: #f5f6f8; color: #222; font: 15px/1.7 system-ui, sans-serif; }
  main { width: 320px; padding: 32px 24px; background: #fff; border-radius: 12px; text-align: center; }
  h1 { margin: 0 0 16px; font-size: 19px; font-weight: 600; }
  img { display: block; width: 240px; height: 240px; margin: 0 auto 16px; }
  p { margin: 0; color: #666; }
  a { display: inline-block; margin-top: 16px; color: #337de0; text-decoration: none; }
</style>
<main>
  <h1>电脑端登录</h1>
  ${picture && `<img src="${picture}" alt="登录二维码">`}
  <p role="status">${text}</p>
  ${isWaiting ? '' : '<a href="/h5/computer">刷新二维码</a>'}
</main>
</html>`;

/** Stands for a computer that somebody signs in at with his phone: /h5/computer begins, /h5/computer/CODE goes on. */
export function serveComputer(world: World, code: string, response: ServerResponse) {
  const login = scanLoginOf(world, code);
  // The code goes into the address, so that the reload each second finds the same login instead of
  // beginning another.
  if (!login) return void response.writeHead(302, { Location: `/h5/computer/${beginScanLogin(world).code}` }).end();

  // A login that has run out may still stand at shown or scanned, so isOver counts before the
  // state; else the page would go on reloading.
  const isWaiting = !isOver(login) && (login.state === 'shown' || login.state === 'scanned');
  const address = `${originOf(response.req)}${config.scanLogin}?code=${login.code}`;
  // Encoded, the whole address stays one segment of the path; its own "?" would otherwise cut the
  // picture's name short.
  const picture = isWaiting && login.state === 'shown' ? `/img/${encodeURIComponent(`code-${address}`)}` : '';
  const text = isOver(login) ? '二维码已过期' : texts[login.state](login.user?.name ?? '');
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' });
  response.end(pageOf(text, { picture, isWaiting }));
}
