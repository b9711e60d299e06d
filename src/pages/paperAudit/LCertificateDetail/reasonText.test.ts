/*
 * Pins the text for each mix of listed reasons and remark, including neither.
 */
import { reasonText } from './reasonText';

test.each([
  [{ rejectReasonTextList: ['A', 'B'], remark: 'C' }, 'A;B;其他：C'],
  [{ rejectReasonTextList: ['A', 'B'] }, 'A;B;'],
  [{ remark: 'C' }, '其他：C'],
  [{}, '暂无数据'],
])('%p reads %s', (reasons, text) => expect(reasonText(reasons)).toBe(text));
