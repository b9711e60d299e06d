/*
 * Asks the handlers directly, without a server, who may do what with houses, keys, contracts and
 * papers. `answer` takes a path and a question that names the user, sometimes his post, and either
 * returns the reply or throws the refusal. One world is shared and changed on the way: `free` has
 * no maintainer until a test gives it one, so the tests before that depend on their order.
 * Protection and posts that a test changes are set back at its end, and the large table near the
 * end uses up a house for every case.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import type { MaintainerContact } from '@/services/houseRecords';
import type { HouseBaseDetail } from '@/services/houseUpkeepService';
import { answersOf, photoIn } from './answersOf';
import { Refusal } from './area';
import { communityArea } from './areas/community';
import { contractArea } from './areas/contract';
import { customerArea } from './areas/customer';
import { dataBankArea } from './areas/dataBank';
import { houseArea } from './areas/house';
import { houseAuditArea } from './areas/houseAudit';
import { houseCareArea } from './areas/houseCare';
import { houseDetailArea } from './areas/houseDetail';
import { houseEntryArea } from './areas/houseEntry';
import { houseInformationArea } from './areas/houseInformation';
import { housePapersArea } from './areas/housePapers';
import { keysArea } from './areas/keys';
import { rentalDraftingArea } from './areas/rentalDrafting';
import { rentalSigningArea } from './areas/rentalSigning';
import { shortVideoArea } from './areas/shortVideo';
import { surveyArea } from './areas/survey';
import { tipOffsArea } from './areas/tipOffs';
import { writtenEntrustArea } from './areas/writtenEntrust';
import { type Approval, canDecide } from './world/approvals';
import { handInSplit, splitReviews } from './world/contractReviews';
import { isListed, mayReadContract, takeStep } from './world/contracts';
import { dropIntoBank } from './world/dataBank';
import { applicationsOf } from './world/homeApplications';
import { tipOffs } from './world/houseApprovals';
import { type HousePaper, paperState } from './world/housePapers';
import { HOUSE_STATUS, HOUSE_TAG, type House } from './world/houses';
import { paperReports } from './world/paperReports';
import { type Account, takePost } from './world/people';
import { isConcerned } from './world/surveyRights';
import { World } from './world/world';

const world = new World();
const house = [houseAuditArea, houseCareArea, houseDetailArea, houseInformationArea, housePapersArea, tipOffsArea];
const answer = answersOf(
  world,
  ...house,
  communityArea,
  contractArea,
  customerArea,
  houseArea,
  houseEntryArea,
  dataBankArea,
  keysArea,
  rentalDraftingArea,
  rentalSigningArea,
  shortVideoArea,
  surveyArea,
  writtenEntrustArea,
);
/**
 * The cast hides a name that the world does not know; it would show later as an undefined user.
 */
const person = (name: string) => world.account(name) as Account;
/**
 * The first has posts in two cities, `sz` and `wx`, which several tests below rely on.
 */
const [agent, manager, regional] = ['luyuan', 'zhoumin', 'fumingyuan'].map(person);

/**
 * Chosen once, while the file loads: a house that is sold or banked later stays in this list, but
 * shows its new state, as the objects are those of the world.
 */
const offered = world.housesOf('trade', 'sz').filter(({ status }) => status === HOUSE_STATUS.onMarket);
/**
 * Looks at the houses as they are when it is called, so an earlier test can change which one is
 * found.
 */
const found = (fits: (one: House) => unknown) => offered.find(fits) as House;
/**
 * Nobody maintains it until the test in which an agent takes it over; the tables before that need
 * it untaken.
 */
const free = found(({ roles, isProtected }) => !roles.maintainer && !isProtected);
const { id: communityId } = free.community;
const [key] = world.keys.ofKind('trade');
const claimed = { ids: ['trade'], body: { houseId: free.id } };

// Eight rows for five people make 40 refusals. The rows ask about a house that nobody maintains
// and is not protected, so the refusal comes from the person's post and not from somebody else's
// claim.
test.each<[string, string, object]>([
  ['reads the owner of a house without maintainer', DEFAULT_API.HOUSE_BASE_DETAIL, { ids: ['trade', free.id] }],
  ['becomes its maintainer', DEFAULT_API.POST_PREOWNED_APPLYAUTH, claimed],
  ['keeps its information', DEFAULT_API.HOUSE_MAINTAIN_SAVE, claimed],
  ['claims a house of the data bank', DEFAULT_API.DATAPLATE_DDETAIL_KNOW, claimed],
  [
    'files a paper of it',
    DEFAULT_API.DEED_TAX,
    { ids: ['trade'], body: { ...claimed.body, uploadImageIds: photoIn(world) } },
  ],
  ['claims a community', BFF_API.GET_COMMUNITY_SAVE, { query: { id: communityId } }],
  ['takes a key', BFF_API.POST_KEY_BORROW, { body: { keyIdList: [key.id] } }],
  ['lists keys', BFF_API.POST_KEY_TRADE_LIST, { body: { storeId: key.storeId, keyStatus: 2 } }],
])('nobody of the office %s', (_what, path, question) => {
  for (const name of ['wanli', 'bailuming', 'yezhiqiu', 'fumingyuan', 'xionghui']) {
    // The areas word their refusals differently, so any of three texts will do; an error with
    // another text fails the test.
    expect(() => answer(path, { user: person(name), ...question })).toThrow(/暂无权限|仅维护人可操作|不可上传/);
  }
});

test.each<[string, string, object]>([
  [
    'publishes a film',
    DEFAULT_API.POST_USER_VIDEO_PUBLISH,
    { body: { title: '湖边', location: '湖', sendC: true, outVideoId: '1' } },
  ],
  ['keeps a draft of one', DEFAULT_API.POST_USER_VIDEO_DRAFT_SAVE, { body: {} }],
  ['binds an account for films', DEFAULT_API.DOUYIN_AUTH, { query: { code: '' } }],
  ['sends a sale to be signed', DEFAULT_API.POST_PREOWENED_ONLINE_SIGN_SEND, { body: {} }],
  ['sends a lease to be signed', BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, { body: {} }],
])('nobody without its tab or icon %s', (_what, path, question) => {
  // A copy of his own post with its rights emptied; the post in the world keeps them. The bodies
  // are mostly empty because the right is checked first: a complaint about missing content would
  // fail the test.
  const post = { ...agent.posts[0], authenticate: {} };
  expect(() => answer(path, { user: agent, post, ...question })).toThrow('暂无权限');
});

/**
 * Lies in `sz` like `free`, so that the last row of the table, too, asks from the wrong city.
 */
const toLet = world.housesOf('rent', 'sz').find(({ isProtected }) => !isProtected)!;

test.each<[string, string, object]>([
  ['takes over a house', DEFAULT_API.POST_IS_APPLYAUTH, claimed],
  ['calls its owner', DEFAULT_API.HOUSE_CONTACT_ALLOWED, { ids: [free.id] }],
  ['reads its information', DEFAULT_API.HOUSE_BASE_DETAIL, { ids: ['trade', free.id] }],
  ['sends its owner an agreement', DEFAULT_API.WRITTEN_ENTRUST_ONLINE, { body: { houseId: free.id, houseType: 1 } }],
  ['lets one', BFF_API.GET_RENT_SIGNED_CONTRACT_VERIFY_SUBJECT, { query: { houseCode: toLet.code } }],
])('whoever works in two cities learns that he has to change before he %s', (_what, path, question) => {
  // Given with the question alone and not taken through `takePost`, so he still stands in his
  // usual post for the tests that follow.
  const post = agent.posts.find(({ region }) => region === 'wx');
  expect(() => answer(path, { user: agent, post, ...question })).toThrow('该房源不在当前城市');
});

test('an agent takes over a house without maintainer', () => {
  const read = () => answer<HouseBaseDetail>(DEFAULT_API.HOUSE_BASE_DETAIL, { user: agent, ids: ['trade', free.id] });
  // While nobody maintains the house, the agent may read its owner's number.
  expect(read().phoneNumber).toBe(free.ownerPhone);
  answer(DEFAULT_API.POST_PREOWNED_APPLYAUTH, { user: agent, ...claimed });
  // Without protection the application takes effect at once, and the house moves to the store of
  // his post as well.
  expect(free).toMatchObject({ roles: { maintainer: agent.id }, storeId: agent.posts[0].storeId });
  expect(() => answer(DEFAULT_API.POST_IS_APPLYAUTH, { user: agent, ...claimed })).toThrow('您已是该房源维护人');
});

test('a protected house without maintainer is taken at once by whoever found it, and asked for by others', () => {
  // Discovered by somebody else, so that the agent is one of the others here.
  const house = found(({ roles }) => !roles.maintainer && roles.discoverer !== agent.id);
  house.isProtected = true;
  const finder = world.accountById(house.roles.discoverer!)!;
  const ask = (path: string, user: Account, body = {}) =>
    answer(path, { user, ids: ['trade'], body: { houseId: house.id, ...body } });
  // The path answers whether the house can be taken at once: not by the agent, but by its finder.
  expect([agent, finder].map((user) => ask(DEFAULT_API.POST_IS_APPLYAUTH, user))).toEqual([false, true]);
  expect(() => ask(DEFAULT_API.HOUSE_MAINTAIN_SAVE, agent)).toThrow('暂无权限');
  ask(DEFAULT_API.POST_PREOWNED_APPLYAUTH, agent, { applyReason: '老客户' });
  // The agent's application just waits, so the place is still free when the finder asks and gets
  // it without a decision.
  expect(house.roles.maintainer).toBeUndefined();
  ask(DEFAULT_API.POST_PREOWNED_APPLYAUTH, finder);
  expect(house.roles.maintainer).toBe(finder.id);
  // Set back because later searches look for unprotected houses; the finder remains its
  // maintainer.
  house.isProtected = false;
});

test('where a protected house stands is not to be found out by asking for its door', () => {
  // Needs a maintainer from another store, since the one who looks after it may search by its
  // place, as is checked below.
  const house = found((one) => Boolean(one.roles.maintainer) && one.storeId !== agent.posts[0].storeId);
  house.isProtected = true;
  const { building, unitId, floor, doorId, community, code } = house;
  // Asks for the whole community with a size of 1000, so that the house is not missing merely
  // because it is on a later page.
  const isFound = (query: object, user = agent) => {
    const body = { estateId: community.id, size: 1000, ...query };
    const { data } = answer<{ data: { id: string }[] }>(DEFAULT_API.PREOWNED_LIST, { user, body });
    return data.some(({ id }) => id === house.id);
  };
  const questions = [{ blockId: building.id }, { cellId: unitId }, { floor }, { floorStart: floor }, { doorId }];
  // Without a place the house is listed; with its block, unit, floor, lowest floor or door it is
  // not. Were it listed there, trying one door after another would give its place away.
  expect([{}, ...questions].map((query) => isFound(query))).toEqual([true, ...questions.map(() => false)]);
  expect(questions.every((query) => isFound(query, world.accountById(house.roles.maintainer!)))).toBe(true);

  const enter = (user: Account) =>
    answer(DEFAULT_API.HOUSE_LOCATION_VALID, {
      user,
      ids: ['trade'],
      body: { estateId: community.id, locationId: doorId },
    });
  // Entering a second house at the same door has to be refused, and this refusal admits that one
  // exists. Somebody who may not enter houses is therefore turned away earlier, without that hint.
  expect(() => enter(agent)).toThrow('该房源已存在，且已申请保护');
  expect(() => enter(person('yezhiqiu'))).toThrow('暂无权限');
  // A copy under an id of its own, which stands at the same door as the protected house. It is
  // shallow, so both share one `roles` object.
  const banked = { ...house, id: 'banked', bank: { status: 1 as const, droppedAt: 0 } };
  world.houses.set(banked.id, banked);
  const claimIt = () => answer(DEFAULT_API.DATAPLATE_DDETAIL_KNOW, { user: agent, body: { houseId: banked.id } });
  expect(claimIt).toThrow('且已申请保护');
  // Passes because the message of the refusal leaves out the code of the protected house.
  expect(claimIt).not.toThrow(code);
  world.houses.delete(banked.id);
  house.isProtected = false;
});

test("what somebody wants of another store's house is decided by the regional manager", () => {
  const decidersOf = (about: House) => {
    const ask = (path: string, body: object) =>
      answer(path, { user: agent, ids: ['trade'], body: { houseId: about.id, ...body } });
    // Three wishes about one house: a tip-off, an application to maintain it and a report on its
    // certificate. The certificate has to have passed and to be held by somebody else, hence
    // `isCertified`.
    ask(DEFAULT_API.HOUSE_TIP_OFF, { caseTypeList: [2], caseText: '已自住', uploadFileList: [] });
    ask(DEFAULT_API.POST_PREOWNED_APPLYAUTH, { applyReason: '老客户' });
    const certificateType = CERTIFICATE_KIND.certificate;
    ask(DEFAULT_API.HOUSE_CERTIFICATE_REPORT, { certificateType, houseType: 0, attachment: '', reportReason: '有误' });
    // The first of a kind is taken to be the one just handed in.
    const tasks = [tipOffs, paperReports].map((kind) => world.approvals.ofKind<unknown>(kind as never)[0]);
    const [application] = world.maintainApplications.seenBy(takePost(agent));
    // One row per person, in the order tip-off, report, application.
    return [manager, regional].map((user) => [
      ...tasks.map((task) => canDecide(task, takePost(user))),
      world.maintainApplications.seenBy(takePost(user)).includes(application),
    ]);
  };
  const isCertified = (one: House) => {
    const paper = world.housePapers.of(one, 'certificate') as HousePaper | undefined;
    const isOthers = one.roles.maintainer && one.roles.maintainer !== agent.id && paper?.holder !== agent;
    return isOthers && paper && paperState(paper) === 'passed';
  };
  const near = found((one) => one.storeId === agent.posts[0].storeId && isCertified(one));
  const far = found((one) => one.storeId !== agent.posts[0].storeId && isCertified(one));
  // For a house of the agent's own store the manager decides all three and the regional manager
  // none; for one of another store it is the other way round.
  expect(decidersOf(near)).toEqual([Array(3).fill(true), Array(3).fill(false)]);
  expect(decidersOf(far)).toEqual([Array(3).fill(false), Array(3).fill(true)]);
  const icons = applicationsOf(world, takePost(regional)).map(({ appName }) => appName);
  expect(icons).toEqual(expect.arrayContaining(['房源举报审核', '维护盘审核', '证件举报审批']));
});

test('a regional manager decides about his own city alone, the offices of both about both', () => {
  // The first of the staff in each city whose first post has the role `CAD`.
  const managers = ['sz', 'wx'].map(
    (region) => world.staff.find((one) => one.posts[0].role === 'CAD' && one.posts[0].region === region)!,
  );
  // Gives two sorted lists of cities without repeats: those of the splits he can decide, and those
  // of the surveys that concern him. Seeing `sz` alone proves something just because both lists
  // also have a case in `wx`, which is made below.
  const mayActIn = (user: Account) => {
    const about = ({ community }: House) => community.area.region;
    const splits = world.approvals.ofKind(splitReviews).filter((task) => canDecide(task as Approval, takePost(user)));
    const orders = world.surveys.all.filter((order) => isConcerned(order, takePost(user)));
    return [
      splits.map(({ about: { contract } }) => about(contract.house)),
      orders.map(({ house: one }) => about(one)),
    ].map((cities) => [...new Set(cities)].sort());
  };
  const wuxi = world.contracts.find((one) => one.kind === 'sale' && one.house.community.area.region === 'wx')!;
  takeStep(world, wuxi, 'filed');
  // An earlier split is cleared, so that a new one can be handed in and waits for a decision.
  wuxi.split = undefined;
  handInSplit(world, wuxi);
  const [shot] = world.surveys.all;
  // A copy of an existing survey with its house exchanged for the one in `wx`, since the city is
  // read from the house.
  world.surveys.add({ ...shot, booker: takePost(shot.booker), house: wuxi.house }, { status: shot.status });
  expect(managers.map(mayActIn)).toEqual([
    [['sz'], ['sz']],
    [['wx'], ['wx']],
  ]);
  // Looks at the second list alone, that of the surveys.
  expect(mayActIn(person('kangjing'))[1]).toEqual(['sz', 'wx']);
});

test('while somebody works in another post, his records stay with the store for which he has taken them on', () => {
  // A customer, a contract, a house and a record, all of the same agent, are followed while he
  // changes posts.
  const customer = world.customers.find(({ maintainerId }) => maintainerId === agent.id)!;
  const contract = world.contracts.find((one) => one.agent === agent && isListed(one))!;
  const own = found(({ roles, isProtected }) => roles.maintainer === agent.id && !isProtected);
  // Read from the store of his first post, where the record must still be found after he has
  // moved.
  const record = world.recordedHouses.ofStore(agent.posts[0].storeId).find(({ recorder }) => recorder === agent);
  const [colleague, stranger] = ['xujianing', 'tangwei'].map(person);
  // Three answers for one person: whether the owner's contact comes without a dialog, whether the
  // customer opens, and whether the record is in the list of his store.
  const isOpenTo = (user: Account) => [
    !answer<MaintainerContact>(DEFAULT_API.HOUSE_CONTACT_ALLOWED, { user, ids: [own.id] }).showDialog,
    isAllowed(() => answer(DEFAULT_API.CUSTOMER_DETAIL, { user, ids: [customer.id] })),
    world.recordedHouses.ofStore(user.posts[0].storeId).includes(record!),
  ];
  const [first] = agent.posts;
  for (const post of agent.posts) {
    // Changes the account itself, unlike a post given with a question, which is why the first post
    // is taken again after the loop.
    takePost(agent, post);
    expect([isOpenTo(colleague), isOpenTo(stranger)]).toEqual([Array(3).fill(true), Array(3).fill(false)]);
    expect([manager, stranger].map((user) => mayReadContract(contract, takePost(user)))).toEqual([true, false]);
  }
  takePost(agent, first);
});

/**
 * Filled while the file loads, before a test hands anything in. A task that is about something
 * without a house adds undefined, which matches no house.
 */
const askedAbout = new Set(world.approvals.all.map(({ about }) => (about as { house?: House }).house));
/** Looked after by an agent, and without a past: each case below takes one of its own. */
const ordinary = offered.filter((one) => {
  const { roles, isProtected, tags } = one;
  // A house without maintainer falls back to an empty list of posts and is left out by the length
  // below. One post alone is asked for because a second could put the maintainer into another
  // city.
  const { posts = [] } = world.accountById(roles.maintainer ?? '') ?? {};
  return (
    !askedAbout.has(one) &&
    !isProtected &&
    !roles.key &&
    !tags.includes(HOUSE_TAG.parking) &&
    posts.length === 1 &&
    posts[0].role === 'A'
  );
});

/** Where a house can be when somebody wants something of it. */
const places = {
  // Stays as it is: the houses are on the market to begin with, and the other three move them on
  // from there.
  offered: () => {},
  signing: (house: House) => Object.assign(house, { status: HOUSE_STATUS.signing }),
  sold: (house: House) => Object.assign(house, { status: HOUSE_STATUS.dealt }),
  banked: (house: House) => dropIntoBank(world, house, 3),
};
/**
 * The places of a house before its sale is closed, for rows that allow both.
 */
const untilSold = ['offered', 'signing'];

const form = { name: '王先生', phoneNumber: '13912345678', rooms: 2, parlor: 1, bathroom: 1, kitchen: 1 };

// The two lists name the places where the step succeeds: first for the maintainer, then for an
// agent in `sz` while nobody maintains the house. `changes its facts` works for the maintainer
// until the sale, for the other just while the house is on offer. From `wx` nothing may succeed,
// so that has no column.
test.each<[string, string, string[], string[], (house: House) => object]>([
  ['takes it off the market', DEFAULT_API.HOUSE_STATUS, ['offered'], [], () => ({ type: 1 })],
  ['calls it invalid', DEFAULT_API.HOUSE_STATUS_INVALID, ['offered'], [], () => ({})],
  ['changes its price', DEFAULT_API.HOUSE_PRICE, ['offered'], [], ({ price }) => ({ price: price + 1 })],
  ['sells it jointly', DEFAULT_API.HOUSE_UNION, untilSold, [], ({ id }) => ({ id, isUnion: 1 })],
  ['names its code', DEFAULT_API.HOUSE_CODE, untilSold, [], () => ({ sufangCode: '1', addressLink: 'x' })],
  ['asks for tags', DEFAULT_API.HOUSE_LABEL_SAVE, untilSold, [], () => ({ type: 0, tagIds: ['6'] })],
  [
    'changes its facts',
    DEFAULT_API.HOUSE_BASE_SAVE,
    untilSold,
    ['offered'],
    ({ id, area, price }) => ({ ...form, hid: id, area, salePrice: price, orientations: [0] }),
  ],
  ['keeps its information', DEFAULT_API.HOUSE_MAINTAIN_SAVE, untilSold, ['offered'], () => ({ inspectType: 0 })],
  ['becomes its maintainer', DEFAULT_API.POST_PREOWNED_APPLYAUTH, [], ['offered'], () => ({ applyReason: '熟悉' })],
  ['files a paper', DEFAULT_API.DEED_TAX, untilSold, untilSold, () => ({ uploadImageIds: photoIn(world) })],
  ['sends the agreement again', DEFAULT_API.WRITTEN_ENTRUST_ONLINE_AGAIN, untilSold, untilSold, () => ({})],
  ['takes its key', BFF_API.POST_KEY_BORROW, untilSold, untilSold, ({ id }) => ({ keyIdList: [`key-${id}`] })],
  ['claims it', DEFAULT_API.DATAPLATE_DDETAIL_KNOW, ['banked'], ['banked'], () => ({})],
])(
  'who looks after a house, or finds nobody who does, %s where it allows that, and never from another city',
  (...row) => {
    const [, path, toMaintainer, toAll, bodyOf] = row;
    // Without a region the maintainer asks; with one it is `agent`, from his post there, and the
    // house loses its maintainer first. The result lists the places where he got through.
    const openTo = (region?: string) =>
      Object.entries(places).flatMap(([place, bring]) => {
        // Taken out for good, as the step may change it. Thirteen rows with three askers and four
        // places need 156 houses; with fewer, `house` would be undefined.
        const house = ordinary.pop()!;
        const { id, roles } = house;
        // Has to be read before the next line clears the maintainer.
        const user = region ? agent : world.accountById(roles.maintainer!)!;
        if (region) roles.maintainer = undefined;
        // The key and an unsigned agreement are laid down in every case, so that the rows about
        // them find something to act on and differ from the others in nothing else.
        roles.key = user.id;
        const record = { houseId: id, houseType: 1, delegateSignPhone: id };
        world.housePapers.keep(house, 'entrust', user, { online: { record, isSigned: false } });
        const body = { houseId: id, houseType: 1, ...bodyOf(house) };
        // Moved after the body is built, so that the body describes the house as it was on offer.
        bring(house);
        // Without a region no post matches, and the maintainer asks from the one he has.
        const post = user.posts.find((one) => one.region === region);
        return isDone(() => answer(path, { user, post, ids: ['trade'], body })) ? [place] : [];
      });
    expect([openTo(), openTo('sz'), openTo('wx')]).toEqual([toMaintainer, toAll, []]);
  },
);

/**
 * A step counts as not done if it is refused or if its reply carries an `errorMsg`; no reply at
 * all counts as done.
 */
function isDone(ask: () => unknown) {
  try {
    const reply = ask() as { errorMsg?: string } | undefined;
    return !reply?.errorMsg;
  } catch (error) {
    if (error instanceof Refusal) return false;
    // Other errors go on, or a handler that breaks would look like one that refuses, and the empty
    // lists in the table would pass for the wrong reason.
    throw error;
  }
}

/**
 * Coarser than `isDone`: whatever is thrown counts as a no, and so does an empty reply.
 */
function isAllowed(ask: () => unknown) {
  try {
    return Boolean(ask());
  } catch {
    return false;
  }
}
