/*
 * Leads from a house to its owner's address or phone, or to its maintainer where the owner may not
 * be contacted directly. One `sheet` state holds which of the three sheets is open, so one
 * replaces the other. After the owner's sheet has closed, the note follows if something was seen,
 * and saving it reloads the house's follow-ups. Chats with the maintainer and with other people of
 * the house take the same way.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { useChatWith } from '@/component/shared/contact/useChatWith';
import { photoAddress } from '@/core/watermark';
import type { MaintainerContact, RolePerson } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { houseCard } from '../parts/houseCard';
import { OwnerContactModal, type OwnerFacts } from '../parts/OwnerContactModal';
import { WriteFollowUpSheet } from '../parts/WriteFollowUpSheet';
import { MaintainerModal } from './MaintainerModal';
import type { House } from './useHouse';

export const PROTECTED = '该房源已申请保护，房源信息请联系维护人';
/**
 * The toast in putAddgenjin names this number as well; change both together.
 */
const FEWEST = 15;

/** The way to a house's owner, or to its maintainer. Whoever has seen something of the owner's is asked for a note. */
export function useOwner(house: House) {
  const { id, codes, record, isMaintainer, followUps } = house;
  const { isForSale, businessType, kindNumber } = codes;
  const chatWith = useChatWith();
  const [sheet, setSheet] = useState<'owner' | 'maintainer' | 'note'>();
  // Kept after its sheet has closed, because putAddgenjin still reads from it what the note is
  // about.
  const [owner, setOwner] = useState<OwnerFacts>();
  const [maintenanceDetails, setMaintenanceDetails] = useState<MaintainerContact>();
  const close = () => setSheet(undefined);

  const showAddress = async () => {
    if (!record?.protectPermissionTag) return void Toast.show(PROTECTED);
    // The data is fetched before the sheet opens, so a failed call leaves it closed.
    setOwner({ type: 'address', data: await houseApi.getLocationDetail(id, isForSale) });
    setSheet('owner');
  };

  const contact = async () => {
    const reply = (await houseApi.isAllowedContactOwner(id, businessType)) ?? { showDialog: false };
    // Without a reply the tag alone decides. A record that has not loaded counts as protected and
    // leads to the maintainer, too.
    if (reply.showDialog || !record?.protectPermissionTag) {
      setMaintenanceDetails(reply);
      return setSheet('maintainer');
    }
    setOwner({ type: 'phone', data: await houseApi.getyezhuInforDetail(id, isForSale) });
    setSheet('owner');
  };

  const jumpToIMDetail = ({ publicId = '', onePhotoId, photoId, userName = '' }: Omit<RolePerson, 'userId'>) => {
    if (!record) return;
    // The chat knows people by publicId, which is why userId is left out of the parameter.
    // onePhotoId goes before photoId.
    const peer = { userId: publicId, avatar: photoAddress(onePhotoId || photoId, ''), name: userName };
    void chatWith(peer, houseCard({ ...house, record }));
  };

  const putAddgenjin = async (content: string) => {
    if (!content) return void Toast.show('请输入跟进内容');
    // Blanks count, too: 14 characters are refused, 15 pass.
    if (content.length < FEWEST) return void Toast.show('请输入详细跟进内容(最少15字)');
    // 1 after the address was shown, 2 after the phone.
    const type = owner?.type === 'address' ? 1 : 2;
    await houseApi.addFollowUp({ type, houseId: id, content, isTop: isMaintainer }, isForSale, true);
    Toast.show('添加成功');
    close();
    await followUps.reload();
  };

  const sheets = (
    <>
      <OwnerContactModal
        isOpen={sheet === 'owner'}
        owner={owner}
        houseId={id}
        isForSale={isForSale}
        onClose={close}
        onClosed={(hasSeen) => setSheet(hasSeen ? 'note' : undefined)}
      />
      <MaintainerModal
        isOpen={sheet === 'maintainer'}
        maintenanceDetails={maintenanceDetails}
        onChat={({ name, ...maintainer }) => jumpToIMDetail({ ...maintainer, userName: name })}
        onClose={close}
      />
      <WriteFollowUpSheet isOpen={sheet === 'note'} kindNumber={kindNumber} onSave={putAddgenjin} onClose={close} />
    </>
  );
  return { showAddress, contact, jumpToIMDetail, sheets };
}
