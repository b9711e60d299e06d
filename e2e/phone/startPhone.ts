import { fork } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const folder = 'dist/android/_expo/static/js/android';

/** The app's script for Android. */
export const findScript = () => join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? '');

/** A phone of its own process, which ends with all that the app has begun. `session` is what the app finds stored. */
export async function startPhone(origin: string, session: object) {
  const stored = Object.fromEntries(Object.entries(session).map(([key, value]) => [key, JSON.stringify(value)]));
  const args = [findScript(), origin, JSON.stringify(stored)];
  const phone = fork(join(__dirname, 'main.ts'), args, {
    execArgv: ['--import', 'tsx', '--import', './src/testing/clock.ts'],
  });
  const answer = () =>
    new Promise<unknown>((resolve, reject) => {
      phone.once('message', ({ value, error }: { value?: unknown; error?: string }) =>
        error ? reject(new Error(error)) : resolve(value),
      );
    });
  await answer();

  return {
    /** Runs a function in the app's world, where `phone` is the native side and `app` what the app offers to tests. */
    async run<Value, Given>(task: (given: Given) => Value, given?: Given) {
      phone.send(`(${task})(${JSON.stringify(given)})`);
      return (await answer()) as Awaited<Value>;
    },
    stop: () => phone.kill(),
  };
}
