/*
 * Answers who works for a house, which houses resemble it, how it scores beside them and how its
 * score has moved. The people come from the role ids on the house, each turned into an account and
 * then into a card for the region of the house. Similar houses feed two answers: rows for the
 * list, and averages to set the house's own score against. dealRoleName is also offered to other
 * modules, so that a deal uses the same role names as the house.
 */
import { DEFAULT_API } from '@/core/api';
import { houseScoreBadge, scoreGroups } from '@/core/houseScore';
import type { HouseRoleData, RoleKind, RolePerson, SimilarHouse } from '@/services/houseRecords';
import type { HouseScore } from '@/services/houseUpkeepService';
import { type Area, type Call, fail } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import type { CommissionPart } from '../world/commission';
import { shownFilms } from '../world/houseFilms';
import { houseRoles } from '../world/houseFilters';
import { maySeeProtected } from '../world/houseRights';
import { scoreGroupsOf, scoreHistory, scoreOf } from '../world/houseScore';
import { HOUSE_TAG, type House, type HouseRole } from '../world/houses';
import { postKnownIn, workplaceOf } from '../world/organization';
import { type Account, employmentCodes } from '../world/people';
import { similarHouses } from '../world/similarHouses';
import { storeOf } from '../world/stores';
import { houseNamed } from './houseRecord';
import { floorLevel } from './houseRows';

/**
 * The keys are the names in the answer, the values the roles on the house: keyOwner is read from
 * house.roles.key. A role left out here never shows up among the people.
 */
const kinds: Record<RoleKind, HouseRole> = {
  discover: 'discoverer',
  maintainer: 'maintainer',
  keyOwner: 'key',
  delegater: 'entrust',
  vipDelegater: 'vip',
  survey: 'survey',
  keepCertUser: 'certificate',
  videoUser: 'video',
};

/** No list of houses can be asked for these. */
const otherNames: Partial<Record<HouseRole, string>> = { certificate: '拿证人', video: '视频人' };

/**
 * The names are looked up per kind of house first, and the fallback covers roles that those lists
 * do not hold. A role found in neither gives undefined.
 */
const houseRoleName = (role: HouseRole, { kind }: House) =>
  houseRoles[kind].find((each) => each.role === role)?.roleName ?? otherNames[role];

/** What somebody was in the deal that earns him a part of its commission. */
export function dealRoleName(role: CommissionPart['role'], house: House) {
  // Partner, sharer and agent are parts in a deal and not roles on a house, so they are settled
  // before the lookup by role.
  if (role === 'partner') return '客源推荐人';
  if (role === 'sharer') return '合作人';
  return role === 'agent' ? '成交人' : (houseRoleName(role, house) ?? '');
}

/**
 * Post and workplace are taken in the region of the house, since they depend on the region asked
 * for. A maintainer is shown under the store of the house if it has one; other people, and a
 * maintainer of a house without a store, under their own workplace.
 */
const personOf = (person: Account, role: HouseRole, house: House): RolePerson => ({
  userId: person.id,
  publicId: person.publicId,
  userName: person.name,
  isCompute: true,
  onePhotoId: person.photoId,
  roleCode: Number(postKnownIn(person, house.community.area.region).roleNum),
  roleName: houseRoleName(role, house),
  qualification: person.practiceNumber ? { userId: person.id, userName: person.name } : undefined,
  isValid: !person.isSealed,
  status: employmentCodes[person.employment],
  groupName:
    (role === 'maintainer' && storeOf(house.storeId ?? '')?.name) || workplaceOf(person, house.community.area.region),
  phone: person.phone,
});

/** Nobody but the agent he is bound to knows him. */
function partnerOf({ linkagePartner }: House, call: Call): HouseRoleData['assistDiscover'] {
  // One comparison covers two cases: without a partner the left side is undefined, which equals no
  // user's id.
  if (linkagePartner?.agentId !== call.user.id) return undefined;
  const { agentId, photoId, name } = linkagePartner;
  return { agentBId: agentId, avatar: fileAt(call, photoId), assistName: name };
}

function similarRow(house: House, call: Call): SimilarHouse {
  // The exact floor is given only to those who may see protected facts; the others have to make do
  // with the rough level in floorAttributes.
  return {
    id: house.id,
    status: house.status,
    name: house.community.name,
    houseImgUrl: fileAt(call, house.pictureIds[0]),
    houseTypeImgUrl: fileAt(call, house.floorPlanId),
    surveyType: house.tags.includes(HOUSE_TAG.vr) ? 1 : 0,
    isVideo: shownFilms(house).length > 0,
    houseTypeRooms: house.rooms,
    houseTypeParlor: house.parlors,
    area: house.area,
    formatOrientations: house.orientation,
    floorAttributes: floorLevel(house),
    locationFloor: maySeeProtected(house, call.user) ? house.floor : undefined,
    salePrice: house.price,
  };
}

/** How a house is rated, beside those like it. */
function scoreRecord(house: House, similar: House[]): HouseScore {
  const others = similar.map(scoreGroupsOf);
  const averages = scoreGroups.map(({ group, average }) => {
    // A group without a score counts as 0 and still counts in the divisor: 80, none and 70 average
    // to 50. With no similar houses the average is 0, which avoids dividing by zero.
    const sum = others.reduce((total, groups) => total + (groups[group].totalPercentScore ?? 0), 0);
    return [average, others.length ? Math.round(sum / others.length) : 0];
  });
  return { ...scoreGroupsOf(house), ...Object.fromEntries(averages), text: houseScoreBadge(scoreOf(house)) };
}

/**
 * The most days of history one call can get: a request for 400 is cut to 90, while 0, no value or
 * a text that is no number becomes 1.
 */
const LONGEST = 90;

/** Who works for a house, which houses compete with it, and how it does among them. */
export const housePeopleArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.HOUSE_PERSONS, (call): HouseRoleData => {
    const house = houseNamed(call);
    // A role that nobody fills, or whose account is not found, adds no pair, so its key is absent
    // from the answer.
    const people = Object.entries(kinds).flatMap(([kind, role]) => {
      const person = world.accountById(house.roles[role] ?? '');
      return person ? [[kind, personOf(person, role, house)]] : [];
    });
    return { ...Object.fromEntries(people), assistDiscover: partnerOf(house, call) };
  });

  get(DEFAULT_API.HOUSE_SIMILAR, (call): SimilarHouse[] =>
    similarHouses(world, houseNamed(call)).map((house) => similarRow(house, call)),
  );

  const houseRated = (id: unknown) => world.houses.get(String(id)) ?? fail('房源不存在');
  get(DEFAULT_API.HOUSE_SCORE, ({ id }) => {
    const house = houseRated(id);
    return scoreRecord(house, similarHouses(world, house));
  });
  post<{ day: number; houseId: string }>(DEFAULT_API.HOUSE_SCORE_CHART, ({ body }) =>
    scoreHistory(houseRated(body.houseId), Math.min(Number(body.day) || 1, LONGEST), world.today).map(
      ({ at, totalScore }) => ({ createTime: dateTime(at), totalScore }),
    ),
  );
};
