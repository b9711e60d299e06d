/*
 * Checks the marks beside notes and take-looks, and the wording of a take-look's feedback.
 */
import { feedbackText, followUpMarks, takeLookMarks } from './noteMarks';

test('a note is invalid when it says so, a take-look unless it says otherwise', () => {
  const note = { id: '', author: '', createTime: '', content: '' };
  expect(followUpMarks(note)).toEqual([]);
  expect(followUpMarks({ ...note, isValid: false, status: 2 })).toEqual(['无效', '离职']);

  const look = { id: '', name: '', createTime: '', takeLookUserStatus: 0, isValid: false, feedback: 1 };
  expect(takeLookMarks(look)).toEqual(['待入职', '无效']);
  // An undefined isValid marks a take-look as invalid, while the bare note above has no mark.
  // Status 1 adds nothing in either case.
  expect(takeLookMarks({ ...look, isValid: undefined as never, takeLookUserStatus: 1 })).toEqual(['无效']);
  expect(takeLookMarks({ ...look, isValid: true, takeLookUserStatus: 2 })).toEqual(['离职']);
  // The unknown code 7 reads like 2.
  expect([0, 1, 2, 7].map((feedback) => feedbackText({ ...look, feedback }))).toEqual([
    '带看反馈：有意向',
    '带看反馈：再考虑',
    '带看反馈：不满意',
    '带看反馈：不满意',
  ]);
});
