/*
 * Serves the address book from the organisation of the city a call is set to. One group of routes
 * walks or searches its tree level by level, another lists people flat and by page, and a third
 * shows the two departments of the station with their channels. The tree comes anew from
 * organizationOf on each call, and nothing is kept here between calls. People who stand directly
 * under the city are left out of the levels and have their own route.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  Contact,
  ContactGroup,
  ContactNode,
  Station,
  StationChannel,
  StationMember,
} from '@/services/contactsService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { fileAt } from '../fileAddress';
import { organizationOf, peopleIn, type Unit, unitsIn, workplaceOf } from '../world/organization';
import type { Account } from '../world/people';
import { regionOf } from '../world/regions';
import { roleOf } from '../world/roles';
import { stores } from '../world/stores';
import type { World } from '../world/world';

interface Level {
  parentId?: string | null;
  name?: string | null;
}

type Listed = Paged & { name?: string };

/**
 * A unit's type in the reply is its place in this list: city 0, district 1, store 2, group 3,
 * department 4. Reordering it changes what the app receives.
 */
const kinds: Unit['kind'][] = ['city', 'district', 'store', 'group', 'department'];
const CHANNELS = '渠道部';
const stationDepartments = ['新房事业部', CHANNELS];
/**
 * The order counts: a channelType is the place here plus one, so 分销渠道 is 1 and 线上渠道 is 2, leaving
 * 0 free to mean no choice.
 */
const channels = ['分销渠道', '线上渠道'];

const contactOf = ({ id, publicId, name, userCode, photoId }: Account): Contact => ({
  userId: id,
  publicId,
  name,
  userCode,
  onePhotoId: photoId,
});

const personNode = (person: Account): ContactNode => {
  // A node is known by id where a contact has userId, so the field is renamed and not sent twice.
  const { userId: id, ...contact } = contactOf(person);
  return { ...contact, id, level: 1 };
};

const groupNode = (unit: Unit): ContactGroup => ({
  id: unit.id,
  name: unit.name,
  count: peopleIn(unit).length,
  level: 0,
  type: kinds.indexOf(unit.kind),
});

/** A city with a single store has no levels to walk: there everybody stands in one list. */
const hasLevels = (city: string) => stores.filter(({ region }) => region === city).length > 1;

/** What a search finds below a unit. Every store has a first group, so one is named with its store there. */
const groupsFound = (parent: Unit, text: string): ContactGroup[] =>
  unitsIn(parent).flatMap((above) =>
    above.units.flatMap((unit) => {
      // Below the city, 二组 of 湖东店 becomes 湖东店二组; searched from that store itself, it stays 二组.
      const name = unit.kind === 'group' && above !== parent ? above.name + unit.name : unit.name;
      // The joined name counts only while the text is not in the upper unit's name already. So
      // 湖东店二 finds the group, but 湖东店 finds the store without adding its groups.
      const isMeant = unit.name.includes(text) || (name.includes(text) && !above.name.includes(text));
      return isMeant ? { ...groupNode(unit), name } : [];
    }),
  );

/** Of those at the top who belong to no group, a list of their own tells. */
function levelOf({ world, region, body: { parentId, name } }: Pick<Call<Level>, 'world' | 'region' | 'body'>) {
  if (!hasLevels(region)) return [];
  const city = organizationOf(world, region);
  // A null or empty parentId means the city itself. Another id must be found among this city's
  // units, or the call is refused.
  const parent = parentId ? (unitsIn(city).find(({ id }) => id === parentId) ?? fail('该组织不存在')) : city;
  const text = String(name ?? '').trim();
  // Without a text this gives the direct children of the parent; with one, what lies at any depth
  // below it. The people in the next line follow the same rule.
  const groups = text ? groupsFound(parent, text) : parent.units.map(groupNode);
  const people = text ? peopleIn(parent).filter((person) => person.name.includes(text)) : parent.people;
  return [...groups, ...people.filter((person) => !city.people.includes(person)).map(personNode)];
}

const named = (people: Account[], name: unknown) => {
  const text = String(name ?? '').trim();
  return text ? people.filter((person) => person.name.includes(text)) : people;
};

/**
 * These departments are found by id, and the ids are their Chinese names; CHANNELS is compared
 * with the id in the same way.
 */
const stationOf = (world: World, region: string) =>
  organizationOf(world, region).units.filter(({ id }) => stationDepartments.includes(id));

const channelsOf = ({ people }: Unit): StationChannel[] =>
  channels.map((channelName, index) => ({
    channelName,
    channelPeopleNum: people.filter(({ channelType }) => channelType === index + 1).length,
    channelType: index + 1,
  }));

/**
 * Roles come from posts in the asked city alone, so someone with posts in two cities shows those
 * of one.
 */
const memberOf = (person: Account, call: Call<never>): StationMember => ({
  userId: person.id,
  userName: person.name,
  userCode: person.userCode,
  onePhotoUrl: fileAt(call, person.photoId),
  photoUrl: fileAt(call, person.uprightPhotoId),
  roleInfoList: person.posts
    .filter(({ region }) => region === call.region)
    .map(({ roleNum }) => ({ roleCode: roleNum, roleName: roleOf(roleNum).name })),
  cellPhone: person.phone,
  cityName: regionOf(call.region).cityName,
  storeName: workplaceOf(person, call.region),
});

/** Colleagues by their place in the organisation and by name, and the teams that sell new homes. */
export const addressBookArea: Area = ({ post, world }) => {
  // Three paths share one answer, so a change to levelOf reaches them together.
  post<Level>(DEFAULT_API.GET_CONTACTS_PAGELIST, (call): ContactNode[] => levelOf(call));
  post<Level>(DEFAULT_API.GET_CONTACTS_LIST, (call): ContactNode[] => levelOf(call));
  post<Level>(DEFAULT_API.GET_DEPARTMENT_OR_USER_LIST, (call): ContactNode[] => levelOf(call));

  // The names are filtered before the page is cut, so the totals count the matches and not the
  // whole city.
  const everybody = ({ region, body }: Pick<Call<Listed>, 'region' | 'body'>) =>
    pageOf(named(peopleIn(organizationOf(world, region)), body.name), body, contactOf);
  post<Listed>(DEFAULT_API.POST_CONTACTS_USERS, (call) => everybody(call));
  post<Listed>(DEFAULT_API.POST_PERSONBYNAME, (call) => everybody(call));
  post<Listed>(DEFAULT_API.POST_CONTACTS_NOTGROUPED_USERS, ({ region, body }) =>
    pageOf(named(organizationOf(world, region).people, body.name), body, contactOf),
  );

  post(DEFAULT_API.GET_CONTACT_FUNCTION_LIST, ({ region }): Station => {
    const departments = stationOf(world, region).map((unit) => ({
      deptId: unit.id,
      deptName: unit.name,
      deptPeopleNum: unit.people.length,
      channel: unit.id === CHANNELS ? channelsOf(unit) : undefined,
    }));
    return {
      totalNum: departments.reduce((sum, { deptPeopleNum }) => sum + deptPeopleNum, 0),
      organizationList: departments,
    };
  });
  post<Paged & { deptId: string; channelType: number | null }>(DEFAULT_API.GET_CONTACT_FUNCTION_USERS, (call) => {
    const { deptId, channelType, ...paged } = call.body;
    // An id outside the station's departments gives an empty page, not a refusal.
    const people = stationOf(world, call.region).find(({ id }) => id === deptId)?.people ?? [];
    // A channelType of null or 0 keeps the whole department.
    const members = people.filter((person) => !channelType || person.channelType === channelType);
    return pageOf(members, paged, (person) => memberOf(person, call as Call<never>));
  });
};
