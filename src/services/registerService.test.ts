/*
 * Checks, with the request function mocked, that an application goes to its city's host without a
 * token, and that a city without a host is rejected before anything is sent.
 */
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import { registerApi } from './registerService';

jest.mock('@/core/http/request');

const send = jest.mocked(request);

beforeEach(() => {
  // Also drops the calls of earlier tests, which would break the check that nothing was sent.
  send.mockReset().mockResolvedValue(undefined);
  jest
    .spyOn(config, 'getDomain')
    .mockImplementation((region) =>
      region === 'wx' ? ({ API: 'https://wx.example' } as ReturnType<typeof config.getDomain>) : undefined,
    );
});

test('an application goes to the chosen city without the session of this phone', async () => {
  await registerApi.QueryStoreInfoAccordinToInvitationCode('../a?b', 'wx');
  await registerApi.uploadImage(new FormData(), { region: 'wx' });
  const common = { baseUrl: 'https://wx.example', noToken: true };
  // The slash and the question mark are escaped, so the code stays a single path segment.
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ ...common, url: '/agent/register/store/..%2Fa%3Fb' }));
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ ...common, isNotCheckRequest: true }));
});

// The first two fail before the lookup, 'bj' because the lookup finds no domain.
test.each([undefined, '', 'bj'])('for the city %p nothing is sent', async (region) => {
  await expect(registerApi.QueryStoreInfoAccordinToInvitationCode('SZ1001', region)).rejects.toMatchObject({
    errorMsg: '该城市暂不支持注册',
  });
  expect(send).not.toHaveBeenCalled();
});
