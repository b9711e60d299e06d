export type TaskQueue = <T>(task: () => T | Promise<T>) => Promise<T>;

/** Runs tasks one after another, in the order they came; a failed one holds nothing up. */
export function taskQueue(): TaskQueue {
  let last: Promise<unknown> = Promise.resolve();
  return (task) => {
    const result = last.then(task);
    last = result.catch(() => undefined);
    return result;
  };
}
