// npm run dev: the bundler and the local platform, both starting again by themselves on a change.
import { ensureLocalSettings } from './localSettings.mjs';
import { copyPdfFiles } from './pdfFiles.mjs';
import { start } from './run.mjs';

const port = process.env.PORT ?? '8080';
const bundler = process.env.BUNDLER_PORT ?? '8081';

ensureLocalSettings();
copyPdfFiles();
const programs = [
  start('node_modules/.bin/expo', ['start', '--port', bundler], { stdio: ['ignore', 'inherit', 'inherit'] }),
  start(
    'node_modules/.bin/tsx',
    ['watch', '--clear-screen=false', 'server/main.ts', '--port', port, '--bundler', bundler],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  ),
];
const stop = () => {
  for (const program of programs) program.kill();
  process.exit();
};
process.on('SIGINT', stop).on('SIGTERM', stop);
