import type { IncomingMessage } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

export const pack = promisify(gzip);

/** Whether who asks can unpack the answer. */
export const takesPacked = ({ headers }: IncomingMessage) => /\bgzip\b/.test(String(headers['accept-encoding']));
