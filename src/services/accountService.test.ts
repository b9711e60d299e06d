/*
 * Checks, with the transport mocked, which scanned addresses make `commitScan` send a request.
 */
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import { accountService } from './accountService';

jest.mock('@/core/http/request');

const own = config.getCommonDomain();
/**
 * Set below as a user name and as a path: the text is there, yet the address leads to example.com.
 */
const host = new URL(own).host;

test.each([
  [`${own}/oauth/code/scan?uuid=1`, true],
  ['https://example.com/oauth/code/scan', false],
  [`http://${host}@example.com/scan`, false],
  [`http://example.com/${host}`, false],
  ['13851200000', false],
])('the scanned address %s gets the session: %s', async (address, isSent) => {
  jest.mocked(request).mockReset().mockResolvedValue(undefined);
  // A refused address rejects; only the number of requests is tested.
  await accountService.commitScan(address).catch(() => undefined);
  expect(jest.mocked(request)).toHaveBeenCalledTimes(isSent ? 1 : 0);
});
