/*
 * Takes `checkMultiplePermission` through the statuses a camera can have before and after the
 * question. Each outcome writes one text into a list, and comparing the whole list also shows that
 * no second callback ran.
 */
import { surroundings } from '@/core/surroundings';
import { checkMultiplePermission, permissions } from './permissions';
import { checkPermission, type PermissionStatus, requestPermission } from './systemPermissions';

jest.mock('./systemPermissions', () => ({ checkPermission: jest.fn(), requestPermission: jest.fn() }));

const check = jest.mocked(checkPermission);
const request = jest.mocked(requestPermission);

async function answerFor(camera: PermissionStatus, afterAsking: PermissionStatus | Error = camera) {
  const answers: string[] = [];
  // The photos are granted throughout, so the camera alone decides.
  check.mockImplementation(async (name) => (name === 'camera' ? camera : 'granted'));
  request.mockImplementation(async (name) => {
    // A request that throws counts as denied, so the message is shown.
    if (afterAsking instanceof Error) throw afterAsking;
    return name === 'camera' ? afterAsking : 'granted';
  });
  surroundings.showMessage = (text) => answers.push(text);
  await checkMultiplePermission(
    permissions.useCamera,
    '请您开启相机和相册权限',
    () => answers.push('granted'),
    () => answers.push('blocked'),
  );
  return answers;
}

test.each<[PermissionStatus, PermissionStatus | Error, string]>([
  ['granted', 'granted', 'granted'],
  ['denied', 'granted', 'granted'],
  ['denied', 'denied', '请您开启相机和相册权限'],
  ['limited', 'limited', '请您开启相机和相册权限'],
  ['denied', new Error('no activity'), '请您开启相机和相册权限'],
  ['blocked', 'granted', 'blocked'],
  ['denied', 'approximate', 'blocked'],
  ['approximate', 'granted', 'blocked'],
])('a camera that is %s, and %s once asked, answers %s', async (before, after, answer) => {
  expect(await answerFor(before, after)).toEqual([answer]);
});
