/*
 * Runs `callCustomer` against spied services, with toast and dialog silenced, and checks which
 * service is asked and what the user gets to see. The dialog is only recorded, so no test goes on
 * to the dialler.
 */
import { Dialog, Toast } from '@/component/PQComponent';
import { customerApi } from '@/services/customerService';
import { callCustomer } from './callCustomer';

const own = jest.spyOn(customerApi, 'getCustomerVirtualNum');
const byLinkage = jest.spyOn(customerApi, 'getCustomerVirtualNumQYLD');
const toast = jest.spyOn(Toast, 'show').mockReturnValue(undefined as never);
const dialog = jest.spyOn(Dialog, 'show').mockReturnValue(undefined as never);

// Clearing forgets the calls but keeps the replies, so both are set anew; otherwise the rejection
// from the last test would leak.
beforeEach(() => {
  jest.clearAllMocks();
  own.mockResolvedValue('9501312345678');
  byLinkage.mockResolvedValue(null);
});

test('a customer is called through the number that the platform gives for his first', async () => {
  await callCustomer({ id: '1', tel: '13800000001,13800000002', refId: 100 });
  expect(own).toHaveBeenCalledWith({ id: '1', phone: '13800000001' });
  expect(dialog.mock.lastCall?.[0]).toMatchObject({ content: '是否拨打:9501312345678', rightText: '确认' });
});

test('without a number nothing is dialled, and the reason is said once', async () => {
  await callCustomer({ id: '1', tel: '' });
  expect(toast).toHaveBeenLastCalledWith('号码不存在');
  expect(own).not.toHaveBeenCalled();
  // `refId` 101 takes the linkage service, which answers null here.
  await callCustomer({ id: '1', tel: '13800000001', refId: 101 });
  expect(toast).toHaveBeenLastCalledWith('未获取到隐私号');
  own.mockRejectedValue({ code: -1 });
  await callCustomer({ id: '1', tel: '13800000001' });
  // The empty number and the null reply make two toasts; the rejection adds none.
  expect(toast).toHaveBeenCalledTimes(2);
  expect(dialog).not.toHaveBeenCalled();
});
