/*
 * Answers requests about the upkeep of a house: plan corrections, its registration code, tags,
 * reports on its papers, offers on portals and interview logs. Each handler finds the house first
 * or soon after checking the entered text, then changes the house itself or hands the work to one
 * of the world modules. Requests say whether a sale or a rent is meant in differently named
 * fields, which all pass through kindOf. A failed check ends the handler, so the change at its end
 * does not happen.
 */
import { DEFAULT_API } from '@/core/api';
import { planFaults } from '@/core/planFaults';
import { houseLabel } from '@/core/utils/houseTags';
import type { HouseSyncRecord, HouseTag, ProblemFeedback } from '@/services/houseUpkeepService';
import type { InterviewRecord } from '@/services/interviewService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { picturesEntered, textEntered, textRequired } from '../entered';
import { askedBy, waitingStep } from '../world/approvals';
import { portals } from '../world/configuration';
import { planCorrections } from '../world/houseApprovals';
import { askForTags, labelsFor } from '../world/houseLabels';
import { askPortals, offerOn, type PortalOffer } from '../world/housePortals';
import { decidersAbout } from '../world/houseRights';
import { paperKindOf, reportPaper } from '../world/paperReports';
import { mayReport } from './housePaperRows';
import { houseNamed, ownHouse } from './houseRecord';

/** Houses that a request names by 0 for a sale and 1 for a rent. */
const kindOf = (businessType: unknown) => (Number(businessType) === 1 ? 'rent' : 'trade');

/** Photos, tags, codes, portals and corrections of a house. */
export const houseCareArea: Area = ({ get, post, world }) => {
  // houseNamed takes the kind from ids, so the number in the request is turned into one here: 1 or
  // "1" gives ['rent'], while 0 or a missing value gives ['trade'].
  const houseOf = (id: unknown, businessType: unknown) => houseNamed({ world, ids: [kindOf(businessType)] }, id);

  post<ProblemFeedback>(DEFAULT_API.HOUSE_FEEDBACK, ({ body, user }) => {
    const { houseId, houseType, correctionType, attachment } = body;
    const feedback = textRequired(body.feedback, '请输入反馈内容');
    // With no picture sent the list is empty and planId stays undefined, so a correction can
    // consist of words alone.
    const [planId] = picturesEntered(world, attachment, { most: 1 });
    const house = houseOf(houseId, houseType);
    // A repeat is refused per house and person while a step is still waiting. Another user may
    // correct the same plan meanwhile, and the same user may write again once the earlier task is
    // settled.
    const isAsked = world.approvals
      .ofKind(planCorrections)
      .some((task) => task.about.house === house && task.applicant === user && waitingStep(task));
    if (isAsked) fail('您对该房源的纠错正在审核中');
    // The text joins the named fault and the feedback with a colon. A correctionType without an
    // entry in planFaults gives undefined, which the filter drops, so the text is then the
    // feedback alone with no colon in front.
    world.approvals.open(planCorrections, {
      ...askedBy(user),
      type: 23,
      about: {
        house,
        text: [planFaults[Number(correctionType)], feedback].filter(Boolean).join('：'),
        planId,
      },
      content: `${house.community.name}（${house.code}）户型图纠错`,
      steps: [decidersAbout(house, user)],
    });
  });

  post<{ houseId: string; sufangCode: string; addressLink: string }>(DEFAULT_API.HOUSE_CODE, (call) => {
    const { houseId, sufangCode, addressLink } = call.body;
    const house = ownHouse(call, houseId);
    const code = textRequired(sufangCode, '请输入苏房码');
    const link = textRequired(addressLink, '请输入房源链接');
    // Code and link are stored together, after both have been checked: a missing link leaves the
    // earlier registration as it was.
    house.registration = { code, link };
  });
  post(DEFAULT_API.HOUSE_CODE_CLEAN, (call) => {
    ownHouse(call).registration = undefined;
  });

  // Tags that cannot be asked for yet stay in the list with their conditions, so the page can show
  // what is lacking. A tag without conditions counts as available, since every() is true for an
  // empty list.
  post<Paged & { houseId: string; type: number }>(DEFAULT_API.HOUSE_LABEL_LIST, ({ body }) => {
    const labels = labelsFor(houseOf(body.houseId, body.type), world);
    return pageOf(
      labels,
      body,
      ({ tag, conditions }): HouseTag => ({
        id: String(tag),
        title: String(houseLabel([tag])[0]),
        isTagAble: conditions.every(({ isMet }) => isMet),
        ableTypeCondList: conditions.map(({ name, isMet }) => ({ typeName: name, isTagAble: isMet })),
      }),
    );
  });
  post<{ houseId: string; type: number; tagIds: string[]; remark: string }>(DEFAULT_API.HOUSE_LABEL_SAVE, (call) => {
    const { houseId, type, tagIds, remark } = call.body;
    const house = ownHouse({ ...call, ids: [kindOf(type)] }, houseId);
    // The ids become numbers before the Set drops repeats, so ['3', '3', '5'] asks for 3 and 5
    // once each.
    askForTags(world, house, [...new Set(tagIds.map(Number))], textEntered(remark), call.user);
  });

  interface Report {
    certificateType: number;
    houseId: string;
    houseType: number;
    attachment: string;
    reportReason: string;
  }
  // The checks go from general to particular: the kind of paper must exist, the house must have
  // such a paper, and this user must be allowed to report it. Each has its own message, and the
  // pictures are read last.
  post<Report>(DEFAULT_API.HOUSE_CERTIFICATE_REPORT, ({ body, user }) => {
    const { certificateType, houseId, houseType, attachment } = body;
    const reason = textRequired(body.reportReason, '请输入举报理由');
    const kind = paperKindOf(certificateType) ?? fail('证件不存在');
    const paper = world.housePapers.of(houseOf(houseId, houseType), kind) ?? fail('该证件尚未上传');
    if (!mayReport(paper, { user })) fail('该证件暂不支持举报');
    reportPaper(world, { paper, reason, photos: picturesEntered(world, attachment) }, askedBy(user));
  });

  post<{ houseId: string; businessType: number; thirdTypeList: number[] }>(DEFAULT_API.HOUSE_SYNC, ({ body }) => {
    offerOn(houseOf(body.houseId, body.businessType), body.thirdTypeList);
  });
  get(DEFAULT_API.HOUSE_SYNC_RECORDS, ({ id, query, origin }) => {
    // A portal that has not been queried has no found, so queryStatus is undefined and the text
    // says it is waiting. After a query, takenDownFor decides: with a reason the status is 1,
    // without one it is 0.
    const rowOf = ({ portal, syncedAt, found }: PortalOffer): HouseSyncRecord => ({
      logo: `${origin}/img/portal-${portal}`,
      platformName: portals.find(({ code }) => code === portal)?.name ?? '',
      platformType: portal,
      queryStatus: found && (found.takenDownFor ? 1 : 0),
      queryStatusStr: found ? (found.takenDownFor ? '已下架' : '已上架') : '待查询',
      lastSyncTime: dateTime(syncedAt),
      lastQueryTime: dateTime(found?.at),
      thirdHouseStatus: found?.takenDownFor,
    });
    // A house never offered on a portal has no offers at all, which gives an empty list instead of
    // an error.
    return (houseOf(id, query.businessType).offers ?? []).map(rowOf);
  });
  post<{ queryType: number; thirdType: number | null; houseId: string; businessType: number }>(
    DEFAULT_API.HOUSE_SYNC_RESULT,
    ({ body }) => {
      const { queryType, thirdType, houseId, businessType } = body;
      // The portal in thirdType counts for queryType 2 alone; otherwise undefined is passed and no
      // single portal is singled out.
      askPortals(houseOf(houseId, businessType), queryType === 2 ? Number(thirdType) : undefined);
    },
  );

  // Interview requests carry no kind, so the house is looked up by its id alone.
  const interviewed = (id: unknown) => world.houses.get(String(id)) ?? fail('房源不存在');
  post<{ houseId: string; agentLatitude: number; agentLongitude: number }>(
    DEFAULT_API.GET_INITIATE_INTERVIEW_ID,
    ({ body, user, region }) => {
      const place = { latitude: Number(body.agentLatitude), longitude: Number(body.agentLongitude) };
      return { id: world.interviews.begin(interviewed(body.houseId), user, place).id, region };
    },
  );
  // An interview that has not ended still gets its row, with score 0 and empty content. The time
  // shown is that of its end.
  post<Paged & { houseId: string }>(DEFAULT_API.GET_INITIATE_INTERVIEW_LOG, ({ body }) =>
    pageOf(
      world.interviews.of(interviewed(body.houseId)),
      body,
      ({ id, agent, end }): InterviewRecord => ({
        id,
        agentName: agent.name,
        createTime: dateTime(end?.at),
        score: end?.score ?? 0,
        content: end?.text ?? '',
      }),
    ),
  );
};
