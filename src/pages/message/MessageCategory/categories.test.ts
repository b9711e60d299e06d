/*
 * Checks the arrangement with a mixed list that includes the excluded kind.
 */
import { arrangeCategories } from './categories';

test('unknown kinds come first, the known ones in their order, exported reports never', () => {
  // 活动 and 考试 have no icon; they tie and keep the order they were sent in.
  const sent = ['签约', '房源', '活动', '报表导出', '系统消息', '考试'];
  const arranged = arrangeCategories(sent.map((type, index) => ({ type, typeId: String(index), count: 0 })));
  expect(arranged.map(({ type }) => type)).toEqual(['活动', '考试', '系统消息', '房源', '签约']);
});
