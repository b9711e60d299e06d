/*
 * Carries the phone's requests and sockets to the server under test. Both pass one gate, which
 * puts that server's host in place of the one in the settings and refuses other hosts. Bytes cross
 * as base64 and headers as JSON text, in both directions.
 */
import WebSocket from 'ws';
import type { Outside } from './outside';

/** The script names the platform of the settings, whose place another one takes. Nothing else is reached. */
export function createNetwork(written: string, origin: string): Pick<Outside, 'ask' | 'connect'> {
  const [own, named] = [new URL(origin).host, new URL(written).host];
  const reach = (url: string) => {
    const address = new URL(url);
    if (address.host !== named && address.host !== own) throw new Error(`Nothing is reached at ${url}`);
    address.host = own;
    return address;
  };

  const fetchReply = async ({ method, url, headers, text, base64 }: Parameters<Outside['ask']>[0]) => {
    const body = base64 === undefined ? text : Buffer.from(base64, 'base64');
    // Empty text becomes no body at all, since `fetch` refuses even an empty one with GET.
    const reply = await fetch(reach(url), { method, headers: JSON.parse(headers), body: body || undefined });
    const content = Buffer.from(await reply.arrayBuffer()).toString('base64');
    return { status: reply.status, headers: JSON.stringify(Object.fromEntries(reply.headers)), base64: content };
  };

  return {
    // A refused host throws inside the async function, so it too ends as a reply without a status.
    ask: (request, answer) => void fetchReply(request).then(answer, () => answer({ headers: '{}', base64: '' })),
    connect(url, protocols, tell) {
      // Here a refused host throws straight at the caller, before there is a socket.
      const socket = new WebSocket(String(reach(url)), protocols);
      socket.binaryType = 'nodebuffer';
      socket.on('open', () => tell('open', socket.protocol));
      socket.on('message', (data: Buffer, isBinary) =>
        tell(isBinary ? 'bytes' : 'text', data.toString(isBinary ? 'base64' : 'utf8')),
      );
      socket.on('close', (code) => tell('close', String(code)));
      socket.on('error', ({ message }) => tell('error', message));
      return {
        send: (base64, isText) => socket.send(Buffer.from(base64, 'base64'), { binary: !isText }),
        close: () => socket.close(),
      };
    },
  };
}
