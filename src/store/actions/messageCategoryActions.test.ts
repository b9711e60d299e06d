/*
 * Tests the approver selection and the unread count through the real store, with the two service
 * calls spied on. The store and the module's counters live on from test to test, so each
 * expectation rests on what its own test has dispatched before it.
 */
import { approvalApi } from '@/services/approvalService';
import { messageCenterApi } from '@/services/messageService';
import { appStore } from '../appStore';
import { messageCategoryActions } from './messageCategoryActions';

const { getUnreadNumCurrent, saveUnreadCount, updateApprovalCenterSelectedPersonList } = messageCategoryActions;
const { dispatch, getState } = appStore;
const step = (status: number, userName?: string) => ({
  taskType: 'APPROVAL' as const,
  status,
  approval: null,
  userList: userName ? [{ userName, approval: null }] : undefined,
});

const progress = jest.spyOn(approvalApi, 'postApprovalProgressList');
const openPicker = jest.fn();
beforeEach(() => openPicker.mockClear());

test('a change of approvers begins with those of the waiting step; what the picker stores later keeps them', async () => {
  // Two steps wait with status 3, and the first one found gives the old list: 沈国平, not 徐建华.
  progress.mockResolvedValue([step(2, '周敏'), step(3, '沈国平'), step(3, '徐建华')]);
  await dispatch(updateApprovalCenterSelectedPersonList([], openPicker, { taskId: 't1' }));
  expect(openPicker).toHaveBeenCalledTimes(1);
  // Without `info` no progress is requested, and the old list and task must survive in the store.
  await dispatch(updateApprovalCenterSelectedPersonList([{ id: 'p1' }], openPicker));
  expect(openPicker).toHaveBeenCalledTimes(2);
  expect(getState().messageCategory).toMatchObject({
    approvalCenterSelectedPersonList: [{ id: 'p1' }],
    approvalCenterSelectedOldList: [{ userName: '沈国平' }],
    approvalCenterCurrentInfo: { taskId: 't1' },
  });

  // A failed request must change nothing: the picker stays at two calls and the store still names
  // `t1`.
  progress.mockRejectedValueOnce({ code: -1 });
  await dispatch(updateApprovalCenterSelectedPersonList([], openPicker, { taskId: 't2' }));
  expect(openPicker).toHaveBeenCalledTimes(2);
  expect(getState().messageCategory.approvalCenterCurrentInfo).toEqual({ taskId: 't1' });
});

// In the last row a step does wait, but without a task id it is never asked for.
test.each([
  ['no step waits', { taskId: 't3' }, [step(2, '周敏')]],
  ['the waiting step names nobody', { taskId: 't3' }, [step(3)]],
  ['the entry has no task', {}, [step(3, '周敏')]],
])('nobody is replaced when %s', async (_case, info, steps) => {
  progress.mockResolvedValue(steps);
  await dispatch(updateApprovalCenterSelectedPersonList([], openPicker, info));
  expect(getState().messageCategory.approvalCenterSelectedOldList).toEqual([]);
  expect(openPicker).toHaveBeenCalledTimes(1);
});

test('the number of unread messages follows the newest answer, and what is known to be read', async () => {
  // Keeps the resolver of each request, so that the test can answer them in any order.
  const answers: ((count: number) => void)[] = [];
  jest
    .spyOn(messageCenterApi, 'getMessageAllUnreadCount')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const unreadCount = () => getState().messageCategory.unreadCount;
  const [first, second, third] = Array.from({ length: 3 }, () => dispatch(getUnreadNumCurrent()));

  // The second request is answered first, with 7. The 9 for the first one is older and gets
  // dropped.
  answers[1](7);
  await second;
  answers[0](9);
  await first;
  expect(unreadCount()).toBe(7);

  // Setting the count by hand outdates the third request too, although it is still open; its 7
  // must not replace the 0.
  dispatch(saveUnreadCount(0));
  answers[2](7);
  await third;
  expect(unreadCount()).toBe(0);
});
