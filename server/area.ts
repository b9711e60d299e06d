import type { IncomingMessage } from 'node:http';
import type { Host } from './hosts';
import type { User } from './world/people';
import type { World } from './world/world';

export interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

export interface Call<B = Record<string, unknown>> {
  world: World;
  /** Who asks; routes that are open to everybody must not read it. */
  user: User;
  token: string;
  /** What follows the path constant, decoded. */
  ids: string[];
  id: string;
  query: Record<string, string>;
  body: B;
  files: UploadedFile[];
  /** The address this platform is reached at, such as http://127.0.0.1:8080. */
  origin: string;
  headers: IncomingMessage['headers'];
  /** The city the app is set to, such as sz. */
  region: string;
}

type Handler<B> = (call: Call<B>) => unknown;
export interface RouteOptions {
  /** Answers people who have no session. */
  open?: boolean;
  /** Where the service names another host than that of the path's table. */
  host?: Host;
}

type Register = <B = Record<string, unknown>>(path: string, handler: Handler<B>, options?: RouteOptions) => void;

export interface AreaTools {
  get: Register;
  post: Register;
  put: Register;
  world: World;
}

/** The routes and rules of one business area; its records belong to the world. */
export type Area = (tools: AreaTools) => void;

/** A refusal as the user reads it. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = -1,
    readonly data: unknown = null,
  ) {
    super(message);
  }
}

export function fail(message: string, code?: number, data?: unknown): never {
  throw new Refusal(message, code, data);
}

/** A reply that is not wrapped into the envelope of today's services. */
export class RawReply<Body = unknown> {
  constructor(readonly body: Body) {}
}

interface Page<Row> {
  data: Row[];
  totalRecords: number;
  totalPages: number;
  page: number;
}

export interface Paged {
  page?: number;
  size?: number;
}

/** A page of a list, as every list service answers; only what stands on it is made into rows. */
export function pageOf<Row>(rows: Row[], paged: Paged): Page<Row>;
export function pageOf<Found, Row>(found: Found[], paged: Paged, rowOf: (one: Found) => Row): Page<Row>;
export function pageOf(found: unknown[], { page, size }: Paged, rowOf = (one: unknown) => one): Page<unknown> {
  const [number, length] = [Math.max(1, Number(page) || 1), Math.max(1, Number(size) || 10)];
  return {
    data: found.slice((number - 1) * length, number * length).map((one) => rowOf(one)),
    totalRecords: found.length,
    totalPages: Math.ceil(found.length / length),
    page: number,
  };
}
