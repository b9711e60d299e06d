/** What stands side by side: a section's header, or as many rows as there are columns. */
export interface ListLine<Row> {
  section: number;
  /** Position of the first row in its section. */
  index: number;
  /** Missing for the header. */
  rows?: readonly Row[];
}

/** Sections follow each other, each opened by its header. */
export function linesOf<Row>(sections: readonly (readonly Row[])[], columns: number, hasHeaders: boolean) {
  return sections.flatMap((rows, section) => {
    const lines: ListLine<Row>[] = hasHeaders ? [{ section, index: -1 }] : [];
    for (let index = 0; index < rows.length; index += columns) {
      lines.push({ section, index, rows: rows.slice(index, index + columns) });
    }
    return lines;
  });
}
