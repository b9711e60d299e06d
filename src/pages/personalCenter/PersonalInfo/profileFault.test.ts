/*
 * Checks which message a faulty profile gets, and that a complete one gets none.
 */
import { profileFault } from './profileFault';

const form = {
  name: '陆远',
  cellPhone: '13851200000',
  certificateNumber: '32050619930817241X',
  onePhotoId: 'square',
  photoId: 'upright',
};

// Each row changes a valid form. The first row with two empty entries pins the order of the
// checks. The number with a hyphen has 18 characters, so only its characters are wrong; the next
// two have 17 and 19.
test.each([
  [{}, undefined],
  [{ name: '', cellPhone: '' }, '请输入姓名'],
  [{ cellPhone: '' }, '请输入手机号码'],
  [{ cellPhone: '1385120' }, '请输入正确手机号码'],
  [{ certificateNumber: '' }, '请输入证件号码'],
  [{ certificateNumber: '3205061993081724-X' }, '请输入正确的证件号码'],
  [{ certificateNumber: '3205061993081724X' }, '证件号码不得少于18位'],
  [{ certificateNumber: '3205061993081724100' }, '证件号码不得少于18位'],
  [{ photoId: '' }, '请上传3:4的头像'],
  [{ onePhotoId: '' }, '请上传1:1的头像'],
  [{ onePhotoId: '', photoId: '' }, undefined],
])('a profile with %p: %p', (changes, fault) => expect(profileFault({ ...form, ...changes }, true)).toBe(fault));

test('who may not change his portraits is not asked for them', () =>
  expect(profileFault({ ...form, photoId: '' }, false)).toBeUndefined());
