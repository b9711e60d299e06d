/*
 * Checks how list positions become codes and codes become text, on real fields looked up by their
 * labels.
 */
import { answerOf, codeOf, surveySections } from './surveyFields';

const fields = surveySections.flatMap((section) => section.fields);
const field = (label: string) => fields.find((one) => one.label === label)!;

test('an answer is shown as it was chosen, wherever its codes begin', () => {
  // Position 1 is code 0 where codes begin at zero and 1 elsewhere; position 0 gives null, never
  // -1.
  expect([codeOf(field('是否唯一'), 1), codeOf(field('产权性质'), 1), codeOf(field('是否唯一'), 0)]).toEqual([
    0,
    1,
    null,
  ]);
  expect(answerOf(field('是否唯一'), { taxSole: 0 })).toBe('是');
  expect(answerOf(field('是否唯一'), { taxSole: undefined })).toBe('');
  expect(answerOf(field('产权性质'), { propertyNature: 0 })).toBe('');
  expect(answerOf(field('税费种类'), { taxType: '3,1' })).toBe('土地出让金,增值税');
  expect(answerOf(field('税费种类'), { taxType: '' })).toBe('');
});
