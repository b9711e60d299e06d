/*
 * Checks how backupGroups sorts, names and deduplicates photos whose types come as numbers or
 * strings.
 */
import { backupGroups } from './backupGroups';

test('papers stand by party and kind, each picture once; pages of the contract are left out', () => {
  // The '3' repeats the picture filed under 3, so 'owner' must come out once.
  const photos = [
    { imgType: 1, imgUrl: 'page' },
    { imgType: '4', imgUrl: 'certificate' },
    { imgType: 3, imgUrl: 'owner' },
    { imgType: '3', imgUrl: 'owner' },
    { imgType: 3, imgUrl: 'owner, back' },
    { imgType: 8, imgUrl: 'handover' },
    { imgType: 12, imgUrl: 'unknown' },
  ];
  // No group for 承租方备件 is expected, as a group without pictures drops out.
  expect(backupGroups(photos)).toEqual([
    {
      name: '出租方备件',
      party: 'saler',
      fileList: [
        { imgName: '身份证明', imgList: ['owner', 'owner, back'] },
        { imgName: '房屋所有权证 / 房屋共有权证', imgList: ['certificate'] },
      ],
    },
    { name: '其他备件', fileList: [{ imgName: '物业交割单', imgList: ['handover'] }] },
  ]);
  expect(backupGroups([{ imgType: 2, imgUrl: 'other' }])).toEqual([]);
});
