import { createReadStream, statSync } from 'node:fs';
import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream/promises';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

const isFile = (path: string) => Boolean(statSync(path, { throwIfNoEntry: false })?.isFile());

/** Serves an exported bundle. */
export const serveFolder = (folder: string) => async (request: IncomingMessage, response: ServerResponse) => {
  const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
  const asked = join(folder, path);
  const file = isFile(asked) ? asked : join(folder, 'index.html');
  if (!isFile(file)) return void response.writeHead(404).end();
  response.writeHead(200, { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' });
  await pipeline(createReadStream(file), response);
};

/** Passes everything on to the bundler, its web socket included, so that app and platform share one address. */
export function passToBundler(port: number) {
  return {
    serveApp(request: IncomingMessage, response: ServerResponse) {
      const { url, method, headers } = request;
      const passed = ask({ host: '127.0.0.1', port, path: url, method, headers }, (reply) => {
        response.writeHead(reply.statusCode ?? 502, reply.headers);
        reply.pipe(response);
      });
      passed.on('error', () => response.writeHead(503).end('The bundler is starting. Reload in a moment.'));
      request.pipe(passed);
    },
    upgradeApp(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const bundler = connect(port, '127.0.0.1', () => {
        const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
        bundler.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
        bundler.write(head);
        bundler.pipe(socket).pipe(bundler);
      });
      bundler.on('error', () => socket.destroy());
      socket.on('error', () => bundler.destroy());
    },
  };
}
