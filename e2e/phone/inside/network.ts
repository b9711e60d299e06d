/*
 * Carries the app's requests and sockets to the outside and brings the answers back as events on
 * the bus. Bytes travel as base64. Blobs stay here in a map, and the app holds only their ids,
 * with which the blob and file reader modules look them up. Open requests are reported through
 * `isAsking`, but sockets are not, so an open connection does not keep the phone from settling.
 */
import type { Outside, Reply, Socket } from '../outside';
import type { Answers } from './answers';
import { emit } from './bus';

interface Blob {
  blobId: string;
  type?: string;
}

interface Content {
  string?: string;
  base64?: string;
  blob?: Blob;
}

type BlobPart = { type: 'string'; data: string } | { type: 'blob'; data: Blob };

/** Requests, sockets, and bytes that the app knows by an id only. */
export function networkModules({ ask, connect, toBase64, toText }: Outside, isAsking: (change: 1 | -1) => void) {
  const blobs = new Map<string, string>();
  // An id that is unknown or was released counts as empty.
  const bytesOf = ({ blobId }: Blob) => blobs.get(blobId) ?? '';
  const sockets = new Map<number, Socket>();

  // The app says in which form it wants the body: as text, as a blob that stays here under an id
  // such as "reply 7", or else as base64.
  const contentOf = (id: number, { base64, headers }: Reply, kind: string) => {
    if (kind === 'text') return toText(base64);
    if (kind !== 'blob') return base64;
    const blobId = `reply ${id}`;
    blobs.set(blobId, base64);
    // The size is that of the decoded bytes: "aGk=" has four characters but stands for two bytes.
    return { blobId, offset: 0, size: atob(base64).length, type: JSON.parse(headers)['content-type'] ?? '' };
  };

  const Networking: Answers = {
    sendRequest(method: string, url: string, id: number, headers: string[][], data: Content, kind: string) {
      const base64 = data.blob ? bytesOf(data.blob) : data.base64;
      isAsking(1);
      ask({ method, url, headers: JSON.stringify(Object.fromEntries(headers)), text: data.string, base64 }, (reply) => {
        isAsking(-1);
        // A reply without a status means that no server answered. The request then completes with
        // an error text and no response event.
        if (!reply.status) return emit('didCompleteNetworkResponse', [id, 'Nothing is reached', false]);
        emit('didReceiveNetworkResponse', [id, reply.status, JSON.parse(reply.headers), url]);
        // The body goes between the response and the completion, since the app takes the request
        // as finished after the latter. An empty body sends no data event.
        if (reply.base64) emit('didReceiveNetworkData', [id, contentOf(id, reply, kind)]);
        emit('didCompleteNetworkResponse', [id, null, false]);
      });
    },
  };

  const WebSocketModule: Answers = {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      // What `content` means depends on the event: the protocol for open, the data for text and
      // bytes, the code for close, and a message for whatever else comes.
      const tell = (event: string, content: string) => {
        if (event === 'open') emit('websocketOpen', { id, protocol: content });
        else if (event === 'text') emit('websocketMessage', { id, type: 'text', data: content });
        else if (event === 'bytes') emit('websocketMessage', { id, type: 'binary', data: content });
        else if (event === 'close') emit('websocketClosed', { id, code: Number(content), reason: '' });
        else emit('websocketFailed', { id, message: content });
      };
      sockets.set(id, connect(url, protocols ?? [], tell));
    },
    // Text is turned into base64 as well, and the flag tells the other side that it was text.
    send: (text: string, id: number) => sockets.get(id)?.send(toBase64([{ text }]), true),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.send(base64, false),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };

  const BlobModule: Answers = {
    createFromParts(parts: BlobPart[], id: string) {
      // Blobs among the parts are replaced by their bytes, so the new blob outlives the release of
      // those it was made from.
      const pieces = parts.map((part) =>
        part.type === 'string' ? { text: part.data } : { base64: bytesOf(part.data) },
      );
      blobs.set(id, toBase64(pieces));
    },
    release: (id: string) => blobs.delete(id),
  };
  const FileReaderModule: Answers = {
    readAsText: async (blob: Blob) => toText(bytesOf(blob)),
    readAsDataURL: async (blob: Blob) => `data:${blob.type || 'application/octet-stream'};base64,${bytesOf(blob)}`,
  };
  return { Networking, WebSocketModule, BlobModule, FileReaderModule };
}
