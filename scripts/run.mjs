// What the commands of this project share: starting a program, waiting for it, ending it.
import { spawn } from 'node:child_process';

export const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

export function start(command, args, options = {}) {
  return spawn(command, args, { stdio: 'inherit', env, ...options });
}

/** Runs a program to its end; false when it failed. */
export const run = (command, args, options) =>
  new Promise((resolve) => {
    start(command, args, options)
      .on('exit', (code) => resolve(code === 0))
      .on('error', () => resolve(false));
  });
