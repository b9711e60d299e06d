import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { GIVE_UP, type GiveUpType, SURVEY_STATUS, SURVEY_STEP, type SurveyStep } from '@/core/surveyStatus';
import type {
  HouseSurveyState,
  Photographer,
  SurveyBooking,
  SurveyOrderRequest,
  SurveyReportRequest,
  SurveyType,
} from '@/services/surveyService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textEntered, textRequired } from '../entered';
import { groupNameIn, hasRole, postKnownIn } from '../world/organization';
import { regionOf } from '../world/regions';
import { isConcerned, isWhereHeWorks, looksAfter, mayBook } from '../world/surveyRights';
import type { SurveyOrder } from '../world/surveys';
import { figuresOf, isBetween, periodOf } from './surveyReport';
import { claimDetail, claimRow, slotRows, timeOf } from './surveyRows';

interface Filter {
  surveyType?: SurveyType;
  searchText?: string | null;
  statuses?: readonly number[] | null;
}

const CHANGED = '订单状态已变更，请刷新后重试';
const { booked, shooting, shot, done } = SURVEY_STATUS;

const slotNamed = ({ orderTimeStart, orderTimeEnd }: Pick<SurveyBooking, 'orderTimeStart' | 'orderTimeEnd'>) => ({
  startsAt: dayjs(orderTimeStart).valueOf(),
  endsAt: dayjs(orderTimeEnd).valueOf(),
});

function fits({ type, status, number, house, booker, photographer }: SurveyOrder, filter: Filter) {
  const text = (filter.searchText ?? '').trim().toUpperCase();
  return (
    (filter.surveyType === undefined || type === filter.surveyType) &&
    (!filter.statuses?.length || filter.statuses.includes(status)) &&
    [number, house.code, house.community.name, booker.name, photographer.name].some((word) => word.includes(text))
  );
}

const minutesOf = (clock: string) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3, 5));

/** The order is at that time of the day, be it for a part of it. */
function isAt(order: SurveyOrder, { orderTimeStart, orderTimeEnd }: SurveyOrderRequest) {
  if (!orderTimeStart || !orderTimeEnd) return true;
  const [start, end] = [order.startsAt, order.endsAt].map((time) => minutesOf(dayjs(time).format('HH:mm')));
  return start < minutesOf(orderTimeEnd) && end > minutesOf(orderTimeStart);
}

/** Photographers: orders, their days and figures. */
export const surveyArea: Area = ({ get, post, world }) => {
  const { surveys } = world;

  /** What concerns the user where he works at present, the latest appointment first. */
  const ordersFor = ({ user }: Pick<Call, 'user'>, filter: Filter) =>
    surveys.all
      .filter((order) => fits(order, filter) && isConcerned(order, user) && isWhereHeWorks(order, user))
      .sort((one, other) => other.startsAt - one.startsAt);

  const orderNamed = ({ user }: Pick<Call, 'user'>, id: unknown) => {
    const order = surveys.all.find((one) => one.id === String(id));
    return order && isConcerned(order, user) ? order : fail('订单不存在');
  };

  const houseNamed = (id: unknown) => world.houses.get(String(id)) ?? fail('房源不存在');
  const photographerNamed = (id: unknown) =>
    world.staff.find((person) => person.id === String(id) && hasRole(person, 'SK')) ?? fail('摄影师不存在');

  post<Filter & { searchDay: string; claimStatusList: number[] | null; page: number; size: number }>(
    DEFAULT_API.GET_DAY_LIST,
    ({ user, body }) => {
      const { searchDay, claimStatusList } = body;
      const ofDay = ordersFor({ user }, { ...body, statuses: claimStatusList }).filter((order) =>
        isBetween(order, searchDay, searchDay),
      );
      return pageOf(ofDay.reverse(), body, claimRow);
    },
  );

  post<Filter & { claimStatusList: number[] | null; orderTimeStart: string; orderTimeEnd: string }>(
    DEFAULT_API.GET_DAYS_LIST,
    ({ user, body }) => {
      const { surveyType, claimStatusList, orderTimeStart, orderTimeEnd } = body;
      const orders = ordersFor({ user }, { surveyType, statuses: claimStatusList });
      const days = orders
        .filter((order) => isBetween(order, orderTimeStart, orderTimeEnd))
        .map(({ startsAt }) => dateTime(startsAt).slice(0, 10));
      return [...new Set(days)].map((dayTime) => ({ dayTime }));
    },
  );

  const list = ({ user, body }: Call<SurveyOrderRequest>) => {
    const { orderTime, claimStatusList } = body;
    const orders = ordersFor({ user }, { ...body, statuses: claimStatusList }).filter(
      (order) => (!orderTime || isBetween(order, orderTime, orderTime)) && isAt(order, body),
    );
    return pageOf(orders, body, claimRow);
  };
  post(DEFAULT_API.SURVEY_RESERVE_LIST_V2_3, list);
  post(DEFAULT_API.SURVEY_RESERVE_LIST, list);
  post(DEFAULT_API.SURVEY_RESERVE_LIST_SEARCH, list);
  post(DEFAULT_API.SURVEY_LIST, list);

  get(DEFAULT_API.SURVEY_DETAIL_V2_3, (call) => claimDetail(orderNamed(call, call.id), call));

  post<{ surveyClaimId: string; status: SurveyStep }>(DEFAULT_API.SURVEY_CHANGE_V2_3, (call) => {
    const order = orderNamed(call, call.body.surveyClaimId);
    if (call.user.role !== 'SK') fail('暂无权限');
    const { status } = call.body;
    if (status === SURVEY_STEP.start && order.status === booked) order.status = shooting;
    else if (status === SURVEY_STEP.end && order.status === shooting) surveys.endShooting(order);
    else if (status === SURVEY_STEP.makeVr && order.status === shot && order.type === 1) surveys.makeTour(order);
    else fail(CHANGED);
  });

  const giveUp = (isPhotographer: boolean) => (call: Call<{ surveyClaimId: string; giveUpType: GiveUpType }>) => {
    const { user, body } = call;
    const order = orderNamed(call, body.surveyClaimId);
    const isAllowed = isPhotographer
      ? user.role === 'SK'
      : !['SK', 'SKM'].includes(user.role) && user.roleNum !== '001';
    if (!isAllowed) fail('暂无权限');
    if (![0, 1, 2, 3].includes(body.giveUpType)) fail('请选择退单原因');
    if (order.status !== booked) fail(CHANGED);
    surveys.drop(order, body.giveUpType, user);
  };
  post(DEFAULT_API.SURVEY_GIVE_SK, giveUp(true));
  post(DEFAULT_API.SURVEY_GIVE_UP, giveUp(false));
  post(
    DEFAULT_API.SURVEY_CHARGEBACK_MARK_LOG,
    ({ user, body }) => void world.sinks.analytics.push({ log: 'surveyGiveUp', userId: user.id, ...body }),
  );

  get(DEFAULT_API.SURVEY_GIVE_SKM, (call) => {
    const order = orderNamed(call, call.id);
    if (call.user.role !== 'SKM') fail('暂无权限');
    if (order.status === booked || order.status >= done) fail(CHANGED);
    surveys.drop(order, GIVE_UP.byAdministrator, call.user);
  });

  /** Whoever knows an order of the house knows what is said about its pictures. */
  const surveyedHouse = ({ user }: Pick<Call, 'user'>, id: unknown) => {
    const house = houseNamed(id);
    const isKnown =
      looksAfter(house, user) || surveys.all.some((order) => order.house === house && isConcerned(order, user));
    return isKnown ? house : fail('暂无权限');
  };
  get(DEFAULT_API.SURVEY_FEEDBACK_LIST, (call) =>
    surveys.feedbackOn(surveyedHouse(call, call.id)).map(({ at, by, text }) => ({
      createTime: dateTime(at),
      name: by.name,
      feedbackNote: text,
    })),
  );
  post<{ surveyInfoId: string; feedbackNote: string }>(DEFAULT_API.SURVEY_FEEDBACK_ADD, (call) => {
    const { user, body } = call;
    if (user.role !== 'SKM') fail('暂无权限');
    const text = textRequired(body.feedbackNote, '请输入反馈信息');
    const house = surveyedHouse(call, body.surveyInfoId);
    surveys.addFeedback(house, { at: Date.now(), by: user, text: text.slice(0, 200) });
  });

  post(DEFAULT_API.SURVEY_USER_LIST, ({ region, body }) =>
    pageOf(
      surveys.photographersIn(region),
      body,
      (person): Photographer => ({
        surveyUserId: person.id,
        name: person.name,
        departmentName: groupNameIn(person, region),
        userPhone: person.phone,
        companyId: '',
        brandId: postKnownIn(person, region).brandId,
        functionType: 1,
      }),
    ),
  );
  get(DEFAULT_API.SURVEY_TIME_QUANTUM, ({ id }) => slotRows(photographerNamed(id), world));

  post<SurveyBooking>(DEFAULT_API.SURVEY_ADD, ({ user, body }) => {
    const house = houseNamed(body.houseId);
    if (!mayBook(house, user, world)) fail('该房源暂不可预约实勘');
    surveys.book({
      ...slotNamed(body),
      house,
      type: body.surveyType === 0 ? 0 : 1,
      photographer: photographerNamed(body.surveyUserId),
      booker: user,
      note: textEntered(body.orderNote),
      createdAt: Date.now(),
    });
    return null;
  });

  get(DEFAULT_API.SURVEY_STATE_BY_HOUSE, ({ id, user }): HouseSurveyState => {
    const house = houseNamed(id);
    const order = surveys.openOrder(house);
    const isKnown = order !== undefined && isConcerned(order, user);
    return {
      isSurveyBooker: mayBook(house, user, world),
      isSurveyUser: order?.photographer === user,
      surveyClaimId: isKnown ? order.id : undefined,
      isSurveyOld: house.pictureIds.length > 0,
      saleStatus: house.status,
    };
  });
  get(DEFAULT_API.SURVEY_RESERVE_BY_HOUSE, ({ id, user }) => mayBook(houseNamed(id), user, world));
  get(DEFAULT_API.SURVEY_RESERVE_BY_HOUSE_V2_3, ({ id, user }) => mayBook(houseNamed(id), user, world));

  const movable = (call: Pick<Call, 'user'>, id: unknown) => {
    const order = orderNamed(call, id);
    if (call.user.role !== 'SK') fail('暂无权限');
    return order.status === booked ? order : fail(CHANGED);
  };
  get(DEFAULT_API.SURVEY_GETCHANGECLAIM_TIME, (call) => {
    const order = movable(call, call.id);
    return { ...slotRows(order.photographer, world, order), ...timeOf(order) };
  });
  post<{ surveyClaimId: string; orderTimeStart: string; orderTimeEnd: string }>(
    DEFAULT_API.SURVEY_CHANGE_TIME,
    ({ user, body }) => surveys.move(movable({ user }, body.surveyClaimId), slotNamed(body), user),
  );

  post<SurveyReportRequest>(DEFAULT_API.SURVEY_POST_REPORT_FORM, ({ user, body }) => {
    const [first, last] = periodOf(body);
    const orders = ordersFor({ user }, { surveyType: body.type }).filter(
      (order) =>
        isBetween(order, first, last) && regionOf(order.house.community.area.region).cityCode === String(body.cityId),
    );
    const { data: records, totalPages: pages } = pageOf(figuresOf(orders), body);
    return { records, pages };
  });

  post<
    Pick<SurveyReportRequest, 'page' | 'size'> & {
      searchDayStart: string;
      searchDayEnd: string;
      claimStatus: number[];
      surveyUserId: string;
      surveyType: SurveyType;
    }
  >(DEFAULT_API.SURVEY_CLAIM_REPORT, ({ user, body }) => {
    const { surveyType, claimStatus, surveyUserId, searchDayStart, searchDayEnd } = body;
    const orders = ordersFor({ user }, { surveyType, statuses: claimStatus }).filter(
      (order) => order.photographer.id === surveyUserId && isBetween(order, searchDayStart, searchDayEnd),
    );
    return pageOf(orders, body, claimRow);
  });
};
