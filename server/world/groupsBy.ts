/** In the order in which each group is first met. */
export function groupsBy<One, Key>(all: Iterable<One>, keyOf: (one: One) => Key) {
  const groups = new Map<Key, One[]>();
  for (const one of all) {
    const key = keyOf(one);
    const group = groups.get(key);
    if (group) group.push(one);
    else groups.set(key, [one]);
  }
  return groups;
}
