import { CONTRACT_PHOTO, type ContractPhotoType } from '@/core/contractStatus';
import { type Contract, timeOfStep } from './contracts';

/** The pictures that are drawn of papers, by what they show. */
const sheetOf: Partial<Record<ContractPhotoType, number>> = {
  [CONTRACT_PHOTO.mainBody]: 3,
  [CONTRACT_PHOTO.ownerIdentity]: 4,
  [CONTRACT_PHOTO.property]: 0,
  [CONTRACT_PHOTO.customerIdentity]: 4,
  [CONTRACT_PHOTO.entrust]: 1,
  [CONTRACT_PHOTO.handover]: 1,
};
const { mainBody, ownerIdentity, property, customerIdentity, entrust, handover } = CONTRACT_PHOTO;
const filedPhotos = [mainBody, mainBody, mainBody, ownerIdentity, ownerIdentity, property, customerIdentity, entrust];

/** The papers that belong to a signed contract; what was signed on phones is no photo. */
export function photosOf(contract: Contract): Contract['photos'] {
  const at = timeOfStep(contract, 'filed');
  if (at === undefined) return [];
  const types = {
    sale: filedPhotos,
    rent: timeOfStep(contract, 'completed') ? [...filedPhotos, handover] : filedPhotos,
    deposit: [mainBody, mainBody],
  }[contract.kind];
  const photos = types.map((type, index) => ({
    id: `document-${Number(contract.house.id) + index}-${sheetOf[type]}`,
    type,
    by: contract.agent,
    at,
  }));
  return contract.signing ? photos.filter(({ type }) => type !== mainBody) : photos;
}
