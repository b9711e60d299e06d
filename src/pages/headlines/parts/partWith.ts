/** So much of a line is in sight on any phone. */
const IN_SIGHT = 20;
const BEFORE = 6;

/** A text from its beginning, or from where the word that was searched for can be seen. */
export function partWith(text: string, word = '') {
  const place = text.indexOf(word);
  return place + word.length > IN_SIGHT ? `…${text.slice(place - BEFORE)}` : text;
}
