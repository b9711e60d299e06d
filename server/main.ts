/*
 * Starts the platform from the command line: reads the options, chooses where the app comes from,
 * creates the server and listens. The time zone is set before the platform is created, so that its
 * dates are reckoned in it. A missing bundle or an error of the server ends the process with code
 * 1.
 */
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { ensureLocalSettings } from '../scripts/localSettings.mjs';
import { createPlatform } from './platform';
import { passToBundler, serveFolder } from './serveApp';
import { accountsToTry, createPeople } from './world/people';

// The app's today is the platform's.
process.env.TZ = 'Asia/Shanghai';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    host: { type: 'string', default: process.env.HOST ?? '127.0.0.1' },
    /** The port of the bundler; without it the exported bundle is served. */
    bundler: { type: 'string' },
    app: { type: 'string', default: 'dist/web' },
    /** Says where to go and whom to sign in as. */
    welcome: { type: 'boolean', default: false },
  },
});

const port = Number(values.port);
const app = values.bundler ? passToBundler(Number(values.bundler)) : { serveApp: serveFolder(values.app) };
// With a bundler there need be no exported folder, so it is only looked for without one.
if (!values.bundler && !existsSync(values.app)) {
  console.error(`There is no app in ${values.app}. "npm start" makes it.`);
  process.exit(1);
}

const server = createPlatform({ sessionKey: ensureLocalSettings().sessionKey, tellSms: console.log, ...app });
server.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is in use. Stop what runs there, or set PORT to another one.` : error.message);
  process.exit(1);
});
server.listen(port, values.host, () => {
  // Asked of the server rather than taken from the options, because port 0 lets the system choose
  // a free one.
  const { port: taken } = server.address() as AddressInfo;
  const address = `http://${values.host === '0.0.0.0' ? '127.0.0.1' : values.host}:${taken}`;
  console.log(values.welcome ? welcome(address) : `listening on ${address}`);
});

function welcome(address: string) {
  const accounts = accountsToTry(createPeople());
  // One password is printed for the whole list, that of the first account.
  return [
    `\nOpen ${address} and sign in as one of these (password ${accounts[0].account.password}):\n`,
    ...accounts.map(({ role, account }) => `  ${account.loginName.padEnd(14)}${role.name}`),
    '',
  ].join('\n');
}
