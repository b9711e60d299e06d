/** What a table holds under a word of a request: nothing for names that every object in JavaScript has. */
export const entryOf = <Table extends object>(table: Table, word: unknown): Table[keyof Table] | undefined =>
  Object.hasOwn(table, String(word)) ? table[String(word) as keyof Table] : undefined;
