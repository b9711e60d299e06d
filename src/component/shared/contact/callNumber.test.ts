/*
 * Goes through what `dialNumber` does on a phone that reports it cannot dial, once for each option
 * that changes the outcome. The confirming dialog of `callNumber` is left out.
 */
import { Linking } from 'react-native';
import { Dialog, Toast } from '@/component/PQComponent';
import { dialNumber } from './callNumber';

const hint = '您的设备不支持该功能，请手动拨打 400';

test.each([
  ['tries all the same', {}, [`toast ${hint}`, 'open tel:400']],
  ['only tells the number', { needsDialler: true }, [`toast ${hint}`]],
  ['shows it until it has been read', { isReadOff: true }, [`alert ${hint}`]],
])('a phone that cannot dial %s', async (_, question, done) => {
  // All spies write to one list, so the order counts too: the toast has to come before "open".
  const seen: string[] = [];
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => seen.push(`open ${address}`));
  jest.spyOn(Dialog, 'show').mockImplementation((options) => void seen.push(`alert ${options?.content}`));
  jest.spyOn(Toast, 'show').mockImplementation((text) => void seen.push(`toast ${text}`) as never);
  await dialNumber('400', question);
  expect(seen).toEqual(done);
});
