/*
 * Checks which message `faultOf` gives for a note, and that `fieldsOf` answers unreadable content
 * with an empty list.
 */
import { fieldsOf } from '../parts/templateFields';
import { faultOf, lengthOf, PLAIN } from './rules';

/**
 * One bound is a text and the other a number, since `faultOf` has to read both.
 */
const bounded = { name: '带看反馈', minSize: '15', maxSize: 20 };

test.each([
  ['nothing, without a template', PLAIN, [], '', '请输入详细跟进内容'],
  ['a few words, without a template', PLAIN, [], '已联系', undefined],
  [
    'a field left empty beside a long remark',
    bounded,
    [''],
    '客户很满意，想再看一次，周末再约。',
    '请输入详细跟进内容',
  ],
  ['too little', bounded, ['客户满意'], '', '字数不得少于15'],
  ['just enough in all', bounded, ['客户满意，周末'], '再约一次看房。。', undefined],
  ['too much', bounded, ['一'.repeat(21)], '', '字数不得大于20'],
  ['anything, where the bounds are empty', { name: '空看', minSize: '', maxSize: '' }, ['客户满意'], '', undefined],
  ['nothing, in a template that asks for nothing', { name: '空看', minSize: 0 }, [], '', undefined],
])('%s', (_, template, texts, remark, fault) => {
  // Fields always count here, as after an edit. "Just enough" is 7 characters in the field plus 8
  // in the remark, exactly 15.
  const fields = texts.map((text) => ({ name: '反馈', text }));
  expect(faultOf({ template, fields, remark, total: remark.length + lengthOf(fields) })).toBe(fault);
});

test('a template whose fields cannot be read has none', () => {
  // The last one is valid JSON, but an object and not a list.
  expect(['', 'no JSON', '{"name":"反馈"}'].map((content) => fieldsOf({ content }))).toEqual([[], [], []]);
});
