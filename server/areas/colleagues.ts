/*
 * Serves the organisation level by level, the members and address lists of its units, and the
 * practice qualification of a person. List requests take the organisation of the call's region,
 * pick a unit or level by the id in the body, and let `pageOf` cut the page and build the rows. A
 * practice number is stored by one route and shown by another, which reads the licence's current
 * status.
 */
import { DEFAULT_API } from '@/core/api';
import type { AddressBookUnit, OrgMember } from '@/services/personalCenterService';
import type { QualificationRecord } from '@/services/qualificationService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { organizationOf, postKnownIn, roleIn, type Unit, unitsIn } from '../world/organization';
import { type Account, employmentCodes } from '../world/people';
import { licenceOf, submitLicence } from '../world/qualifications';
import { unitWithLeader } from '../world/unitLeaders';
import { levelBelow, membersOf } from './organizationLevels';

const LONGEST = 20;
/**
 * The status at which a certificate is shown; the tests see 1 before matching and 2 after a failed
 * match.
 */
const MATCHED = 3;

/**
 * The reply grows with the status: without one it has no person's id, with an unmatched number it
 * has the id, and with a matched one the certificate picture too.
 */
function qualificationOf(person: Account, call: Pick<Call, 'world' | 'origin'>): QualificationRecord {
  const licence = licenceOf(call.world, person);
  const record = { ...licence, qualificationUrl: `${call.origin}/h5/practiceArchive` };
  if (!licence.status) return record;
  if (licence.status !== MATCHED) return { ...record, id: person.id };
  return {
    ...record,
    id: person.id,
    certification: fileAt(call, `licence-${Number(person.userCode)}`),
    qualificationSizeVo: { width: 1280, height: 960 },
  };
}

/**
 * Takes the call first, so that the result can serve `pageOf` as its row builder. Roles are those
 * for the call's region, not of the post held at present.
 */
const memberOf =
  (call: Pick<Call, 'world' | 'origin' | 'region'>) =>
  (person: Account): OrgMember => ({
    id: person.id,
    publicId: person.publicId,
    userName: person.name,
    phone: person.phone,
    onePhotoId: person.photoId,
    photoId: person.uprightPhotoId,
    onePhotoUrl: fileAt(call, person.photoId),
    photoUrl: fileAt(call, person.uprightPhotoId),
    qualificationVo: { certification: licenceOf(call.world, person).status === MATCHED },
    roleName: postKnownIn(person, call.region).roleName,
    structureRole: roleIn(person, call.region)?.name,
    status: employmentCodes[person.employment],
  });

/** The organisation, the pages of its people, and the roster of their stores. */
export const colleaguesArea: Area = ({ get, post, world }) => {
  // POST tells the caller of himself, GET of the person whose id the call names.
  post(DEFAULT_API.QUALIFICATION_DETAIL, (call): QualificationRecord => qualificationOf(call.user, call));
  get(
    DEFAULT_API.QUALIFICATION_DETAIL,
    (call): QualificationRecord => qualificationOf(world.accountById(call.id) ?? fail('该人员不存在'), call),
  );
  post<{ code: string; id?: string }>(DEFAULT_API.SUBMIT_QUALIFICATION, ({ user, body }) => {
    // Length is measured after trimming: 20 characters pass, 21 fail. `fail` must not return, or
    // the rejected number would be submitted below.
    const code = textEntered(body.code).trim();
    if (!code || code.length > LONGEST) fail('请输入正确的从业编号');
    submitLicence(world, user, code);
  });

  post<Paged & { parentId: string }>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_LEVEL, ({ region, body }) =>
    pageOf(levelBelow(organizationOf(world, region), body.parentId), body),
  );
  post<Paged & { storeId: string }>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_USERS, (call) =>
    pageOf(membersOf(organizationOf(world, call.region), call.body.storeId), call.body, memberOf(call)),
  );

  const unitsBelow = (kind: Unit['kind'], parentId: string, call: Call<Paged>) => {
    // Kind and id must both fit, so a store's id is refused where a district is asked for. A
    // parent with an empty list of units gives an empty page, not an error.
    const parent = unitsIn(organizationOf(world, call.region)).find(
      (unit) => unit.kind === kind && unit.id === parentId,
    );
    return pageOf(parent?.units ?? fail('该组织不存在'), call.body, (unit): AddressBookUnit => {
      const row = unitWithLeader(world, unit, call.region);
      return { ...row, photoUrl: fileAt(call, row.onePhotoId) };
    });
  };
  post<Paged & { regionId: string }>(DEFAULT_API.STORE_ADDRESS_LIST, (call) =>
    unitsBelow('district', call.body.regionId, call),
  );
  post<Paged & { storeId: string }>(DEFAULT_API.STORE_GROUP_ADDRESS_LIST, (call) =>
    unitsBelow('store', call.body.storeId, call),
  );
};
