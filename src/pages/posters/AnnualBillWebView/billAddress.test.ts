/*
 * Checks which page addresses get the user's token and region appended and which come back
 * unchanged.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { billAddress } from './billAddress';

// Saved anew before each test, since the last one deletes the token. The slash in it shows that
// values are encoded, as %2F.
beforeEach(() => {
  jest.replaceProperty(config, 'PLATFORM_HOSTS', ['platform.example']);
  AppStorage.save('Token', 'T/1');
  AppStorage.save('region', 'sz');
  AppStorage.save('regionCode', '320500');
});

// An empty second column means the address returns as it was; an existing query is continued with
// '&'.
test.each([
  ['https://platform.example/bill', '?token=T%2F1&city=sz&cityCode=320500'],
  ['https://h5.platform.example/bill?userId=7&region=sz', '&token=T%2F1&city=sz&cityCode=320500'],
  ['https://elsewhere.example/bill?userId=7', ''],
  ['http://platform.example/bill', ''],
])('the page %s is told who its reader is by %p', (url, told) => expect(billAddress(url)).toBe(url + told));

test('without a session nobody is named', () => {
  AppStorage.delete('Token');
  expect(billAddress('https://platform.example/bill')).toBe('https://platform.example/bill');
});
