/*
 * Builds two replies from the world's data without changing it: one level of the organization, or
 * the hits of a search for a person, and the record of somebody whose entry or leaving is being
 * approved. The first walks the regions' units and narrows them to ids, names and people. The
 * second joins a person's account with his application, if there is one. Both need the caller's
 * origin, because pictures go out as absolute addresses.
 */
import type { StaffRecord } from '@/services/approvalRecords';
import type { ApprovalPerson, OrganizationLevel } from '@/services/approvalService';
import type { Call } from '../area';
import { leadersOfStore, organizationOf, postKnownIn, unitsIn } from '../world/organization';
import type { Account } from '../world/people';
import { regions } from '../world/regions';
import { type StaffChange, workplaceFor } from '../world/staffChanges';
import { storeOf, stores } from '../world/stores';

/**
 * Drops the people and groups that a unit carries, so that a level doesn't bring the whole tree
 * below it.
 */
const levelOf = ({ id, name }: { id: string; name: string }) => ({ id, name });

/** Stores with their groups, and the departments of the office. */
export function organizationLevel(
  { world, origin }: Pick<Call, 'world' | 'origin'>,
  { parentId = '', name = '' }: { parentId?: string; name?: string },
): OrganizationLevel {
  const personOf = ({ id, name: called, userCode, photoId }: Account): ApprovalPerson => ({
    id,
    name: called,
    userCode,
    avatar: `${origin}/img/${photoId}`,
  });
  const text = name.trim();
  // A search looks through all staff and disregards parentId. A text of blanks is trimmed to
  // nothing and counts as no search.
  if (text) {
    const found = world.staff.filter((person) => person.name.includes(text) || person.userCode.includes(text));
    return { departmentList: [], userList: found.map(personOf) };
  }
  // parentId doesn't tell its region, so the units of all regions go into one list.
  const units = regions.flatMap(({ region }) => unitsIn(organizationOf(world, region)));
  if (!parentId) {
    // The map is keyed by id, so a department that occurs in several regions is listed once.
    const departments = new Map(units.filter(({ kind }) => kind === 'department').map((unit) => [unit.id, unit]));
    return { departmentList: [...stores, ...departments.values()].map(levelOf), userList: [] };
  }
  // An unknown parentId falls back to an empty object, and both lists come back empty instead of
  // the lookup throwing.
  const { units: groups = [], people = [] } = units.find(({ id }) => id === parentId) ?? {};
  // The leaders' group is no level to open: its people are put before the unit's own in the user
  // list.
  const leaders = groups.find(({ id }) => id === leadersOfStore(parentId));
  return {
    departmentList: groups.filter((group) => group !== leaders).map(levelOf),
    userList: [...(leaders?.people ?? []), ...people].map(personOf),
  };
}

/** What the person has told when he applied, and where he works or wants to: who comes back may choose another store. */
export function staffRecord({ person, application, isLeaving }: StaffChange, origin: string): StaffRecord {
  // Without a wanted workplace, group and store come from the person himself.
  const wanted = application?.role === 'agent' && !isLeaving ? workplaceFor(application) : undefined;
  const { groupId, groupName } = wanted ?? person;
  const store = storeOf((wanted?.post ?? postKnownIn(person)).storeId);
  const pictures = (addresses: string[] = []) => addresses.map((address) => new URL(address, origin).href).join(',');
  // The group code is the third part of the id: 'store-9-1' gives '1'. Without an application both
  // detail lists stay undefined rather than empty.
  return {
    onePhotoId: person.photoId,
    imgId: person.photoId,
    name: person.name,
    itCode: person.phone,
    storeCode: store?.code,
    storeName: store?.name,
    ogzStoreGroupCode: groupId.split('-')[2],
    ogzStoreGroupName: groupName,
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
