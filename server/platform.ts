/*
 * Puts a whole backend behind one HTTP server, which stays while the world behind it can be thrown
 * away and begun anew. `serve` picks by the first step of a path: pictures, web pages, control, an
 * API host or else the app itself. API calls pass through `answer`, which deals with faults and
 * repeats, and on to `carryOut`, which finds the route, reads the body, settles the user and calls
 * the handler. What comes back leaves through `send`, with status 200 even for a refusal, whose
 * code is in the body.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { isFromHere, originOf } from './addresses';
import { type Area, type Call, fail, RawReply, Refusal, type RouteOptions } from './area';
import { areas } from './areas';
import { createBareReplies } from './bareReplies';
import { LIMITS, readBody } from './body';
import { createCarriedOut } from './carriedOut';
import { createControl } from './control';
import { createFaults } from './faults';
import { hostOf, isHost } from './hosts';
import { createBroker } from './im/broker';
import { pack, takesPacked } from './packing';
import { servePicture } from './pictures';
import { createSessions } from './sessions';
import { serveWebPage } from './webPages';
import { dropUnproven } from './world/houseProofs';
import type { User } from './world/people';
import { layDownRecords } from './world/recordsOf';
import { regionOf } from './world/regions';
import { World } from './world/world';

interface PlatformOptions {
  /**
   * Stays the same across resets, since a new world is begun with the same options.
   */
  sessionKey: string;
  /** Shows what was sent to phones. */
  tellSms?: (text: string) => void;
  /** Serves the app itself: an exported bundle or the bundler. */
  serveApp: (request: IncomingMessage, response: ServerResponse) => void | Promise<void>;
  /**
   * Gets the upgrades for addresses other than `/mqtt`; without it their sockets are destroyed.
   */
  upgradeApp?: (request: IncomingMessage, socket: Duplex, head: Buffer) => void;
}

interface Route {
  /**
   * As it was registered, with a query part if it had one; the key of the map leaves that out.
   */
  path: string;
  handler: (call: Call) => unknown;
  /**
   * Runs without a login too, in which case `call.user` is undefined, whatever its type says.
   */
  open: boolean;
}

const SESSION_EXPIRED = -401;
/** How often houses recorded in advance are merged into the stock, and how long it takes. */
const MERGE_EVERY = 4 * 60_000;
/**
 * Has to stay below the interval, so that a merge ends before the next begins: here 5 of every 240
 * seconds.
 */
const MERGE_LASTS = 5_000;

/** Every host the app talks to, in one process: an address's first step names the host. */
export function createPlatform(options: PlatformOptions): Server {
  // Replaced on a reset, so the listeners below read the variable when they are called and must
  // not keep a `serve` or `accept` of their own.
  let platform = beginWorld(options);
  const server = createServer((request, response) => {
    // The old world is ended first, so its timer and broker do not run on beside the new one. The
    // request then goes on to `serve`, and the new world's control answers it.
    if (request.url === '/control/reset' && request.method === 'POST' && isFromHere(request)) {
      platform.end();
      platform = beginWorld(options);
    }
    platform.serve(request, response).catch((error) => {
      // Once headers are out the status can no longer change, so cutting the connection is the one
      // way left to show the failure. Before that, an address such as `//`, which `URL` refuses,
      // ends in a 400.
      if (response.headersSent) return response.destroy();
      console.error(request.method, request.url, error);
      response.writeHead(400).end();
    });
  });
  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    if (request.url === '/mqtt') platform.accept(request, socket, head);
    else if (options.upgradeApp) options.upgradeApp(request, socket, head);
    else socket.destroy();
  });
  return server.on('close', () => platform.end());
}

/** What answers until the next reset. */
function beginWorld({ sessionKey, serveApp, tellSms }: PlatformOptions) {
  const world = new World();
  if (tellSms) world.sms.tell = tellSms;
  const sessions = createSessions(sessionKey);
  // The areas and the broker get the same object, so both go by the same chat sessions.
  const chatSessions = sessions.of('chat');
  const faults = createFaults();
  const bareReplies = createBareReplies();
  const carriedOut = createCarriedOut();
  const routes = readAreas(world, areas(sessions, chatSessions));
  layDownRecords(world);
  const broker = createBroker(world, chatSessions);
  const control = createControl(world, sessions, faults, broker, bareReplies);
  // Both timers are unreferenced, so a waiting merge does not keep the process alive. The first
  // one begins after four minutes, not at once.
  const merging = setInterval(() => {
    world.recordedHouses.beginMerge();
    setTimeout(() => world.recordedHouses.endMerge(), MERGE_LASTS).unref();
  }, MERGE_EVERY).unref();

  async function answer(request: IncomingMessage, response: ServerResponse, url: URL) {
    // `/gateway/a/b` becomes `/a/b`: faults are known by the path without its host.
    const path = url.pathname.replace(/^\/[^/]+/, '');
    const fault = faults.take(path);
    // Dropped and refused requests are never carried out, whereas a lost one is, and loses its
    // answer alone. A delay comes before either a refusal or the work.
    if (fault?.how === 'drop') return void request.socket.destroy();
    if (fault?.ms) await new Promise((resolve) => setTimeout(resolve, fault.ms));
    if (fault?.how === 'refuse')
      return send(response, { code: fault.code ?? -1, errorMsg: fault.message ?? '系统繁忙' });

    const number = request.headers.requestid;
    // The key joins the authorization with the number, so equal numbers under different tokens
    // stay apart. Without a number a request is carried out whenever it comes.
    const reply = await (number
      ? carriedOut(`${request.headers.authorization} ${number}`, () => carryOut(request, url))
      : carryOut(request, url));
    // A browser repeats by itself what got no answer at all, so this one begins.
    if (fault?.how === 'lose')
      return void response.writeHead(200, { 'Content-Length': 2 }).write('{', () => request.socket.destroy());
    send(response, reply);
  }

  // Turns what goes wrong into a reply instead of rejecting, so that `answer` has something to
  // send.
  async function carryOut(request: IncomingMessage, url: URL): Promise<object> {
    try {
      // Comes before the body is read, so an unknown address is refused without waiting for one.
      const { route, ids } = findRoute(routes, `${request.method} ${url.pathname}`);
      const token = request.headers.authorization?.replace(/^Bearer /, '') ?? '';
      // The session is looked at twice: here just for how much may be sent, below for who is
      // asking.
      const content = await readBody(request, sessions.isOpen(token, world) ? LIMITS.upload : LIMITS.strangersUpload);
      // Not before: while the body arrived, the same person may have asked in another role.
      const user = sessions.accountOf(token, world);
      if (!route.open && !user) fail('登录已过期，请重新登录', SESSION_EXPIRED);
      dropUnproven(world);
      const reply = await route.handler({
        world,
        user: user as Call['user'],
        token,
        ids,
        id: ids[0],
        query: Object.fromEntries(url.searchParams),
        origin: originOf(request),
        headers: request.headers,
        region: cityFor(user, request.headers.region),
        ...content,
      });
      if (reply instanceof RawReply) return reply.body;
      // A handler that returns nothing gives `data: null`, because JSON would leave out an
      // undefined field.
      return { code: 0, data: bareReplies.of(route.path, reply) ?? null, errorMsg: '' };
    } catch (error) {
      // A refusal is an ordinary answer and is not logged. Other errors are, and the asker learns
      // no more than a general message.
      if (!(error instanceof Refusal)) console.error(request.method, url.pathname, error);
      const refusal = error instanceof Refusal ? error : new Refusal('系统异常');
      return { code: refusal.code, data: refusal.data, errorMsg: refusal.message };
    }
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '/', 'http://platform');
    const host = url.pathname.split('/')[1];
    // Set before the branches, so that preflights, pictures and refusals carry these headers too.
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();
    if (host === 'img' || host === 'watermark') return servePicture(world, url, response);
    if (host === 'h5') return serveWebPage(world, url, response);
    if (host === 'control') return control(request, response, url);
    if (isHost(host)) return answer(request, response, url);
    return serveApp(request, response);
  }

  const end = () => {
    clearInterval(merging);
    broker.end();
  };
  return { serve, accept: broker.accept, end };
}

/** The app names the city that it is set to; that counts where the user has a post. */
function cityFor(user: User | undefined, named: unknown) {
  // Somebody with a post in `sz` alone who names `wx` gets his own region; without a user the
  // named city stands.
  const { region } = regionOf(named);
  return !user || user.posts.some((post) => post.region === region) ? region : user.region;
}

function readAreas(world: World, all: Area[]) {
  const routes = new Map<string, Route>();
  const register =
    (method: string) =>
    (path: string, handler: unknown, { open = false, host = hostOf(path) }: RouteOptions = {}) => {
      // For the method GET, the host `gateway` and the path `/a?b=1` the key is `GET /gateway/a`.
      const key = `${method} /${host}${path.split('?')[0]}`;
      // Stops the start, where otherwise the later handler would silently replace the earlier one.
      if (routes.has(key)) throw new Error(`two answers for ${key}`);
      routes.set(key, { path, handler: handler as Route['handler'], open });
    };
  for (const area of all) {
    area({ get: register('GET'), post: register('POST'), put: register('PUT'), world });
  }
  return routes;
}

/** The longest known path that the address begins with; what follows it are ids. */
function findRoute(routes: Map<string, Route>, address: string) {
  // With `POST /gateway/a` known, `POST /gateway/a/trade/7` is tried whole, then without `7`, then
  // without `trade`, and yields the ids `trade` and `7`.
  const steps = address.split('/');
  for (let length = steps.length; length > 1; length -= 1) {
    const route = routes.get(steps.slice(0, length).join('/'));
    // Decoded after the split, so an escaped slash stays within its id. A broken escape throws,
    // which `carryOut` turns into a refusal.
    if (route) return { route, ids: steps.slice(length).map(decodeURIComponent) };
  }
  return fail(`接口不存在：${address}`);
}

function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  // The names asked for are echoed because a browser does not take `*` to cover `Authorization`.
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
}

/** From this size on an answer travels packed, where the asker can unpack it. */
const PACKED_FROM = 20_000;

export async function send(response: ServerResponse, body: unknown) {
  const text = JSON.stringify(body);
  // Counts characters, not bytes: 20,000 still travel plain, 20,001 packed if the asker takes
  // that.
  const isPacked = text.length > PACKED_FROM && takesPacked(response.req);
  const headers = {
    'Content-Type': 'application/json; charset=utf-8',
    ...(isPacked && { 'Content-Encoding': 'gzip' }),
  };
  const content = isPacked ? await pack(text) : text;
  response.writeHead(200, headers).end(content);
}
