interface Piece {
  text: string;
  isFound: boolean;
}

const literal = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** From where to where a text holds the words; those in any case are found as well. */
function placesOf(text: string, words: readonly string[], inAnyCase: boolean) {
  const places: [from: number, to: number][] = [];
  for (const word of words) {
    if (!word) continue;
    const search = new RegExp(literal(word), inAnyCase ? 'gi' : 'g');
    for (let found = search.exec(text); found; found = search.exec(text)) {
      places.push([found.index, found.index + found[0].length]);
      search.lastIndex = found.index + 1;
    }
  }
  return places.sort(([one], [other]) => one - other);
}

/** A text in pieces, as it stands, by whether they belong to one of the words. Words that overlap make one piece. */
export function foundPieces(text: string, words: readonly string[], inAnyCase = false): Piece[] {
  const pieces: Piece[] = [];
  const add = (from: number, to: number, isFound: boolean) => {
    if (to > from) pieces.push({ text: text.slice(from, to), isFound });
  };
  let end = 0;
  const places = placesOf(text, words, inAnyCase);
  for (let next = 0; next < places.length; ) {
    const [from] = places[next];
    let [, to] = places[next];
    for (next += 1; next < places.length && places[next][0] < to; next += 1) to = Math.max(to, places[next][1]);
    add(end, from, false);
    add(from, to, true);
    end = to;
  }
  add(end, text.length, false);
  return pieces;
}
