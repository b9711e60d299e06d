import today from './today.json';

/**
 * How far the clock of a test is moved. The platform and the phone that a browser test starts find it here, and so have
 * the same time.
 */
process.env.CLOCK_MOVED_BY ??= String(Date.parse(today.now) - Date.now());
export const CLOCK_MOVED_BY = Number(process.env.CLOCK_MOVED_BY);

/** Timers run as ever. A page runs this too, so it uses nothing of this file. */
export function moveClock(by: number) {
  const real = Date.now;
  const now = () => real() + by;
  // In place, since tests put their own there.
  Date.now = now;
  globalThis.Date = new Proxy(Date, {
    construct: (date, given, made) => Reflect.construct(date, given.length ? given : [now()], made),
  });
}

moveClock(CLOCK_MOVED_BY);
