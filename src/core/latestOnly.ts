/**
 * Of several loads of one thing only the newest may write: each `begin` gives a test that turns false
 * as soon as a newer load begins or `cancel` is called.
 */
export function latestOnly() {
  let newest = 0;
  return {
    begin() {
      newest += 1;
      const mine = newest;
      return () => mine === newest;
    },
    cancel() {
      newest += 1;
    },
  };
}
