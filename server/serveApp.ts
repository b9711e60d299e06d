/*
 * Answers requests for the app in one of two ways: from a folder of exported files, or by handing
 * them to a bundler on this machine. The folder way turns the address into a path, falls back to
 * index.html, and takes bytes, tag and packed form from a cache that lives as long as the handler.
 * The bundler way streams requests and replies through, and joins the two sockets when a
 * connection is upgraded.
 */
import { createHash } from 'node:crypto';
import { statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { type Duplex, pipeline } from 'node:stream';
import { pack, takesPacked } from './packing';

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

/**
 * PNG and JPEG are compressed already, so packing them again would gain next to nothing.
 */
const PACKED = ['.html', '.js', '.css', '.json', '.wasm', '.svg', '.ttf'];

interface Ready {
  changedAt: number;
  tag: string;
  bytes: Buffer;
  /** Where that makes it smaller. */
  packed?: Buffer;
}

/** Reads files once, and again when they have changed. */
function readyFiles() {
  const files = new Map<string, Ready>();
  return async (path: string) => {
    // Taken before the read: if the file changes in between, its newer bytes are kept under the
    // older time, and the next request reads it again.
    const changedAt = statSync(path).mtimeMs;
    const known = files.get(path);
    if (known?.changedAt === changedAt) return known;
    const bytes = await readFile(path);
    const packed = PACKED.includes(extname(path)) ? await pack(bytes) : undefined;
    const ready = { changedAt, tag: `"${createHash('sha1').update(bytes).digest('base64')}"`, bytes, packed };
    files.set(path, ready);
    return ready;
  };
}

const isFile = (path: string) => Boolean(statSync(path, { throwIfNoEntry: false })?.isFile());

/** Serves an exported bundle. Who has been here before asks only whether a file is still the same. */
export function serveFolder(folder: string) {
  const ready = readyFiles();
  return async (request: IncomingMessage, response: ServerResponse) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const asked = join(folder, path);
    const file = isFile(asked) ? asked : join(folder, 'index.html');
    if (!isFile(file)) return void response.writeHead(404).end();
    const { tag, bytes, packed } = await ready(file);
    // With no-cache a browser may keep the file but has to ask before using it. Vary stops shared
    // caches from giving packed bytes to a client that did not ask for them.
    const headers = { ETag: tag, 'Cache-Control': 'no-cache', ...(packed && { Vary: 'Accept-Encoding' }) };
    if (request.headers['if-none-match'] === tag) return void response.writeHead(304, headers).end();
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    const content = takesPacked(request) ? packed : undefined;
    response.writeHead(200, { ...headers, 'Content-Type': type, ...(content && { 'Content-Encoding': 'gzip' }) });
    response.end(content ?? bytes);
  };
}

/** Passes everything on to the bundler, its web socket included, so that app and platform share one address. */
export function passToBundler(port: number) {
  return {
    serveApp(request: IncomingMessage, response: ServerResponse) {
      const { url, method, headers } = request;
      const passed = ask({ host: '127.0.0.1', port, path: url, method, headers }, (reply) => {
        response.writeHead(reply.statusCode ?? 502, reply.headers);
        // An answer that breaks off breaks off here too; the page would wait for its rest.
        pipeline(reply, response, () => {});
      });
      passed.on('error', () => {
        // A page asks again by itself.
        response.writeHead(503, { Refresh: '2' }).end('The bundler is starting.');
      });
      request.pipe(passed);
    },
    upgradeApp(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const bundler = connect(port, '127.0.0.1', () => {
        const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
        // Node has already parsed the request line and headers, so they are written out again. The
        // bytes in head came after them and must go before anything that is piped.
        bundler.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
        bundler.write(head);
        bundler.pipe(socket).pipe(bundler);
      });
      // Errors do not travel through pipe, so a failure on one side has to close the other here.
      bundler.on('error', () => socket.destroy());
      socket.on('error', () => bundler.destroy());
    },
  };
}
