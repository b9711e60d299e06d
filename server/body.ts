import type { IncomingMessage } from 'node:http';
import { fail, type UploadedFile } from './area';

const MB = 1024 * 1024;
const TEXT_LIMIT = MB;
/** How much files may bring; those of somebody who has signed in may be a film of 100 MB and its cover. */
export const LIMITS = { upload: 110 * MB, strangersUpload: 10 * MB };

const TOO_LONG = '内容过大，无法上传';

async function bytesOf(request: IncomingMessage, limit: number) {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request.iterator({ destroyOnReturn: false })) {
    length += chunk.length;
    if (length > limit) break;
    chunks.push(chunk);
  }
  if (length <= limit) return Buffer.concat(chunks);
  // The sender hears of it once the rest has gone by.
  request.resume();
  return fail(TOO_LONG);
}

/** The fields and files of a request, whether it came as JSON or as a form. */
export async function readBody(
  request: IncomingMessage,
  uploadLimit = TEXT_LIMIT,
): Promise<{ body: Record<string, unknown>; files: UploadedFile[] }> {
  const type = request.headers['content-type'] ?? '';
  const isForm = type.startsWith('multipart/form-data');
  const bytes = await bytesOf(request, isForm ? uploadLimit : TEXT_LIMIT);
  if (!isForm) return { body: bytes.length ? JSON.parse(bytes.toString()) : {}, files: [] };

  const form = await new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } }).formData();
  const body: Record<string, unknown> = {};
  const files: UploadedFile[] = [];
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    if (typeof value === 'string') body[name] = value.length > TEXT_LIMIT ? fail(TOO_LONG) : value;
    else files.push({ name: value.name, type: value.type, bytes: Buffer.from(await value.arrayBuffer()) });
  }
  return { body, files };
}
