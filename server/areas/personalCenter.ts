/*
 * Answers what the personal pages ask: cards of colleagues, the user's own proofs, profile and
 * WeChat code, scores, counts and the best-selling communities of a store. Calls about another
 * person go through `colleague`, which refuses an unknown id, and then through `postKnownIn`,
 * which picks the post for the caller's region. Calls that save something write to the signed-in
 * `user` directly. The larger calculations, such as scores, deals and work counts, come from the
 * world's modules and are only shaped here.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { cloudScoreDimensions } from '@/core/cloudScore';
import type {
  CloudScore,
  HouseTopList,
  HouseTopType,
  PersonalInfo,
  UserCardInfo,
  UserType,
  WeChatCode,
} from '@/services/personalCenterService';
import { type Area, type Call, fail } from '../area';
import { picturesEntered } from '../entered';
import { need } from '../rights';
import { type AgentScore, cloudScoresOf, creditScoreOf } from '../world/cloudScore';
import { dealsIn, type SignedDeal } from '../world/figures';
import { groupOf, postKnownIn } from '../world/organization';
import { type Account, employmentCodes, worksHere } from '../world/people';
import { postNamesOf } from '../world/postNames';
import { licenceOf } from '../world/qualifications';
import { placeOf } from '../world/regions';
import { becomeTalent } from '../world/staffChanges';
import { storePageOf } from '../world/storePages';
import { storeOf } from '../world/stores';
import type { World } from '../world/world';
import { profileEntered } from './profileInput';
import { workCountsOf } from './workCounts';

/**
 * Roles without an entry, and people for whom `worksHere` is false, fall back to type 3 in
 * `userTypeOf`.
 */
const userTypes: Record<string, UserType | undefined> = { A: 1, M: 2, S: 2 };

const userTypeOf = (person: Account, region: string): UserType =>
  (worksHere(person) ? userTypes[postKnownIn(person, region).role] : undefined) ?? 3;

/**
 * The score to aim for is the next multiple of this. A score of 430 lacks 20, and one of exactly
 * 450 lacks a full 50, so the advice is never 0.
 */
const STEP = 50;

/** What the cloud score of an agent says beside those of his city. */
function summaryOf(own: AgentScore, all: AgentScore[]): CloudScore {
  const { score, change = 0, dimensions } = own;
  // The agent is left out by identity, so `own` must be the very object contained in `all`. Equal
  // scores do not count as beaten: with three others, two of them lower, the result is 67 percent;
  // with no others it is 0.
  const others = all.filter((one) => one !== own);
  const beaten = others.filter((one) => one.score < score);
  // Dimensions have different maxima, so they are compared by the part reached. 45 of 100 is
  // weaker than 40 of 50, although it is more points.
  const share = ({ name, score: earned }: AgentScore['dimensions'][number]) => earned / cloudScoreDimensions[name];
  const [weakest] = [...dimensions].sort((one, other) => share(one) - share(other));
  // The sign makes the sort look for the dimension that moved most in the direction of the total.
  // If the total fell, changes of -10 and +3 are ordered with -10 first; if it rose, +3 comes
  // first.
  const direction = Math.sign(change);
  const [mostChanged] = [...dimensions].sort((one, other) => direction * ((other.change ?? 0) - (one.change ?? 0)));
  return {
    totalScore: score,
    nums: dimensions.map((dimension) => dimension.score),
    beatPercent: others.length ? Math.round((100 * beaten.length) / others.length) : 0,
    expectedImproveScore: STEP - (score % STEP),
    studyCategory: weakest.name,
    hbDeclineScore: own.change,
    changeCategory: change ? mostChanged.name : '',
  };
}

/**
 * The numbers are those of the request. One without an entry matches no deal and leads to an empty
 * list.
 */
const dealKinds: Record<HouseTopType, SignedDeal['kind']> = { 1: 'trade', 2: 'newHome', 3: 'rent' };

/** The communities or projects in which a store has made most deals in this year. */
function bestSelling(world: World, storeId: string, houseType: HouseTopType) {
  const year = { from: dayjs().startOf('year').valueOf(), to: dayjs().endOf('year').valueOf() };
  const counts = new Map<string, number>();
  for (const deal of dealsIn(world, year)) {
    if (deal.kind !== dealKinds[houseType] || deal.storeId !== storeId) continue;
    const { name } = deal.kind === 'newHome' ? deal.order.project : deal.contract.house.community;
    // Counting goes by name, so two communities or projects of the same name in one store share a
    // number.
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts].map(([name, num]) => ({ name, num })).sort((one, other) => other.num - one.num);
}

export const personalCenterArea: Area = ({ get, post }) => {
  // Asks for no more than an id and the world, so that the best-selling list can pass the
  // `agentId` of its body instead of a whole call.
  const colleague = ({ id, world }: Pick<Call, 'id' | 'world'>) => world.accountById(id) ?? fail('该人员不存在');

  const cardOf = (call: Call): UserCardInfo => {
    const person = colleague(call);
    const post = postKnownIn(person, call.region);
    // Somebody may have no store. The card then shows `roleType` 1 and an empty `storeGroupRole`.
    const store = storeOf(post.storeId);
    return {
      userName: person.name,
      phone: person.phone,
      onePhotoId: person.photoId,
      photoId: person.uprightPhotoId,
      userCode: person.userCode,
      isValid: !person.isSealed,
      status: employmentCodes[person.employment],
      roleName: post.roleName,
      roleType: store ? 2 : 1,
      storeGroupRole: store?.name ?? '',
      orgnzInfoVO: { storeGroupInfo: { ogzGroupName: groupOf(person, post).name } },
      departmentList: postNamesOf(person),
      qualification: { status: licenceOf(call.world, person).status },
    };
  };
  get(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, cardOf);
  get(DEFAULT_API.GET_USER_DETAIL_CARD, cardOf);

  get(DEFAULT_API.GET_MY_USER_AUTHENTICATE, ({ user }) => {
    // Only what is proven is returned, as a list of keys. With a practice number but no confirmed
    // real name the answer is `[{ key: 'qualification' }]`.
    const proofs = { personAuthentication: user.realNameStatus === 2, qualification: user.practiceNumber !== '' };
    return Object.entries(proofs)
      .filter(([, isProven]) => isProven)
      .map(([key]) => ({ key }));
  });

  post(DEFAULT_API.AGENT_CHANGE_SAGE, ({ user }) => {
    // Refused before `becomeTalent` is reached, so a person without a store is left unchanged.
    if (!user.storeId) fail('暂无权限');
    becomeTalent(user);
  });

  post<Partial<PersonalInfo>>(DEFAULT_API.SAVE_PERSONAL_INFO, ({ world, user, body }) => {
    // `profileEntered` checks the whole input before `Object.assign` runs. If it throws, no field
    // has been written.
    Object.assign(user, profileEntered(world, user, body));
  });

  post<Partial<WeChatCode>>(DEFAULT_API.SAVE_WECHAT_INFO, ({ world, user, body }) => {
    // At most one picture is accepted, and the present one is handed over as `before`. If the list
    // comes back empty, the id becomes undefined and the account has no code any more.
    [user.weChatCodeId] = picturesEntered(world, body.weChatUrl, { before: user.weChatCodeId, most: 1 });
    // Both 1 and '1' switch the code on; anything else, a missing value included, switches it off.
    user.showsWeChatCode = Number(body.isShow) === 1;
  });

  get(DEFAULT_API.GET_STORE_QRCODE, ({ world, user, origin }) => {
    need(user, 'storeQrCode');
    const store = storeOf(user.storeId) ?? fail('您不属于任何门店');
    const page = `${origin}${storePageOf(world, store)}`;
    // The page address contains colons and slashes. Encoded, it stays a single part of the path
    // after '/img/'.
    return { qrCodeUrl: `${origin}/img/${encodeURIComponent(`code-${page}`)}` };
  });

  get(DEFAULT_API.GET_BROKER_HOME_PAGE_PERMISSION, (call) => ({ userType: userTypeOf(colleague(call), call.region) }));

  get(DEFAULT_API.GET_AGENT_SCORE, (call): CloudScore | null => {
    const agent = colleague(call);
    // The comparison is made in the region of the agent's own post, which need not be the
    // caller's. Whoever has no entry there gets null.
    const scores = cloudScoresOf(call.world, postKnownIn(agent, call.region).region);
    const own = scores.get(agent.id);
    return own ? summaryOf(own, [...scores.values()]) : null;
  });

  get(DEFAULT_API.GET_GOID_COINS, (call): { creditScore?: number } => ({
    creditScore: creditScoreOf(call.world, colleague(call)),
  }));

  get(DEFAULT_API.GET_SOME_MY_DATA, workCountsOf);

  post<{ agentId: string; houseType: HouseTopType }>(
    DEFAULT_API.POST_SIGN_NUM_TOP,
    ({ body, world, region }): HouseTopList => {
      const store = storeOf(postKnownIn(colleague({ id: body.agentId, world }), region).storeId);
      // An agent without a store gets an empty list and not a refusal.
      if (!store) return { storeName: '', storeAddress: '', hotHouseDetailVOS: [] };
      const hotHouseDetailVOS = bestSelling(world, store.id, body.houseType);
      // The empty object keeps the destructuring from failing where no trade area is found; the
      // coordinates are then undefined.
      const { latitude, longitude } = placeOf(store.tradeAreaId)?.tradeArea ?? {};
      return { storeName: store.name, storeAddress: store.address, latitude, longitude, hotHouseDetailVOS };
    },
  );
};
