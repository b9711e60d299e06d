/*
 * Tests who may file, see, replace and sign the papers of a house, through the routes of two areas
 * and partly on the world directly. All tests share one world, so what one files stays there for
 * the next, and each picks a house that lacks the papers it needs to be missing. Five accounts
 * play the parts: luyuan maintains the houses, the others stand nearer to or further from him.
 * Approvals, text messages and links are read from the world to follow what a request set off.
 */
import { DEFAULT_API } from '@/core/api';
import type { HouseCertificateData, Signatory, SurveyInfoDetail, SurveyInfoTask } from '@/services/entrustRecords';
import { answersOf, photoIn } from '../answersOf';
import { serveLink } from '../linkPage';
import { waitingStep } from '../world/approvals';
import { handOver } from '../world/houseDeals';
import { type PaperKind, paperReviews } from '../world/housePapers';
import { DAY, type House } from '../world/houses';
import { type Account, takePost } from '../world/people';
import { storeOf } from '../world/stores';
import { World } from '../world/world';
import { housePapersArea } from './housePapers';
import { writtenEntrustArea } from './writtenEntrust';

const world = new World();
const [luyuan, colleague, manager, stranger, auditor] = ['luyuan', 'xujianing', 'zhoumin', 'jiangxin', 'xionghui'].map(
  (name) => world.account(name)!,
);
/**
 * One answering function serves both areas, so a test can send an agreement and then look at the
 * papers of the house.
 */
const answer = answersOf(world, writtenEntrustArea, housePapersArea);

const ask = <T>(route: string, user: Account, ids: string[], body?: object, query = {}) =>
  answer<T>(route, { user, ids, body, query });

const papersSeenBy = (user: Account, house: House) =>
  ask<HouseCertificateData>(DEFAULT_API.HOUSE_PAPERS, user, [house.kind, house.id]);

const allKinds: PaperKind[] = ['entrust', 'key', 'certificate', 'survey', 'deedTax'];

/** A house of luyuan's without papers of these kinds. */
function emptyHouse(change: Partial<House> = {}, kinds = allKinds) {
  // The house must be maintained by luyuan, with status 0 and usage 1. If none is left without
  // these papers, find gives undefined and Object.assign throws, so a test cannot go on with an
  // unfit house.
  const house = world
    .housesOf('trade')
    .filter(({ roles, status, usage }) => roles.maintainer === luyuan.id && status === 0 && usage === 1)
    .find((one) => !kinds.some((kind) => world.housePapers.of(one, kind)))!;
  // Changes the house in the world itself, not a copy. An age of 30 days puts it well past the
  // seven days in which strangers are kept from filing, unless a test sets another date.
  return Object.assign(house, { union: false, createdAt: Date.now() - 30 * DAY, ...change });
}

const [page, card] = [photoIn(world), photoIn(world)];
/**
 * One filing has two halves, the property with both pictures and the identity with the card alone.
 * The tests below also send them separately.
 */
const certificate = (house: House) => ({
  roomInputVO: { houseId: house.id, startTime: '2015-3-5', isShare: '2', uploadImageIds: `${page},${card}` },
  identityInfoInputVO: { houseId: house.id, sellerName: '王先生', uploadImageIds: card },
});
const certificateRoute = DEFAULT_API.CERTIFICATE_AND_IDENTITY;
const fileCertificate = (user: Account, house: House) => ask(certificateRoute, user, ['trade'], certificate(house));

test('whoever files a paper holds it at once, a rejection takes the part back, and others learn no more than that', () => {
  const house = emptyHouse();
  fileCertificate(colleague, house);
  expect(house.roles.certificate).toBe(colleague.id);
  expect(papersSeenBy(stranger, house).houseRoomAndIdentityInfo).toMatchObject({
    examinationStatus: 0,
    delegateUserId: colleague.id,
  });
  const read = (user: Account) =>
    ask<{ noShow: number; roomInputVO?: object }>(certificateRoute, user, ['trade', house.id]);
  // The stranger sees above that a paper is there and who holds it, yet its content stays closed
  // to him.
  expect(read(stranger)).toEqual({ noShow: 1 });
  expect(read(colleague)).toMatchObject({
    noShow: 0,
    roomInputVO: { isShare: '2', uploadImageIds: `${page},${card}` },
  });
  for (const user of [luyuan, manager, auditor]) expect(read(user)).toHaveProperty('roomInputVO.startTime', '2015-3-5');
  expect(() => fileCertificate(luyuan, house)).toThrow('该证件已由许佳宁上传');

  // Filtered by house, because tasks from other tests lie in the same world.
  const [task] = world.approvals.ofKind(paperReviews).filter(({ about }) => about.paper.house === house);
  world.approvals.decide(task, takePost(manager), { passed: false, reason: '照片不清晰' });
  expect(house.roles.certificate).toBeUndefined();
  // The rejected paper is still there for the colleague who filed it, while luyuan is told that
  // there is none. That is why he can file his own next, which was refused to him before.
  expect(read(colleague).noShow).toBe(0);
  expect(papersSeenBy(luyuan, house).houseRoomAndIdentityInfo).toEqual({ hasUpload: false });
  fileCertificate(luyuan, house);
  expect(house.roles.certificate).toBe(luyuan.id);
});

test('an agreement that the owner has not signed keeps others out until its holder loses the house', () => {
  // With no kinds to avoid, the first suitable house will do, whatever papers it has.
  const house = emptyHouse({}, []);
  const { housePapers } = world;
  // Undefined means that the user may file.
  const refusalOf = (user: Account) => housePapers.refusal(house, 'entrust', takePost(user));
  const send = (isSigned = false) =>
    housePapers.keep(house, 'entrust', luyuan, { online: { record: {} as never, isSigned } });
  send();
  expect(refusalOf(colleague)).toBe('该证件已由陆远上传');
  // The house passes to the colleague, and the unsigned agreement stops blocking anybody, its
  // former holder included.
  handOver(world, house, colleague);
  expect([luyuan, colleague, stranger].map(refusalOf)).toEqual([undefined, undefined, undefined]);
  expect(papersSeenBy(colleague, house).delegate).toEqual({ hasUpload: false });
  // Once luyuan files again after the handover, the colleague is kept out in both cases, signed or
  // not.
  for (const isSigned of [false, true]) {
    send(isSigned);
    expect(refusalOf(colleague)).toBe('该证件已由陆远上传');
  }
});

test('what somebody else has filed of the owner does not go to whoever files the other half', () => {
  const house = emptyHouse();
  const { roomInputVO, identityInfoInputVO } = certificate(house);
  // Two requests by the same person fill one paper: the second adds its half and leaves the first
  // in place.
  ask(DEFAULT_API.IDENTIFICATION, colleague, ['trade'], identityInfoInputVO);
  ask(DEFAULT_API.PROPERTY_CERTIFICATE, colleague, ['trade'], roomInputVO);
  const content = () => world.housePapers.of(house, 'certificate')?.content;
  expect(content()).toMatchObject({
    identity: { sellerName: '王先生' },
    property: { uploadImageIds: `${page},${card}` },
  });

  // Set by hand to open the paper to others without going through a report. The stranger then
  // sends only the property, and the identity filed by the colleague must be gone.
  Object.assign(world.housePapers.of(house, 'certificate')!, { isRefuted: true });
  ask(DEFAULT_API.PROPERTY_CERTIFICATE, stranger, ['trade'], roomInputVO);
  expect(content()).toEqual({ property: expect.anything() });
});

test('in the first days only its own people file the papers of a house, but for tax bill and purchase contract', () => {
  // Six days old, so the seven days still run. The certificate is refused to the stranger, the tax
  // bill is accepted.
  const house = emptyHouse({ createdAt: Date.now() - 6 * DAY });
  expect(() => fileCertificate(stranger, house)).toThrow('7天内');
  ask(DEFAULT_API.DEED_TAX, stranger, ['trade'], { houseId: house.id, uploadImageIds: page });
  expect(papersSeenBy(luyuan, house).deedTax.delegateUserId).toBe(stranger.id);

  // Two days more make it eight, and the same filing now succeeds. With status 1 it is refused
  // again, even to the one who has just filed.
  house.createdAt -= 2 * DAY;
  fileCertificate(stranger, house);
  house.status = 1;
  expect(() => fileCertificate(stranger, house)).toThrow('当前不可上传');
});

test('an agreement is signed by a contact of the house, through the newest link alone', () => {
  const house = emptyHouse();
  const record = { houseId: house.id, houseType: 1, delegateName: house.ownerName, housePrice: 300 };
  const send = (delegateSignPhone = '', operateType = 1) =>
    ask(DEFAULT_API.WRITTEN_ENTRUST_ONLINE, luyuan, [], {
      ...record,
      delegateSignName: house.ownerName,
      delegateSignPhone,
      operateType,
    });
  const [{ phone }] = ask<Signatory[]>(DEFAULT_API.WRITTEN_ENTRUST_SIGNATORIES, stranger, [], undefined, record);
  // Takes the newest link at the moment of the call and returns a function that signs through it
  // later. So first keeps hold of the old link after another one has been sent.
  const open = () => {
    const link = world.links.get(world.sms.sent.at(-1)!.link!.split('/').pop()!)!;
    return () => serveLink(link, { req: { method: 'POST' }, writeHead: () => {}, end: () => {} } as never);
  };
  // Has to stand before the first sending, so that the minute between two messages can be skipped
  // instead of waited for.
  jest.useFakeTimers();
  expect(() => send('13800000000')).toThrow('不是该房源的联系人');
  // The signatories come with the middle four digits masked. That masked number is sent back as it
  // is, and the message still reaches the full number of the owner.
  expect(phone).toMatch(/^\d{3}\*{4}\d{4}$/);
  send(phone);
  expect(world.sms.sent.at(-1)).toMatchObject({ phone: house.ownerPhone });
  const first = open();
  expect(papersSeenBy(luyuan, house).delegate).toMatchObject({ delegateType: 2, perSignStatus: '0' });
  expect(papersSeenBy(stranger, house).delegate.delegatePdfUrl).toBe('');

  const again = () => ask(DEFAULT_API.WRITTEN_ENTRUST_ONLINE_AGAIN, luyuan, [], record);
  // Both ways of sending again are held back within the minute, the route of its own and
  // operateType 2.
  for (const hurry of [again, () => send(phone, 2)]) expect(hurry).toThrow('一分钟');
  jest.advanceTimersByTime(60_000);
  send(phone);
  // The second sending has replaced the first link, so signing through the old one leaves the
  // state at 0. Only the newest brings it to 99, after which sending again is refused.
  first();
  expect(papersSeenBy(luyuan, house).delegate.perSignStatus).toBe('0');
  open()();
  expect(() => send(phone, 2)).toThrow('业主已签署');
  expect(papersSeenBy(luyuan, house).delegate.perSignStatus).toBe('99');
  jest.useRealTimers();
});

test('a service agreement is filed with those who pay its deposit, a voucher with a password of numbers', () => {
  const house = emptyHouse({}, ['vip', 'key']);
  const pledgeList = [{ pledgeFee: '5000', pledgeType: 2 }];
  ask(DEFAULT_API.VIP_ENTRUST, luyuan, [], { houseId: house.id, pledgeList, uploadImageIds: page });
  // The deposit comes back as it was sent, and callObject is filled in although the request did
  // not contain it.
  expect(ask(DEFAULT_API.VIP_ENTRUST, luyuan, [house.id])).toMatchObject({ pledgeList, callObject: 1 });
  const { id: storeId } = storeOf(house.community.storeId)!;
  // The password goes in as a number and is read back as text.
  ask(DEFAULT_API.KEY_ENTRUST, luyuan, [], { houseId: house.id, storeId, keyPassword: 1234, uploadImageIds: page });
  expect(ask(DEFAULT_API.KEY_ENTRUST, luyuan, [house.id])).toMatchObject({ keyPassword: '1234' });
});

test('survey information that was sent again leaves one task, which shows the newest', () => {
  const house = emptyHouse();
  const info = { houseId: house.id, propertyNature: 1, accessWay: 1, propertyNum: 1, negotiate: 1, attachment: '' };
  for (const title of ['first', 'second']) {
    ask(DEFAULT_API.SURVEY_INFO, luyuan, ['trade'], { ...info, title });
  }
  const tasks = world.approvals.ofKind(paperReviews).filter(({ about }) => about.paper.house === house);
  const [task] = tasks.filter(waitingStep);
  // Both sendings leave a task, but only one of the two still waits, so the manager has a single
  // one to decide.
  expect([tasks.length, task.type, tasks.filter(waitingStep).length]).toEqual([2, 8, 1]);
  const audit = ask<SurveyInfoTask>(DEFAULT_API.PREOWNED_TRADE_HOUSE_SURVEY_INFO_EXAMINE, manager, [task.id])
    .tradeHousePictureSurveyAuditVO!;
  const route = DEFAULT_API.PREOWNED_HOUSE_SURVEY_INFO_EXAMINE_DETAIL;
  // The detail is found by the id inside the task, not by that of the task, and shows the second
  // title.
  expect(ask<SurveyInfoDetail>(route, manager, [audit.id]).title).toBe('second');
  expect(() => ask(route, stranger, [audit.id])).toThrow('暂无权限');
});
