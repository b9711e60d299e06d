/*
 * Checks the four ends of `dialOrShow`: dialled, number shown, error told, and a failure handler
 * of the caller's own. Faking `Linking` instead of the dialler module lets that module run as
 * well.
 */
import { Linking } from 'react-native';
import { Dialog, Toast } from '@/component/PQComponent';
import { dialOrShow, showNumber } from './dialOrShow';

// An undefined handler lets the default parameter step in, so the third row ends in the toast,
// while the fourth passes `showNumber`, which ignores the error.
test.each([
  ['can dial', async () => true, undefined, ['open tel:400']],
  ['cannot dial', async () => false, undefined, ['show 您的设备不支持该功能，请手动拨打 400']],
  ['fails', () => Promise.reject(new Error('坏了')), undefined, ['tell 出错了：坏了']],
  ['fails, where the number helps', () => Promise.reject(), showNumber, ['show 您的设备不支持该功能，请手动拨打 400']],
])('a phone that %s', async (_, canOpen, onFailure, done) => {
  const seen: string[] = [];
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(canOpen);
  jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => seen.push(`open ${address}`));
  jest.spyOn(Dialog, 'show').mockImplementation((options) => void seen.push(`show ${options?.content}`));
  jest.spyOn(Toast, 'show').mockImplementation((text) => void seen.push(`tell ${text}`) as never);
  await dialOrShow('400', onFailure);
  expect(seen).toEqual(done);
});
