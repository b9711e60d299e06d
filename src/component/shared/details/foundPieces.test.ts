/*
 * Checks the cutting of texts by writing each found piece in brackets and joining all pieces
 * again.
 */
import { foundPieces } from './foundPieces';

// In the fifth case the words lie at 0–2, 0–4 and 3–5, which overlap and so make one piece, 0–5.
test.each<[text: string, words: string[], inAnyCase: boolean, marked: string]>([
  ['苏州园区的园区', ['园区'], false, '苏州[园区]的[园区]'],
  ['ABC and abc', ['abc'], true, '[ABC] and [abc]'],
  ['ABC and abc', ['abc'], false, 'ABC and [abc]'],
  ['a.b (x) acb', ['a.b', '(x)'], true, '[a.b] [(x)] acb'],
  ['升值空间大，最低价', ['升值', '升值空间', '间大', '最低'], true, '[升值空间大]，[最低]价'],
  ['无', ['', '词'], true, '无'],
])('%s with %p (in any case: %p) reads %s', (text, words, inAnyCase, marked) => {
  const pieces = foundPieces(text, words, inAnyCase);
  expect(pieces.map((piece) => (piece.isFound ? `[${piece.text}]` : piece.text)).join('')).toBe(marked);
});
