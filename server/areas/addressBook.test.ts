/*
 * Asks three areas about one world: the address book, the unsealing of accounts, and the
 * certification of people and companies. The tests share that world and change it as they go, by
 * unsealing accounts, handing in papers and following links, so later steps build on earlier ones.
 * Time-bound audits run on fake timers, and pages outside the platform are stood in for by
 * following the link that a route returns.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { SealedAccount } from '@/services/accountUnsealingService';
import type { CompanyCertificate, SigningAgreement } from '@/services/certificationService';
import type { Contact, ContactNode, Station, StationMember } from '@/services/contactsService';
import type { PersonRecord } from '@/services/personalCenterService';
import { answersOf, photoIn } from '../answersOf';
import { follow } from '../world/links';
import { World } from '../world/world';
import { accountUnsealingArea } from './accountUnsealing';
import { addressBookArea } from './addressBook';
import { certificationArea } from './certification';

interface Found<Row> {
  data: Row[];
  totalRecords: number;
}

const world = new World();
const answer = answersOf(world, addressBookArea, accountUnsealingArea, certificationArea);
const person = (name: string) => world.account(name)!;
const user = person('luyuan');
const levelOf = (body: object, region = 'sz') =>
  answer<ContactNode[]>(DEFAULT_API.GET_DEPARTMENT_OR_USER_LIST, { user, body, region });
const nameOf = ({ name }: ContactNode | Contact) => name;

test('the organisation is walked down to the people, and searched below a group', () => {
  const districts = levelOf({ parentId: null, name: null });
  const stores = levelOf({ parentId: districts.find(({ name }) => name === '工业园区')?.id });
  const groups = levelOf({ parentId: 'store-1' });
  expect(stores.map(nameOf)).toContain('湖东店');
  expect(groups.map(nameOf)).toEqual(['管理组', '一组', '二组']);
  // The id store-1-0 belongs to the first group, 管理组. Below it stand people, who have level 1
  // where groups have 0.
  expect(levelOf({ parentId: 'store-1-0' })).toMatchObject([{ level: 1, name: '沈国平' }, { name: '周敏' }]);

  expect(levelOf({ parentId: 'store-1', name: '陆' }).map(nameOf)).toEqual(['陆远']);
  expect(levelOf({ parentId: '', name: '湖' }).map(nameOf)).toEqual(expect.arrayContaining(['湖东店', '湖西店']));
  // Searched from its own store, the group keeps its short name.
  expect(levelOf({ parentId: 'store-1', name: '二组' }).map(nameOf)).toEqual(['二组']);
  // From the top the same group carries its store's name in front, and the joined text finds that
  // one group rather than the 二组 of other stores.
  expect(levelOf({ name: '湖东店二组' }).map(nameOf)).toEqual(['湖东店二组']);
  // A city with no more than one store answers with an empty level.
  expect(levelOf({ parentId: null }, 'wx')).toEqual([]);
});

test('newcomers without a department stand in their own list alone', () => {
  const ungrouped = answer<Found<Contact>>(DEFAULT_API.POST_CONTACTS_NOTGROUPED_USERS, { user, body: {} });
  const [newcomer] = ungrouped.data;
  expect(ungrouped.totalRecords).toBeGreaterThan(0);
  // A search from the top would reach newcomers too if the city's own people were not taken out.
  expect(levelOf({ name: newcomer.name })).toEqual([]);
});

test('the channels of the station hold all of their department', () => {
  const { totalNum, organizationList = [] } = answer<Station>(DEFAULT_API.GET_CONTACT_FUNCTION_LIST, { user });
  const channelDepartment = organizationList.find(({ channel }) => channel)!;
  const members = channelDepartment.channel!.map(({ channelType }) =>
    answer<Found<StationMember>>(DEFAULT_API.GET_CONTACT_FUNCTION_USERS, {
      user,
      body: { deptId: channelDepartment.deptId, channelType, page: 1, size: 1000 },
    }),
  );
  // The number shown beside a channel must be the number of people its list then holds.
  expect(members.map(({ totalRecords }) => totalRecords)).toEqual(
    channelDepartment.channel!.map(({ channelPeopleNum }) => channelPeopleNum),
  );
  // The two channels add up to the department, so nobody in it is missing from both or counted in
  // both.
  expect(members[0].totalRecords + members[1].totalRecords).toBe(channelDepartment.deptPeopleNum);
  expect(totalNum).toBeGreaterThan(channelDepartment.deptPeopleNum!);
});

test('who leads a store lets its people in again, and nobody else’s; who has left stays away', () => {
  const sealed = (name: string) =>
    answer<Found<SealedAccount>>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST, { user: person(name), body: {} });
  const unseal = (name: string, id: string) =>
    answer(DEFAULT_API.RELIEVE_ACCOUNT_UNSEALING, { user: person(name), ids: [id] });
  const [own] = sealed('jiangxin').data;
  // The administrator sees more sealed accounts than the store's leader, so one that is not the
  // leader's serves as the foreign one.
  const foreign = sealed('yezhiqiu').data.find(({ id }) => id !== own.id)!;
  expect(sealed('luyuan').data).toEqual([]);
  expect(() => unseal('jiangxin', foreign.id)).toThrow('暂无权限');

  // He leaves before he is unsealed: unsealing takes him off the list but must not bring him back
  // among the staff.
  world.accountById(own.id)!.employment = 'gone';
  unseal('jiangxin', own.id);
  expect(world.staff).not.toContain(world.accountById(own.id));
  expect(sealed('jiangxin').data).toEqual([]);
  const log = answer<Found<{ createBy: string }>>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST_LOG, {
    user: person('jiangxin'),
    body: { userId: own.id },
  });
  expect(log.data[0].createBy).toBe('蒋欣');
});

test('papers are compared with the account; a wrong number is refused at once, and a sixth try of a day', () => {
  // The audit takes its minute on the fake clock, so the test need not wait for it.
  jest.useFakeTimers();
  const applicant = person('panlei');
  const detail = () =>
    answer<PersonRecord | null>(DEFAULT_API.GET_PERSON_DETAIL, { user: applicant, ids: [applicant.id] });
  // The default name differs from the account's, so papers handed in with it pass the number check
  // but end at status 3 after the audit.
  const submit = (identityNum: string, userName = '潘小磊') =>
    answer(DEFAULT_API.POST_PERSON_INFO, {
      user: applicant,
      body: {
        userName,
        identityNum,
        identityFront: `http://platform/img/${photoIn(world)}`,
        identityBack: `http://platform/img/${photoIn(world)}`,
      },
    });
  expect(detail()).toBeNull();
  // This refusal does not use up a try, as five more are accepted below.
  expect(() => submit('320505199001011234')).toThrow('身份证号有误');
  for (let count = 0; count < 5; count += 1) {
    submit(applicant.certificateNumber);
    expect(detail()).toMatchObject({ status: 1, identityNum: applicant.certificateNumber });
    // A second try during the audit is refused and not counted either: the loop makes ten calls,
    // yet the limit is reached only after the five accepted ones.
    expect(() => submit(applicant.certificateNumber)).toThrow('审核中');
    jest.advanceTimersByTime(60_000);
    expect(detail()?.status).toBe(3);
  }
  expect(() => submit(applicant.certificateNumber)).toThrow('每天最多可认证5次');

  // The link is another way to be verified, and it works although the day's tries are spent.
  follow(world.links.at(answer(BFF_API.POST_PERSONVERIDIED_URL, { user: applicant }))!);
  expect(detail()).toMatchObject({ status: 2, userName: applicant.name });

  // With the status set back, papers under the account's own name end at 2 after the same minute
  // that led the other name to 3.
  applicant.realNameStatus = 0;
  submit(applicant.certificateNumber, applicant.name);
  jest.advanceTimersByTime(60_000);
  expect(detail()?.status).toBe(2);
  // The company test below runs in the same file and gets the real clock back.
  jest.useRealTimers();
});

test('a company goes from its refusal to signing online by the pages of its owner alone', () => {
  const owner = person('nijianguo');
  const ask = <Reply>(path: string, question: object = {}) => answer<Reply>(path, { user: owner, ...question });
  // One pair of certificate and signing states for each company in the owner's list.
  const stateOf = () =>
    ask<Found<CompanyCertificate>>(BFF_API.GET_COMPANYS_LIST, { body: {} }).data.map(({ certStatus, authStatus }) => [
      certStatus,
      authStatus,
    ]);
  const press = (address: string) => follow(world.links.at(address)!);
  const states = [stateOf()];
  press(ask(BFF_API.POST_COMPANY_REALNAME, { body: { companyId: 'c3' } }));
  states.push(stateOf());
  press(ask(BFF_API.GET_COMPANYS_CERT, { ids: ['c3'] }));
  states.push(stateOf());
  // The certificate alone gives no agreement; there is one once the signing has been authorised.
  expect(ask(BFF_API.GET_COMPANYS_TRANSACTION, { ids: ['c3'] })).toBeNull();
  press(ask(BFF_API.GET_COMPANYS_AUTH, { ids: ['c3'] }));
  states.push(stateOf());
  // Real name moves the first number from -1 to 1, the certificate moves it to 100, and the
  // authorisation then moves the second from 0 to 99.
  expect(states).toEqual([[[-1, 0]], [[1, 0]], [[100, 0]], [[100, 99]]]);
  const agreement = ask<SigningAgreement>(BFF_API.GET_COMPANYS_TRANSACTION, { ids: ['c3'] });
  expect(agreement.autoAuthViewpdfUrl).toMatch(/\/img\/upload-/);
  // The states above hold a single pair, so c3 is the owner's one company and c1 is somebody
  // else's.
  expect(() => ask(BFF_API.GET_COMPANYS_AUTH, { ids: ['c1'] })).toThrow('暂无权限');
});
