interface TitleSegment {
  text: string;
  /** A topic stands in the title as "#实地看房"; its text is without the "#". */
  type: 'text' | 'tag';
}

export const MOST_TOPICS = 3;

const inWord = (word: string): TitleSegment[] => {
  if (word.length < 2 || !word.includes('#')) return [{ text: word, type: 'text' }];
  const [before, ...behind] = word.split('#');
  const topics = behind.map((text): TitleSegment => (text ? { text, type: 'tag' } : { text: '#', type: 'text' }));
  return before ? [{ text: before, type: 'text' }, ...topics] : topics;
};

/** A title as its words and topics; a topic ends at the next blank or "#". */
export function formatTextInput(title: string): TitleSegment[] {
  const segments = title
    .split(' ')
    .flatMap((word, place): TitleSegment[] => [
      ...(place ? [{ text: ' ', type: 'text' as const }] : []),
      ...inWord(word),
    ]);
  return segments.filter(({ text }) => text);
}

export const topicsOf = (title: string) => formatTextInput(title).filter(({ type }) => type === 'tag');

const isFull = (title: string) => topicsOf(title).length > MOST_TOPICS;

/** How far two texts are the same from their beginning. */
function sameUntil(one: string, other: string) {
  let length = 0;
  while (length < Math.min(one.length, other.length) && one[length] === other[length]) length += 1;
  return length;
}

const reversed = (text: string) => text.split('').reverse().join('');

/**
 * The title after a change, without what makes a fourth topic of it: of what was put in, the end goes until three are
 * left. A change that only took something out is undone.
 */
export function withinTopics(before: string, after: string) {
  if (!isFull(after)) return after;
  const start = sameUntil(before, after);
  const end = sameUntil(reversed(before.slice(start)), reversed(after.slice(start)));
  const [head, tail] = [after.slice(0, start), after.slice(after.length - end)];
  for (let put = after.slice(start, after.length - end); put; put = put.slice(0, -1)) {
    if (!isFull(head + put + tail)) return head + put + tail;
  }
  return before;
}
