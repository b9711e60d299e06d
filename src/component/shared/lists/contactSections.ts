import { scaleSize } from '@/core/metrics';

type Line<Entry> = { title: string; entry?: undefined } | { title: string; entry: Entry };

export const SECTION_HEADER_HEIGHT = scaleSize(64);

/** Entries under their letters as one list, in the order in which the server names the letters. */
export function contactSections<Entry>(book: Record<string, readonly Entry[]>, entryHeight: number) {
  const lines: Line<Entry>[] = [];
  /** Where each letter begins: its line, and how far down the list that is. */
  const starts: { line: number; offset: number }[] = [];
  let offset = 0;
  for (const [title, entries] of Object.entries(book)) {
    starts.push({ line: lines.length, offset });
    lines.push({ title }, ...entries.map((entry) => ({ title, entry })));
    offset += SECTION_HEADER_HEIGHT + entries.length * entryHeight;
  }
  return { titles: Object.keys(book), lines, starts };
}
