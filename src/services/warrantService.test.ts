import { request } from '@/core/http/request';
import { warrantApi } from './warrantService';

jest.mock('@/core/http/request');

// With a text, a step that waits for the fee could be completed before it.
test.each([9, '9'])('a step that comes as %p is the same one', async (code) => {
  jest.mocked(request).mockResolvedValue({ list: [{ index: code, status: code, desc: '待过户' }] });
  const { list } = await warrantApi.getWarrantOrderFlow('W1');
  expect(list).toEqual([{ index: 9, status: 9, desc: '待过户' }]);
});
