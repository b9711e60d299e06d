import { useState } from 'react';

interface Search {
  /** What stands in the field. */
  typed: string;
  /** What the list was last searched for; a new record with every search. */
  applied: { text: string };
}

const nothing: Search = { typed: '', applied: { text: '' } };

/** One search field for several lists, each of which keeps its own text. `shown` names the one in sight. */
export function useSearches(shown: string | number) {
  const [searches, setSearches] = useState<Record<string | number, Search>>({});
  const of = (list: string | number) => searches[list] ?? nothing;
  const { typed, applied } = of(shown);
  const change = (part: Partial<Search>) =>
    setSearches((all) => ({ ...all, [shown]: { ...(all[shown] ?? nothing), ...part } }));
  return {
    typed,
    type: (text: string) => change({ typed: text }),
    search: (text = typed) => change({ typed: text, applied: { text: text.trim() } }),
    /** Forgets what was typed since the last search. */
    dismiss: () => change({ typed: applied.text }),
    isApplied: applied.text !== '',
    appliedTo: (list: string | number) => of(list).applied,
  };
}
