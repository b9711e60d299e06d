/*
 * Checks what `progressRow` makes of applicants, decisions, open requests and copies. Each case
 * changes a few fields of a default step and names just the parts of the row that matter to it.
 */
import type { ApprovalProgressStep } from '@/services/approvalService';
import { progressRow } from './progressRows';

/**
 * Undecided unless told otherwise: null is no decision, 0 a refusal, 1 a consent.
 */
const user = (userName: string, approval: 0 | 1 | null = null) => ({ userName, approval });
/**
 * By default an approval that has ended with consent and lists nobody. `fields` is spread last, so
 * even an explicit undefined replaces the default, which the last case needs for its missing
 * `userList`.
 */
const step = (fields: Partial<ApprovalProgressStep>): ApprovalProgressStep => ({
  taskType: 'APPROVAL',
  status: 2,
  approval: 1,
  userList: [],
  ...fields,
});

// `toMatchObject` ignores parts of the row that a case does not name, so a new field in the row
// breaks none of these.
test.each<[string, Partial<ApprovalProgressStep>, object]>([
  [
    'who applied',
    { taskType: 'BEGIN_USER', approval: null, userList: [user('甲')] },
    { person: user('甲'), badge: 'success', title: '发起申请', lineColor: '#3CB298' },
  ],
  [
    'the one of three who decided',
    { approval: 0, userList: [user('甲'), user('乙'), user('丙', 0)] },
    { person: user('丙', 0), badge: 'fail', note: { text: '(已拒绝)', color: '#E64340' }, lineColor: '#E64340' },
  ],
  [
    'a decision of nobody',
    { userList: [user('甲')] },
    { person: user('系统', 1), note: expect.objectContaining({ text: '(已同意)' }) },
  ],
  [
    'three who are asked',
    { status: 3, approval: null, userList: [user('甲'), user('乙'), user('丙')] },
    { several: expect.any(Array), badge: 'wait', note: { text: '待审核', color: '#FF6010' }, lineColor: '#DDDDDD' },
  ],
  [
    'copies',
    { taskType: 'CC', approval: null, userList: [user('甲'), user('乙')] },
    { badge: 'success', title: '抄送人', note: { text: '已抄送2人' }, lineColor: '#3CB298' },
  ],
  ['a copy to nobody', { taskType: 'CC', userList: undefined }, { note: { text: '已抄送0人' } }],
])('%s', (_, fields, row) => expect(progressRow(step(fields))).toMatchObject(row));
