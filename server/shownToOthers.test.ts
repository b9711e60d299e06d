/*
 * Sends unsuitable values to the platform's answers and checks that they are refused, or come out
 * in a form that others can read. One world is set up on loading, with people and records picked
 * so that their requests reach the check under test. Two tables of rows then put a value into one
 * field of a request, first for pictures, then for texts. The tests share that world, so what one
 * stores is still there for the next.
 */
import dayjs from 'dayjs';
import { ANNOUNCEMENT_ACTION } from '@/core/announcementActions';
import { BFF_API, DEFAULT_API, IM_API } from '@/core/api';
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import { newTakeLookResult } from '@/core/takeLookFeedback';
import type { TakeLookRecord } from '@/services/customerRecords';
import { answersOf, photoIn } from './answersOf';
import { areas } from './areas';
import { canTakeMainBody } from './areas/contractRows';
import { stateOf } from './areas/expansionRecords';
import { mayReport } from './areas/housePaperRows';
import { isLiving } from './areas/newHomeReportRows';
import { createSessions } from './sessions';
import { waitingStep } from './world/approvals';
import { companies } from './world/companyApplications';
import { HOUSE_STATUS, type House } from './world/houses';
import { liveSubscription, liveTakeLook } from './world/newHomeOrders';
import { type Account, takePost } from './world/people';
import { isTooLateToProve, RESULT } from './world/recordedHouses';
import { staffChanges } from './world/staffChanges';
import { World } from './world/world';

// What one of them sends, others have to read: a text that is none would end their pages, and their phones would load a
// picture from wherever its address says.

const world = new World();
/**
 * Group requests carry a token from this very object. The other sessions sign with another key, so
 * contentOf would return undefined for a token of theirs.
 */
const chatSessions = createSessions('chat');
const answer = answersOf(world, ...areas(createSessions('key'), chatSessions));
const person = (name: string) => world.account(name) as Account;
const [agent, manager, specialist] = ['luyuan', 'zhoumin', 'chengyifan'].map(person);

type Question = Parameters<typeof answer>[1];
type Row = [what: string, path: string, ask: (sent: unknown) => Question];

const offered = world.housesOf('trade', 'sz').filter(({ status }) => status === HOUSE_STATUS.onMarket);
const own = offered.find(({ roles }) => roles.maintainer === agent.id) as House;
/**
 * A house without a maintainer would pass the bare comparison with the agent's id, so the first
 * half of the condition rules it out.
 */
const others = offered.find(({ roles }) => roles.maintainer && roles.maintainer !== agent.id) as House;
/**
 * The given body is spread last, so a row can replace the house: the wish for a house sends the id
 * of others in place of own.
 */
const ofHouse = (body: object): Question => ({ user: agent, ids: ['trade'], body: { houseId: own.id, ...body } });
/**
 * Seconds are left out. minute(0) and minute(60_000) give 08:00 and 08:01 on 1970-01-01 where
 * clocks run eight hours ahead of UTC, so the take-look below lasts one minute.
 */
const minute = (at: number) => dayjs(at).format('YYYY-MM-DD HH:mm');
const photo = () => `http://platform/img/${photoIn(world)}`;

/**
 * The exclamation mark has no effect at run time. If no paper fits, accused is undefined, and its
 * row fails on reading accused.house, for that TypeError matches neither of the expected messages.
 */
const accused = [...world.housePapers.all].find(
  (one) => one.kind === 'certificate' && mayReport(one, { user: takePost(agent) }),
)!;
const mainBody = world.contracts.find((one) => canTakeMainBody(one) && one.agent.employment === 'working')!;
const reviewed = world.contracts.find(({ review }) => review && waitingStep(review))!;
/**
 * Goes from the staff to the stores of their first posts and on to the records there. Colleagues
 * of one store bring the same records again, which does no harm, for find stops at the first that
 * fits.
 */
const toProve = [...world.staff.keys()]
  .flatMap((place) => world.recordedHouses.ofStore(world.staff[place].posts[0].storeId))
  .find((record) => record.result === RESULT.needsProof && !isTooLateToProve(record))!;
const orders = world.newHomeOrders.filter((order) => order.status === 1 && order.agent.employment === 'working');
const reported = orders.find((order) => !liveTakeLook(order) && isLiving(order, { world }))!;
/**
 * Only the last visit in the list counts. An order without visits gives undefined here, which is
 * not 1, so it is passed over. sold adds a condition to this one and can be the same order.
 */
const visited = orders.find(({ takeLooks }) => takeLooks.at(-1)?.status === 1)!;
const sold = orders.find((order) => order.takeLooks.at(-1)?.status === 1 && !liveSubscription(order))!;
const customer = world.customers.find(({ maintainerId, isInvalid }) => maintainerId === agent.id && !isInvalid)!;
/**
 * Destructured while the file loads: without a company that has an address, none of the tests here
 * would run.
 */
const { brandId, tradeAreaId: tradeId } = companies(world).find(({ address }) => address)!;
const company = {
  ...{
    name: '葑门置业',
    uccCode: '91320508MA1WTEST2X',
    legalPerson: '沈燕',
    address: '葑门横街 8 号',
    brandId,
    tradeId,
  },
  ...{ legalPersonPhone: '13900000009', certificateCode: '320594197002099379' },
};
const applicant = world.applications.ofPhone.get('13905120002')!;
// The order matters: the code is read from the last message sent, so no other may be sent in
// between, and the phone is proved with it before any row registers.
world.applications.sendCode(applicant.cellPhone);
const { code } = world.sms.sent.at(-1)!;
world.applications.provePhone(applicant.cellPhone, code!);
/**
 * The entries come last and win over what the applicant already has, so register({ school })
 * changes that one field alone.
 */
const register = (entries: object): Question => ({ body: { ...applicant, code, ...entries } });
const group = (avatar: unknown): Question => ({
  headers: { token: chatSessions.open(agent) },
  body: { name: '周末带看', memberAccounts: [manager.publicId], avatar },
});

const takeLook = (result: object): Question => ({
  user: agent,
  body: {
    ...{ cid: customer.id, takeLookStart: minute(0), takeLookEnd: minute(60_000), conclusion: '满意', takeLookType: 0 },
    houseResource: [own.id],
    takeLookResultInput: [{ ...newTakeLookResult(own.id), ...result }],
  },
});

/**
 * The value goes where the form keeps its picture: bare, in a list, or in an object such as { uid
 * }. The rest of the body has to be acceptable, or another refusal could come first and fail the
 * row.
 */
const pictures: Row[] = [
  [
    'a report of a house',
    DEFAULT_API.HOUSE_TIP_OFF,
    (uploadFileList) => ofHouse({ caseTypeList: [2], caseText: '已售', uploadFileList }),
  ],
  [
    'a refusal',
    DEFAULT_API.POST_EXAMINE_APPROVAL,
    (imageList) => ({ user: manager, body: { pass: false, reasonMap: { content: '模糊', imageList } } }),
  ],
  [
    'the refusal of a contract',
    DEFAULT_API.CONTRACT_REJECTINFORMATION,
    (uid) => ({ user: reviewed.agent, body: { contractId: reviewed.id, message: '缺页', photos: [{ uid }] } }),
  ],
  [
    'the pages of a contract',
    BFF_API.UPLOAD_MAIN_BODY_CONTRACT,
    (uid) => ({ user: mainBody.agent, body: { contractId: mainBody.id, photos: [{ uid }] } }),
  ],
  ['a floor plan', DEFAULT_API.HOUSE_FEEDBACK, (attachment) => ofHouse({ feedback: '有误', attachment })],
  [
    'a report of a paper',
    DEFAULT_API.HOUSE_CERTIFICATE_REPORT,
    (attachment) => {
      const certificateType = CERTIFICATE_KIND.certificate;
      // A house to rent gives 1, any other 0. It is read from accused.house, whose id also
      // replaces own.id below, since the paper belongs to that house.
      const houseType = accused.house.kind === 'rent' ? 1 : 0;
      return ofHouse({ houseId: accused.house.id, houseType, certificateType, reportReason: '有误', attachment });
    },
  ],
  ...[
    DEFAULT_API.WRITTEN_ENTRUST,
    DEFAULT_API.KEY_ENTRUST,
    DEFAULT_API.VIP_ENTRUST,
    DEFAULT_API.DEED_TAX,
    DEFAULT_API.HOUSE_CONTRACT,
    DEFAULT_API.PROPERTY_CERTIFICATE,
    DEFAULT_API.IDENTIFICATION,
  ].map((path): Row => ['a paper', path, (uploadImageIds) => ofHouse({ uploadImageIds })]),
  [
    'a certificate with the identity of its owner',
    DEFAULT_API.CERTIFICATE_AND_IDENTITY,
    (uploadImageIds) =>
      ofHouse({ roomInputVO: { houseId: own.id, uploadImageIds: photo() }, identityInfoInputVO: { uploadImageIds } }),
  ],
  [
    'survey information',
    DEFAULT_API.SURVEY_INFO,
    (attachment) => ofHouse({ propertyNature: 1, accessWay: 1, propertyNum: 1, negotiate: 1, attachment }),
  ],
  [
    'survey photos',
    DEFAULT_API.HOUSE_SURVEY_UPLOAD,
    (cellImgUrl) => ofHouse({ cells: Array.from({ length: 8 }, (_, place) => ({ cellImgUrl, isTitle: !place })) }),
  ],
  [
    'the facts of a house',
    DEFAULT_API.HOUSE_BASE_SAVE,
    (houseTypeImgUrl) =>
      ofHouse({
        hid: own.id,
        name: '王',
        phoneNumber: own.ownerPhone,
        salePrice: own.price,
        area: 90,
        houseTypeImgUrl,
      }),
  ],
  ['a problem', DEFAULT_API.GET_FEEDBACK_SAVE, (imgList) => ofHouse({ typeList: ['slow'], content: '慢', imgList })],
  ['an identity card', DEFAULT_API.POST_PERSON_INFO, (identityFront) => ofHouse({ userName: '陆', identityFront })],
  [
    'a portrait',
    DEFAULT_API.SAVE_PERSONAL_INFO,
    (photoId) => ofHouse({ certificateNumber: agent.certificateNumber, photoId }),
  ],
  ['a code', DEFAULT_API.SAVE_WECHAT_INFO, (weChatUrl) => ofHouse({ weChatUrl })],
  ['a group', IM_API.CREATE_GROUP_SESSION, group],
  [
    'an application',
    DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE,
    (address) => register({ attachmentUrlList: [address, address] }),
  ],
  ['a degree', DEFAULT_API.POST_REGISTER_ENABLING_ROLE, (address) => register({ eduAttachmentUrlList: [address] })],
  [
    'the papers of a colleague',
    DEFAULT_API.POST_MEMBER_UPDATA,
    (attachmentUrlList) => ({ user: manager, body: { id: agent.id, attachmentUrlList } }),
  ],
  ['a take-look', DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, (takeLookImg) => takeLook({ takeLookImg })],
  [
    'somebody of a company',
    DEFAULT_API.POST_ADD_COMPANY,
    (cardImg) => ({ user: specialist, body: { company, users: [{ cardImg }] } }),
  ],
  [
    'the papers of a company',
    DEFAULT_API.POST_ADD_COMPANY,
    (legalPersonUp) => ({ user: specialist, body: { company, attachments: { legalPersonUp } } }),
  ],
  [
    'a store',
    DEFAULT_API.TZ_CREATE_STORE,
    (attachmentId) => ({
      user: specialist,
      body: {
        ...{ name: '葑门店', area: 80, tradeId, address: '葑门横街 8 号', gcjLongitude: 120.65, gcjLatitude: 31.3 },
        ogzCompanyId: companies(world).find((one) => stateOf(one) === 1 && one.stores.every((store) => stateOf(store)))!
          .id,
        attachmentList: [{ attachmentId, attachmentType: 4 }],
      },
    }),
  ],
  [
    'a visit to a project',
    DEFAULT_API.NEW_TAKE_SAVE,
    (address) => ({
      user: reported.agent,
      body: { reportId: reported.id, takeLookTime: minute(Date.now()), fileList: [address] },
    }),
  ],
  [
    'another visit',
    DEFAULT_API.TAKE_LOOK_AGAIN_SAVE,
    (address) => ({
      user: visited.agent,
      body: { takeLookInfoId: visited.takeLooks.at(-1)!.id, takeLookTime: minute(Date.now()), images: [address] },
    }),
  ],
  [
    'a purchase',
    DEFAULT_API.DECLARATION_ADD_V2,
    (path) => ({
      user: sold.agent,
      body: {
        ...{ takeLookId: sold.takeLooks.at(-1)!.id, subscribeTime: minute(Date.now()), buildingArea: 90, money: 1e6 },
        ...{ block: '99', blockCell: '1', floor: '1', roomNumber: '101' },
        attachmentList: [{ type: 0, path }],
      },
    }),
  ],
  [
    'the proof of a recorded house',
    DEFAULT_API.POST_HOUSEPREINPUT_UPLOADPROOF,
    (housePreProofImgs) => ({ user: toProve.recorder, body: { housePreInputId: toProve.id, housePreProofImgs } }),
  ],
];

// Three values for each row: a scheme without a host, a picture's path under a foreign host, and
// an object in place of a text. Either message passes, so a form may refuse the value as a picture
// or as content.
test.each(pictures)('%s (%s) brings only pictures that were uploaded here', (_what, path, ask) => {
  for (const sent of ['http://', 'http://elsewhere/img/document-7-1', { a: 1 }]) {
    expect(() => answer(path, ask(sent))).toThrow(/图片上传有误|填写的内容无效/);
  }
});

const push = world.pushedCustomers.find((one) => one.agent === agent && !one.customer.isInvalid)!;
const asked = world.maintainApplications
  .seenBy(takePost(manager))
  .find((one) => one.status === 0 && world.maintainApplications.decidesOn(one, takePost(manager)))!;
const shot = world.surveys.all[0];
/**
 * The row for a customer reports to this project. It must not be withdrawn and its rules must
 * allow reports, or the refusal could be about the project and not about the name.
 */
const project = [...world.projects.values()].find(
  (one) => !one.isWithdrawn && one.area.region === 'sz' && world.projectDetails(one).rules.allowsReport,
)!;
const notice = world.announcements.find(({ isOpen }) => isOpen)!;

const texts: Row[] = [
  [
    'a note on a pushed customer',
    DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP,
    (context) => ofHouse({ pushId: push.id, context }),
  ],
  ['a note on a house', DEFAULT_API.HOUSE_FOLLOW_UP, (remark) => ofHouse({ remark })],
  [
    'a wish for a house',
    DEFAULT_API.POST_PREOWNED_APPLYAUTH,
    (applyReason) => ofHouse({ houseId: others.id, applyReason }),
  ],
  [
    'the refusal of that wish',
    DEFAULT_API.POST_MAINTAIN_AUDIT,
    (rejectReason) => ({ user: manager, body: { id: asked.id, rejectReason } }),
  ],
  ['what is wrong with a plan', DEFAULT_API.HOUSE_FEEDBACK, (feedback) => ofHouse({ feedback })],
  ['the code of a house', DEFAULT_API.HOUSE_CODE, (sufangCode) => ofHouse({ sufangCode, addressLink: 'a' })],
  ['key information', DEFAULT_API.HOUSE_MAINTAIN_SAVE, (saleReason) => ofHouse({ saleReason })],
  [
    'an agreement',
    DEFAULT_API.WRITTEN_ENTRUST_ONLINE,
    (houseOwnershipNum) => ofHouse({ houseType: 1, houseOwnershipNum }),
  ],
  [
    'what a photographer hears',
    DEFAULT_API.SURVEY_FEEDBACK_ADD,
    (feedbackNote) => ({
      user: world.staff.find(({ posts: [{ role }] }) => role === 'SKM'),
      body: { surveyInfoId: shot.house.id, feedbackNote },
    }),
  ],
  [
    'a comment',
    DEFAULT_API.ANNOUNCEMENT_ACTION,
    (comment) => ofHouse({ noticeId: notice.id, action: ANNOUNCEMENT_ACTION.comment, comment }),
  ],
  [
    'a customer of a project',
    DEFAULT_API.NEW_REPORT_ADD,
    (name) =>
      ofHouse({
        newHouseIdList: [project.id],
        expectArriveTime: '2031-01-03 10:00',
        customInfo: { name, mobile: '139' },
      }),
  ],
  [
    'a note on that customer',
    DEFAULT_API.ADD_HOUSE_REPORT_FOLLOW_UP,
    (content) => ({ user: reported.agent, body: { reportId: reported.id, content } }),
  ],
  ['an application', DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE, (school) => register({ school })],
];

// An object is no text, and 300,000 characters, 900,000 bytes in UTF-8, are too many. A string
// given to toThrow only has to occur in the message, so fields may have different limits as long
// as 最多 is in it.
test.each(texts)('%s (%s) is a text that ends', (_what, path, ask) => {
  expect(() => answer(path, ask({ a: 1 }))).toThrow('填写的内容无效');
  expect(() => answer(path, ask('长'.repeat(300_000)))).toThrow('最多');
});

// A single space is a truthy string, so a bare check for a missing value would let it through. The
// second row puts it one level deeper, in JSON that is itself sent as a string.
test.each([
  ['a note', { remark: ' ' }],
  ['a field of a template', { type: 0, content: JSON.stringify([{ name: '客户反馈', text: ' ' }]) }],
])('blanks in %s follow no house up', (_where, note) => {
  expect(() => answer(DEFAULT_API.HOUSE_FOLLOW_UP, ofHouse(note))).toThrow('请输入跟进内容');
});

// Numbers go in and must come out as strings of the same digits: 76_543_210 as '76543210'. A page
// that calls a string method on the value would throw on a number.
test('a number that somebody has sent for a text leaves the pages of others alone', () => {
  const passport = { certificateType: 2, certificateNumber: 76_543_210, attachmentUrlList: [photo(), photo()] };
  answer(DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE, register({ ...passport, accountLocation: 320_505 }));
  // The first approval of this kind is taken for the application just sent. The number and
  // location expected below confirm it, since both come from that request.
  const [task] = world.approvals.ofKind(staffChanges);
  const read = () => answer(DEFAULT_API.GET_USERS_DETAIL, { user: person('shenguoping'), ids: [task.about.person.id] });
  expect(read()).toMatchObject({ certificateNumber: '76543210', accountLocation: '320505' });

  // The agent saves the value and the manager reads it, so what is compared is what another person
  // gets.
  answer(DEFAULT_API.HOUSE_MAINTAIN_SAVE, ofHouse({ schoolPlacesTime: 20_260_101 }));
  const information = answer(DEFAULT_API.HOUSE_MAINTAIN_INFO, { user: manager, ids: ['trade', own.id] });
  expect(information).toMatchObject({ schoolPlacesTime: '20260101' });
});

// The extra field does not make the request fail. That it was left out shows only when the list is
// read back.
test('what no form has stays out of a take-look', () => {
  answer(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, takeLook({ houseImgId: 12_345 }));
  const { data } = answer<{ data: Pick<TakeLookRecord, 'houseResourceVOList'>[] }>(
    DEFAULT_API.CUSTOMER_TAKE_LOOK_LIST,
    { user: agent, body: { cid: customer.id } },
  );
  const shown = data.flatMap(({ houseResourceVOList }) => houseResourceVOList);
  // Without this line an empty list would pass the next one. It also shows which picture stands
  // there instead: the first of the house's own.
  expect(shown.map(({ houseImgId }) => houseImgId)).toContain(own.pictureIds[0]);
  expect(shown.map(({ houseImgId }) => houseImgId)).not.toContain(12_345);
});
