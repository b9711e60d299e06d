import { request } from '@/core/http/request';
import { houseApi } from './houseService';

jest.mock('@/core/http/request');

// A form waits for an answer that has not come yet; an empty one has.
test.each([
  [null, false],
  [true, true],
])('a feature of which the network says %p is on: %p', async (reply, isOn) => {
  jest.mocked(request).mockResolvedValue(reply);
  expect(await houseApi.getHouseUnionStatus('vip_code_must')).toBe(isOn);
});
