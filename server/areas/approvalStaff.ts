import type { StaffRecord } from '@/services/approvalRecords';
import type { ApprovalPerson, OrganizationLevel } from '@/services/approvalService';
import type { Call } from '../area';
import type { Account } from '../world/people';
import type { StaffChange } from '../world/staffChanges';
import { storeOf, stores } from '../world/stores';

/** The groups or departments of these people, each once. */
const groupsOf = (people: Account[]) =>
  [...new Map(people.map(({ groupId, groupName }) => [groupId, groupName]))]
    .filter(([id]) => id)
    .map(([id, name]) => ({ id, name }));

/** Stores with their groups, and the departments of the office. */
export function organizationLevel(
  { world: { staff }, origin }: Pick<Call, 'world' | 'origin'>,
  { parentId = '', name = '' }: { parentId?: string; name?: string },
): OrganizationLevel {
  const personOf = ({ id, name: called, userCode, photoId }: Account): ApprovalPerson => ({
    id,
    name: called,
    userCode,
    avatar: `${origin}/img/${photoId}`,
  });
  const text = name.trim();
  if (text) {
    const found = staff.filter((person) => person.name.includes(text) || person.userCode.includes(text));
    return { departmentList: [], userList: found.map(personOf) };
  }
  if (!parentId) {
    const offices = groupsOf(staff.filter(({ storeId }) => !storeId));
    return {
      departmentList: [...stores.map(({ id, name: store }) => ({ id, name: store })), ...offices],
      userList: [],
    };
  }
  const inStore = staff.filter(({ storeId }) => storeId === parentId);
  const here = inStore.length
    ? inStore.filter(({ groupId }) => !groupId)
    : staff.filter(({ groupId }) => groupId === parentId);
  return { departmentList: groupsOf(inStore), userList: here.map(personOf) };
}

/** What the person has told when he applied, and where he works. */
export function staffRecord({ person, application }: StaffChange, origin: string): StaffRecord {
  const store = storeOf(person.storeId);
  const pictures = (addresses: string[] = []) => addresses.map((address) => new URL(address, origin).href).join(',');
  return {
    onePhotoId: person.photoId,
    imgId: person.photoId,
    name: person.name,
    itCode: person.phone,
    storeCode: store?.code,
    storeName: store?.name,
    ogzStoreGroupCode: person.groupId.split('-')[2],
    ogzStoreGroupName: person.groupName,
    certificateType: application?.certificateType,
    certificateNumber: application?.certificateNumber,
    cellPhone: person.phone,
    address: application?.address,
    clanType: application?.clanType,
    accountType: application?.accountType,
    accountLocation: application?.accountLocation?.replaceAll(',', ''),
    highestEducation: application?.type,
    age: application?.age,
    maritalStatus: application?.maritalStatus,
    birthday: application?.birthday,
    entryDate: person.joinedOn,
    workDate: person.joinedOn || undefined,
    certificationDetailVOList: application && [
      {
        type: application.certificateType,
        number: application.certificateNumber,
        uploadDate: application.sentOn,
        url: pictures(application.attachmentUrlList),
      },
    ],
    educationDetailVOList: application && [
      {
        type: application.type,
        isGraduate: application.isGraduate,
        school: application.school,
        major: application.major,
        graduateDate: application.graduateDate,
        attachmentUrl: pictures(application.eduAttachmentUrlList),
      },
    ],
  };
}
