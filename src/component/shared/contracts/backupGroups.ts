import { CONTRACT_PHOTO } from '@/core/contractStatus';
import type { ContractPhotoRecord } from '@/services/contractRecords';

type Photo = Pick<ContractPhotoRecord, 'imgType' | 'imgUrl'>;

const { ownerIdentity, property, customerIdentity, other, entrust, handover } = CONTRACT_PHOTO;

const names: Record<number, string> = {
  [ownerIdentity]: '身份证明',
  [property]: '房屋所有权证 / 房屋共有权证',
  [customerIdentity]: '身份证明',
  [other]: '其他备件',
  [entrust]: '出售/出租委托登记表',
  [handover]: '物业交割单',
};

export interface BackupGroup {
  name: string;
  /** Whose papers they are. */
  party?: 'saler' | 'buyer';
  /** The addresses of the pictures, by what they show. */
  fileList: { imgName: string; imgList: string[] }[];
}

const groups: (Omit<BackupGroup, 'fileList'> & { imgTypes: number[] })[] = [
  { name: '出租方备件', party: 'saler', imgTypes: [ownerIdentity, property] },
  { name: '承租方备件', party: 'buyer', imgTypes: [customerIdentity] },
  { name: '其他备件', imgTypes: [other, entrust, handover] },
];

/** The papers of a rental by party; the pages of the contract itself are not among them. */
export function backupGroups(photos: readonly Photo[]): BackupGroup[] {
  const addressesOf = (type: number) => [
    ...new Set(photos.filter(({ imgType }) => Number(imgType) === type).map(({ imgUrl }) => imgUrl)),
  ];
  return groups
    .map(({ imgTypes, ...group }) => ({
      ...group,
      fileList: imgTypes
        .map((type) => ({ imgName: names[type], imgList: addressesOf(type) }))
        .filter(({ imgList }) => imgList.length > 0),
    }))
    .filter(({ fileList }) => fileList.length > 0);
}
