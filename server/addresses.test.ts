/*
 * Checks which host a request may name for the links made in reply, and which requests count as
 * sent from this machine itself. The rows feed bare requests, built from headers and a sender's
 * address, to the two functions.
 */
import type { IncomingMessage } from 'node:http';
import { isFromHere, originOf } from './addresses';

const asked = (headers: object, remoteAddress = '127.0.0.1') =>
  ({ headers, socket: { remoteAddress, localPort: 8080 } }) as unknown as IncomingMessage;

// The socket's port is 8080, so an answer with 9000 shows that the header was kept, and one with
// 8080 that the fallback was used.
test.each([
  ['127.0.0.1:9000', 'http://127.0.0.1:9000'],
  ['[::1]:9000', 'http://[::1]:9000'],
  ['evil.example', 'http://127.0.0.1:8080'],
  ['127.0.0.1.evil.example', 'http://127.0.0.1:8080'],
  ['evil.example/?127.0.0.1', 'http://127.0.0.1:8080'],
  ['127.0.0.1:9000/evil?', 'http://127.0.0.1:9000'],
  [undefined, 'http://127.0.0.1:8080'],
])('links of a request to %p begin with %s', (host, origin) => {
  expect(originOf(asked({ host }))).toBe(origin);
});

test.each([
  [{}, '127.0.0.1', true],
  [{}, '::ffff:127.0.0.1', true],
  [{}, '203.0.113.5', false],
  [{ host: 'localhost:8080', origin: 'http://localhost:8080' }, '::1', true],
  [{ host: 'localhost:8080', origin: 'http://localhost:3000' }, '127.0.0.1', false],
  [{ host: 'evil.example', origin: 'http://evil.example' }, '127.0.0.1', false],
  [{ host: 'evil.example:8080' }, '127.0.0.1', false],
])('a request with %j from %s may control the platform: %p', (headers, sender, isAllowed) => {
  expect(isFromHere(asked(headers, sender))).toBe(isAllowed);
});
