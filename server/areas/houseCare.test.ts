/*
 * Plays through the upkeep of a house: photos, tags, change of maintainer, certificates, portals
 * and meetings with the owner. Requests go through the areas as different people send them, while
 * approvals are decided directly in the world by the manager. What was asked for is then read back
 * through details, cards or records, before and after the decision. All tests share one world, so
 * each takes a house that no earlier one has used.
 */
import { DEFAULT_API } from '@/core/api';
import type { HouseDetailRecord, SurveyCell, TradeHouseSurvey } from '@/services/houseRecords';
import type { HouseSyncRecord, HouseTag } from '@/services/houseUpkeepService';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { answersOf, photoIn } from '../answersOf';
import { type Approval, waitingStep } from '../world/approvals';
import { applicationsOf } from '../world/homeApplications';
import { HOUSE_TAG, type House, type HouseKind } from '../world/houses';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { houseAuditArea } from './houseAudit';
import { houseCareArea } from './houseCare';
import { houseDetailArea } from './houseDetail';
import { housePapersArea } from './housePapers';
import { houseRow } from './houseRows';
import { houseSurveyArea } from './houseSurvey';
import { surveyAuditArea } from './surveyAudit';

const world = new World();
const [agent, colleague, manager, stranger] = ['luyuan', 'xujianing', 'zhoumin', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(
  world,
  houseCareArea,
  houseSurveyArea,
  houseDetailArea,
  houseAuditArea,
  surveyAuditArea,
  housePapersArea,
);

const get = <T>(path: string, user: Account, ...ids: string[]) => answer<T>(path, { user, ids });
const post = <T>(path: string, user: Account, body: object, ...ids: string[]) => answer<T>(path, { user, ids, body });

/**
 * Remembers the house objects already handed out. Tests change photos, tags and roles, and a house
 * used twice would start in the state another test left.
 */
const taken = new Set<House>();
/** Another house of the agent's at each call. */
function ownHouse(kind: HouseKind = 'trade') {
  // A house qualifies if the agent maintains it, it has no status, its usage is 1 and it has
  // photos. The supply is finite: when none is left, the result is undefined in spite of the type.
  const house = world
    .housesOf(kind)
    .find(
      (one) =>
        one.roles.maintainer === agent.id && !one.status && one.usage === 1 && one.pictureIds.length && !taken.has(one),
    )!;
  taken.add(house);
  return house;
}

/** What the agent asked for last is decided by his manager. */
function decide(type: number, passed: boolean) {
  // Takes the first task of this type that the agent asked for and that still has a step waiting.
  // If there is none, undefined goes on to decide, which then throws.
  const task = world.approvals.all.find((one) => one.type === type && one.applicant === agent && waitingStep(one));
  world.approvals.decide(task as Approval, takePost(manager), { passed });
}

const photoIds = Array.from({ length: 40 }, () => photoIn(world));
/**
 * Each set starts from the same first photo, so place n is photoIds[n] in all of them. Place 1 is
 * the title picture and has no room, the others have one; cells(8) is thus seven rooms and a
 * title.
 */
const cells = (count: number) =>
  Array.from(
    { length: count },
    (_, place): SurveyCell => ({
      cellImgUrl: `http://platform/img/${photoIds[place]}`,
      isTitle: place === 1,
      ...(place === 1 ? { roomType: null, roomName: null } : { roomType: 1, roomName: 2 }),
    }),
  );
const upload = (house: House, user = agent, photos = cells(8)) => {
  // Sends along the floor plan the house has at this moment, as an editor would that was opened
  // before a later correction.
  const houseTypeImgUrl = house.floorPlanId ? `http://platform/img/${house.floorPlanId}` : '';
  return post(DEFAULT_API.HOUSE_SURVEY_UPDATE, user, { houseId: house.id, cells: photos, houseTypeImgUrl }, house.kind);
};
const edited = (house: House) => get<TradeHouseSurvey>(DEFAULT_API.HOUSE_SURVEY_PICTURES, agent, house.kind, house.id);
/**
 * The picture on the card in a list, which shows whether new photos have reached the lists yet.
 */
const listPicture = (house: House) => houseRow(house, { world, user: takePost(agent), origin: '' }).livingRoomImgId;

test('new photos show everywhere once they were passed, with the title picture first; the tour and the plan stay', () => {
  const house = ownHouse();
  house.tags.push(HOUSE_TAG.vr);
  const seen = () => get<TradeHouseSurvey>(DEFAULT_API.HOUSE_SURVEY, colleague, 'trade', house.id);
  // Read before the upload, to be compared with what is shown while the photos wait and after they
  // pass.
  const [before, { vrUrl }] = [listPicture(house), seen()];
  upload(house);
  // The plan changes while the photos wait. Passing them must not bring back the older plan that
  // was sent with the upload.
  house.floorPlanId = 'corrected';
  expect(listPicture(house)).toBe(before);
  expect(seen()).toMatchObject({ surveyStatus: 0, vrUrl });
  // The agent's editing view already has the new photos, in the order sent, while the card still
  // shows the old one.
  expect(edited(house).tradeHouseSurveyCellVOS?.[0].cellImgId).toBe(photoIds[0]);

  decide(12, true);
  // photoIds[1] is the title cell; it becomes the card picture although it was sent second.
  expect(listPicture(house)).toBe(photoIds[1]);
  expect(seen()).toMatchObject({ surveyStatus: 1, vrUrl, isHasHouseTypeUrl: true });
  // Eight cells were uploaded and nine come back, so this count is not the number of photos sent.
  expect(seen().tradeHouseSurveyCellVOS).toHaveLength(9);
  expect(house.floorPlanId).toBe('corrected');
});

test('a house to let keeps its old photos until the new ones were passed, and rejected ones can be mended', () => {
  const house = ownHouse('rent');
  const status = () => get<HouseDetailRecord>(DEFAULT_API.HOUSE_DETAILS, agent, 'rent', house.id).surveyStatus;
  const before = listPicture(house);
  upload(house, agent, cells(9));
  // A second upload while the first still waits. The sizes differ, nine and ten, so that the check
  // below can tell which of them is kept.
  upload(house, agent, cells(10));
  decide(42, false);
  expect([status(), listPicture(house)]).toEqual([1, before]);
  // The rejected upload is what the editor gets back for mending: the ten cells sent last, not
  // counting any with roomName 0.
  expect((edited(house) as SurveyCell[]).filter(({ roomName }) => roomName !== 0)).toHaveLength(10);
  // The first upload must not be left waiting behind the second: after one decision there is
  // nothing more of this type to decide.
  expect(() => decide(42, true)).toThrow();
});

test('photos are taken from those in charge alone, in the right number, with rooms and one title', () => {
  const house = ownHouse();
  const button = (user: Account) =>
    get<{ button: string }>(DEFAULT_API.HOUSE_SURVEY_BUTTON, user, 'trade', house.id).button;
  house.roles.survey = agent.id;
  expect([agent, manager, stranger].map(button)).toEqual(['1', '1', '0']);
  expect(() => upload(house, stranger)).toThrow('暂无权限');
  // One below the least and one above the greatest number: 5 to 30 photos are accepted, counting
  // the title picture.
  expect(() => upload(house, agent, cells(4))).toThrow('请至少上传5张实勘图');
  expect(() => upload(house, agent, cells(31))).toThrow('最多只能上传30张实勘图');
  const [first, ...others] = cells(8);
  // Place 1 is a title already, so making the first cell one too gives two, which is refused just
  // as having none would be described.
  expect(() => upload(house, agent, [{ ...first, isTitle: true }, ...others])).toThrow('请设置标题图');
  expect(() => upload(house, agent, [{ ...first, roomName: 0 }, ...others])).toThrow('请选择功能间名称');
});

test('tags need what they stand for, wait for the manager, and then show on the cards', () => {
  const house = ownHouse();
  house.tags = [];
  // Whether the chosen house has a certificate depends on the data of the world, so the test
  // follows either case instead of assuming one.
  const hasCertificate = () => world.housePapers.of(house, 'certificate') !== undefined;
  const body = { houseId: house.id, type: 0, page: 1, size: 50 };
  const unique = () =>
    post<{ data: HouseTag[] }>(DEFAULT_API.HOUSE_LABEL_LIST, agent, body).data.find(({ title }) => title === '唯一');
  const ask = (...tags: number[]) =>
    post(DEFAULT_API.HOUSE_LABEL_SAVE, agent, { ...body, tagIds: tags.map(String), remark: '' });
  expect(unique()?.isTagAble).toBe(hasCertificate());
  if (!hasCertificate()) expect(() => ask(HOUSE_TAG.unique)).toThrow('条件尚未满足');
  ask(HOUSE_TAG.parking);
  // One request at a time: while the first waits, even the same tag cannot be asked for again.
  expect(() => ask(HOUSE_TAG.parking)).toThrow('正在审核中');
  decide(25, true);
  expect(houseRow(house, { world, user: takePost(agent), origin: '' }).tags).toEqual([HOUSE_TAG.parking]);
});

test('the house of somebody else is applied for; its manager decides, and other applications lapse', () => {
  const house = ownHouse();
  const apply = (user: Account, applyReason: string) =>
    post(DEFAULT_API.POST_PREOWNED_APPLYAUTH, user, { houseId: house.id, applyReason });
  const rows = (user: Account) =>
    post<{ data: MaintainAuditRecord[] }>(DEFAULT_API.POST_MAINTAIN_AUDIT_LIST, user, { type: 0, status: null }).data;
  const audit = (user: Account, id: string, answer: object) =>
    post(DEFAULT_API.POST_MAINTAIN_AUDIT, user, { id, houseId: house.id, ...answer });
  expect(() => apply(colleague, '')).toThrow('请填写申请理由');
  apply(colleague, '客户多，可以优先带看');
  // A second applicant for the same house, whose application has to lapse when the other one is
  // passed.
  apply(stranger, '住在同一小区');
  expect(() => apply(colleague, '再申请')).toThrow('正在审核中');
  expect(house.roles.maintainer).toBe(agent.id);

  // The first row has to be the colleague's application, since passing it must make him the
  // maintainer.
  const [application] = rows(manager);
  expect(rows(agent).map(({ id }) => id)).not.toContain(application.id);
  // The colleague can see his own application, so he is refused for lack of the right and not told
  // that it does not exist.
  expect(() => audit(colleague, application.id, { status: 1 })).toThrow('暂无权限');
  expect(() => audit(manager, application.id, { status: 2 })).toThrow('请输入驳回原因');
  audit(manager, application.id, { status: 1 });
  expect(house.roles.maintainer).toBe(colleague.id);
  // 3 is the status of an application that lapsed because another was passed, without anybody
  // rejecting it.
  expect(rows(stranger)[0].status).toBe(3);
});

test('the administrator decides who looks after a house where nobody else can', () => {
  const { maintainApplications } = world;
  const [owner, administrator] = ['shenguoping', 'yezhiqiu'].map((name) => world.account(name)!);
  const deciders = () => {
    // The manager applies himself, which takes him out of those who may decide. Each call uses
    // another house, so no application stands in the way of the next.
    const application = maintainApplications.apply(ownHouse(), takePost(manager), '业主相熟');
    return [owner, manager, administrator].filter((one) => maintainApplications.decidesOn(application, takePost(one)));
  };
  expect(deciders()).toEqual([owner]);
  // With the owner sealed and the manager applying, nobody in the store can decide, and the
  // application falls to the administrator, who is told of it and gets the entry for audits.
  owner.isSealed = true;
  expect(deciders()).toEqual([administrator]);
  expect(world.messages(administrator.id)[0].title).toBe('维护人申请待审批');
  expect(applicationsOf(world, takePost(administrator)).map(({ appName }) => appName)).toContain('维护盘审核');
  // The account belongs to the shared world and would stay sealed for the tests that follow.
  owner.isSealed = false;
});

test('a paper that was reported with reason no longer counts, and can be filed anew', () => {
  const house = ownHouse();
  house.union = true;
  const { housePapers } = world;
  // The colleague files the paper and holds its role, so he is the one who may not report it,
  // while the agent may.
  const paper = housePapers.keep(house, 'certificate', colleague, {}, 0);
  house.roles.certificate = colleague.id;
  const report = (user: Account) =>
    post(DEFAULT_API.HOUSE_CERTIFICATE_REPORT, user, {
      certificateType: 8,
      houseId: house.id,
      houseType: 0,
      attachment: '',
      reportReason: '照片是别的房子',
    });
  expect(() => report(colleague)).toThrow('暂不支持举报');
  report(agent);
  expect(() => report(agent)).toThrow('正在审核中');
  // A report alone changes nothing yet: the paper still counts and keeps others from filing.
  expect(housePapers.refusal(house, 'certificate', takePost(agent))).toContain('已由');
  decide(33, true);
  // The paper object is marked as refuted and its role is emptied; together with the missing
  // refusal below, this opens the place for a new one.
  expect([paper.isRefuted, house.roles.certificate]).toEqual([true, undefined]);
  expect(housePapers.refusal(house, 'certificate', takePost(agent))).toBeUndefined();
});

test('a portal has one record of a house, which a query changes', () => {
  const house = ownHouse();
  const send = (...thirdTypeList: number[]) =>
    post(DEFAULT_API.HOUSE_SYNC, agent, { houseId: house.id, businessType: 0, thirdTypeList });
  const records = () => get<HouseSyncRecord[]>(DEFAULT_API.HOUSE_SYNC_RECORDS, agent, house.id);
  const query = (thirdType: number) =>
    post(DEFAULT_API.HOUSE_SYNC_RESULT, agent, { houseId: house.id, businessType: 0, queryType: 2, thirdType });
  expect(() => send(3)).toThrow('未开启同步授权');
  send(1, 2);
  // Platform 1 is sent again, and even twice in one request, yet the records below hold it once.
  send(1, 1);
  query(2);
  // Only platform 2 was queried, so the record of platform 1 has no query status.
  expect(records().map(({ platformType, queryStatus }) => [platformType, queryStatus])).toEqual([
    [1, undefined],
    [2, 0],
  ]);
  // Without photos the same query gives another result, and it must overwrite the record of
  // platform 2 rather than add one.
  house.pictureIds = [];
  query(2);
  expect(records()[1]).toMatchObject({ queryStatus: 1, thirdHouseStatus: '缺少实勘图' });
});

test('only the maintainer of an offered house meets its owner, and the meeting counts once the owner has confirmed it', () => {
  const house = ownHouse();
  // The agent's own house has to be shown outside before a meeting can be begun; the colleague is
  // refused although it is.
  house.shownOutside = true;
  const begin = (user: Account) =>
    post(DEFAULT_API.GET_INITIATE_INTERVIEW_ID, user, {
      houseId: house.id,
      agentLatitude: 31.3,
      agentLongitude: 120.6,
    });
  const count = () =>
    post<{ totalRecords: number }>(DEFAULT_API.GET_INITIATE_INTERVIEW_LOG, agent, { houseId: house.id }).totalRecords;
  const before = count();
  expect(() => begin(colleague)).toThrow('暂不支持发起面访');
  begin(agent);
  // Beginning adds nothing to the log. The meeting counts only after complete, called directly on
  // the world here in place of the owner's confirmation.
  expect(count()).toBe(before);
  world.interviews.complete(agent);
  expect(count()).toBe(before + 1);
});
