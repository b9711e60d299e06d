import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { ensureLocalSettings } from '../scripts/localSettings.mjs';
import { createPlatform } from './platform';
import { passToBundler, serveFolder } from './serveApp';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    host: { type: 'string', default: '127.0.0.1' },
    /** The port of the bundler; without it the exported bundle is served. */
    bundler: { type: 'string' },
    app: { type: 'string', default: 'dist/web' },
  },
});

const port = Number(values.port);
const app = values.bundler ? passToBundler(Number(values.bundler)) : { serveApp: serveFolder(values.app) };
if (!values.bundler && !existsSync(values.app)) {
  console.error(`There is no app in ${values.app}. "npm start" makes it.`);
  process.exit(1);
}

const server = createPlatform({ sessionKey: ensureLocalSettings().sessionKey, ...app });
server.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is in use. Stop what runs there, or set PORT to another one.` : error.message);
  process.exit(1);
});
server.listen(port, values.host, () => {
  const { port: taken } = server.address() as AddressInfo;
  console.log(`listening on http://${values.host}:${taken}`);
});
