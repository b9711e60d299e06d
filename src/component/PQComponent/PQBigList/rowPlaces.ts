/** Until a row has been measured anywhere, rows count with this height. */
const FIRST_GUESS = 100;

/**
 * Where the rows of a list lie. A row that has not been drawn yet counts with the mean height of those that have;
 * it keeps that guess until it is measured, because a changing guess would move the rows below it.
 */
export function rowPlaces() {
  let keys: readonly string[] = [];
  let heights = new Map<string, number>();
  let measuredSum = 0;
  let measuredCount = 0;
  const tops: number[] = [0];

  function place(from: number) {
    tops.length = from + 1;
    for (let index = from; index < keys.length; index += 1) tops.push(tops[index] + heights.get(keys[index])!);
  }

  return {
    setRows(newKeys: readonly string[], heightOf?: (index: number) => number) {
      const guess = measuredCount ? measuredSum / measuredCount : FIRST_GUESS;
      const known = heights;
      heights = new Map(newKeys.map((key, index) => [key, heightOf ? heightOf(index) : (known.get(key) ?? guess)]));
      keys = newKeys;
      place(0);
    },
    /** Gives by how much the rows below have moved. */
    setHeight(index: number, height: number) {
      const change = height - heights.get(keys[index])!;
      measuredSum += height;
      measuredCount += 1;
      if (!change) return 0;
      heights.set(keys[index], height);
      place(index);
      return change;
    },
    topOf: (index: number) => tops[index],
    /** The row at a place; the first or last one for a place outside the list. */
    indexAt(offset: number) {
      let low = 0;
      let high = Math.max(keys.length - 1, 0);
      while (low < high) {
        const middle = Math.ceil((low + high) / 2);
        if (tops[middle] <= offset) low = middle;
        else high = middle - 1;
      }
      return low;
    },
  };
}
