/*
 * Checks how topics are found in a title and how a change that would make a fourth one is cut
 * back.
 */
import { formatTextInput, topicsOf, withinTopics } from './topics';

test.each([
  ['湖景 #好房#三房 现场', ['好房', '三房']],
  ['看房#实地', ['实地']],
  ['一 # 二', []],
  ['##好房# ', ['好房']],
  ['', []],
])('%p has the topics %p, and is whole in its segments', (title, topics) => {
  // The second check puts the "#" back and joins all segments, so no character may get lost, not
  // even a blank or a lone "#".
  expect(topicsOf(title).map(({ text }) => text)).toEqual(topics);
  const whole = formatTextInput(title).map(({ text, type }) => (type === 'tag' ? `#${text}` : text));
  expect(whole.join('')).toBe(title);
});

// Each case gives the title before, after and as kept. The pasted text loses its end until "#a #b
// #c #" is left, as a lone "#" is no topic.
test.each([
  ['a third topic may be typed', '#a #b #', '#a #b #c', '#a #b #c'],
  ['a fourth one is taken back where it was typed', '#a # x #b #c rest', '#a #n x #b #c rest', '#a # x #b #c rest'],
  ['a pasted text keeps what fits', '', '#a #b #c #d #e #f', '#a #b #c #'],
  ['also in the middle', '好 房', '好 #a #b #c #d房', '好 #a #b #c 房'],
  ['a deletion that makes one is undone whole', '#a #b #c # d', '#a #b #c #d', '#a #b #c # d'],
])('%s', (_name, before, after, kept) => expect(withinTopics(before, after)).toBe(kept));
