/*
 * Works out the figures of four boards, each with its change from the period before and the city's
 * mean per store. A handler checks the right, has compare gather the sums for the user's stores
 * and the city, and hands them to replyOf with a table of lines. Each line names three reply
 * fields and the function that derives the figure from the sums, so a new figure needs a line
 * rather than new arithmetic. Deals and houses differ only in the sums they start from.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  BoardScope,
  DoneFigures,
  HouseFigures,
  SubscriptionFigures,
  SurveyFigures,
} from '@/services/dataBoardService';
import type { Area, Call } from '../area';
import { need } from '../rights';
import { type Span, spanBefore, spanOf } from '../world/figurePeriods';
import { storesSeenBy } from '../world/figureRights';
import { earningsBy, type Figure, noFigures, type Sums } from '../world/figures';
import { type HouseSums, housesBy, noHouses } from '../world/houseFigures';
import { stores } from '../world/stores';

type BoardCall = Call<BoardScope>;

/** What the user sees of a period and of the one before, beside the whole city. */
interface Compared<Sums> {
  now: Sums;
  before: Sums;
  /**
   * Covers the current period only, and includes the stores the user sees.
   */
  city: Sums;
  storeCount: number;
}

/**
 * Adds up the parts name by name. The names come from the empty sums, so no parts at all still
 * give a full set of figures.
 */
function added<Sums extends Record<string, number>>(parts: Sums[], nothing: Sums): Sums {
  const names = Object.keys(nothing);
  return Object.fromEntries(names.map((name) => [name, parts.reduce((sum, part) => sum + part[name], 0)])) as Sums;
}

/**
 * Sorts the stores into two groups, sums both periods by group and adds the groups up for the
 * city. The source of the sums is passed in, so deals and houses go through the same steps.
 */
function compare<Sums extends Record<string, number>>(
  { user, region, body }: BoardCall,
  nothing: Sums,
  sumsByStore: (span: Span, partOf: (storeId: string) => string | undefined) => Map<string, Sums>,
): Compared<Sums> {
  const city = new Set(stores.filter((store) => store.region === region).map(({ id }) => id));
  // The role SKM sees the whole city, which leaves its 'others' group empty; for other roles the
  // rights decide which stores are seen.
  const seen = user.role === 'SKM' ? city : new Set(storesSeenBy(user, region).map(({ id }) => id));
  // A store gets one group at most, and 'seen' is tested first. The city can therefore be the sum
  // of both groups without counting a store twice: 300 seen and 700 among the others make 1000.
  const partOf = (storeId: string) => (seen.has(storeId) ? 'seen' : city.has(storeId) ? 'others' : undefined);
  // The order of the two spans must match the names on the left, as both give maps of the same
  // type.
  const [now, before] = [spanOf(body), spanBefore(body)].map((span) => sumsByStore(span, partOf));
  return {
    now: now.get('seen') ?? nothing,
    before: before.get('seen') ?? nothing,
    city: added([...now.values()], nothing),
    storeCount: city.size,
  };
}

/**
 * To two decimals: 1234.567 becomes 1234.57.
 */
const rounded = (value: number) => Math.round(value * 100) / 100;

/**
 * From 120 to 150 gives "25.00%", from 120 to 90 "-25.00%". With 0 before there is no base to
 * divide by, so the text stays empty.
 */
const changeOf = (now: number, before: number) => (before ? `${(((now - before) / before) * 100).toFixed(2)}%` : '');

/** The reply's fields for a figure, its change and the city's mean, and how it follows from the sums. */
type Line<Reply, Sums> = [
  value: keyof Reply,
  change: keyof Reply,
  mean: keyof Reply,
  of: (sums: Sums) => number,
  kind?: 'rate',
];

/**
 * Makes three reply fields of each line. The change is taken from the unrounded figures. An amount
 * is divided by the number of stores for the mean: 1000 in a city of 4 stores gives 250. A rate is
 * worked out from the city's sums and is already a ratio, so dividing it again would make it far
 * too small.
 */
const replyOf = <Reply extends object, Sums>(
  { now, before, city, storeCount }: Compared<Sums>,
  lines: Line<Reply, Sums>[],
) =>
  Object.fromEntries(
    lines.flatMap(([value, change, mean, of, kind]) => [
      [value, rounded(of(now))],
      [change, changeOf(of(now), of(before))],
      [mean, rounded(of(city) / (kind === 'rate' ? 1 : storeCount))],
    ]),
  ) as Reply;

const count = (figure: Figure) => (sums: Sums) => sums[figure];
/**
 * The sums hold hundredths of what the reply shows: 12345 becomes 123.45.
 */
const amount = (figure: Figure) => (sums: Sums) => sums[figure] / 100;
/**
 * In per cent: 2 of 80 gives 2.5. An empty whole gives 0 instead of a division by zero.
 */
const share = (part: number, whole: number) => (whole ? (part / whole) * 100 : 0);
const houses = (name: keyof HouseSums) => (sums: HouseSums) => sums[name];

/** Deals, houses and survey coverage at a glance. */
export const dataBoardArea: Area = ({ post, world }) => {
  // earningsBy hands its callback a record with a storeId, while partOf wants the bare id, hence
  // the small wrapper; housesBy below takes partOf as it is.
  const earnings = (call: BoardCall) =>
    compare(call, noFigures(), (span, partOf) => earningsBy(world, span, ({ storeId }) => partOf(storeId)));
  const houseSums = (call: BoardCall) => compare(call, noHouses(), (span, partOf) => housesBy(world, span, partOf));

  // The rates divide raw fee by raw gmv, so they need no conversion, unlike the amounts: a fee of
  // 2000 on 100000 gives 2.
  post<BoardScope>(DEFAULT_API.DATA_BOARD_DONE, (call): DoneFigures => {
    need(call.user, 'dataBoardDone');
    return replyOf<DoneFigures, Sums>(earnings(call), [
      ['businessGmvMoney', 'businessGmvCompareFloat', 'businessGmvMeanValue', amount('trade.gmv')],
      ['businessTurnover', 'businessTurnoverCompareFloat', 'businessTurnoverMeanValue', count('trade.signed')],
      ['businessBrokerage', 'businessBrokerageCompareFloat', 'businessBrokerageMeanValue', amount('trade.fee')],
      [
        'businessRate',
        'businessRateCompareFloat',
        'businessRateMeanValue',
        (sums) => share(sums['trade.fee'], sums['trade.gmv']),
        'rate',
      ],
      ['leaseGmv', 'leaseGmvCompareFloat', 'leaseGmvMeanValue', amount('rent.gmv')],
      ['leaseTurnover', 'leaseTurnoverCompareFloat', 'leaseTurnoverMeanValue', count('rent.signed')],
      ['leaseBrokerage', 'leaseBrokerageCompareFloat', 'leaseBrokerageMeanValue', amount('rent.fee')],
      [
        'leaseRate',
        'leaseRateCompareFloat',
        'leaseRateMeanValue',
        (sums) => share(sums['rent.fee'], sums['rent.gmv']),
        'rate',
      ],
    ]);
  });

  // Reads the same deal sums as the board above and asks for the same right, but takes the newHome
  // figures.
  post<BoardScope>(DEFAULT_API.DATA_BOARD_SUBSCRIBE, (call): SubscriptionFigures => {
    need(call.user, 'dataBoardDone');
    return replyOf<SubscriptionFigures, Sums>(earnings(call), [
      ['subscribeGmv', 'subscribeGmvFromBefore', 'subscribeGmvCityAveValue', amount('newHome.gmv')],
      [
        'subscribeCommission',
        'subscribeCommissionFromBefore',
        'subscribeCommissionCityAveValue',
        amount('newHome.fee'),
      ],
      ['subscribeNum', 'subscribeNumFromBefore', 'subscribeNumCityAveValue', count('newHome.signed')],
    ]);
  });

  // The rate is outside-shown houses out of the stock. Since of receives whole sums, the city's
  // rate weighs large stores more than small ones instead of averaging the rates of the stores.
  post<BoardScope>(DEFAULT_API.DATA_BOARD_HOUSE, (call): HouseFigures => {
    need(call.user, 'dataBoardHouse');
    return replyOf<HouseFigures, HouseSums>(houseSums(call), [
      ['newHouseQty', 'newHouseFromBefore', 'newHouseCityAveValue', houses('added')],
      ['threeKeyQty', 'threeDayKeyFromBefore', 'threeDayKeyAveValue', houses('keyIn3Days')],
      ['sevenDayKeyQty', 'sevenDayKeyFromBefore', 'sevenDayKeyAveValue', houses('keyIn7Days')],
      ['threeSurveyQty', 'threeSurveyFromBefore', 'threeSurveyAveValue', houses('surveyIn3Days')],
      ['sevenSurveyQty', 'sevenSurveyFromBefore', 'sevenSurveyAveValue', houses('surveyIn7Days')],
      ['stockHouseQty', 'stockHouseFromBefore', 'stockHouseCityAveValue', houses('stock')],
      ['outShowHouseQty', 'outShowHouseFromBefore', 'outShowHouseCityAveValue', houses('shownOutside')],
      [
        'outShowRate',
        'outShowRateFromBefore',
        'outShowRateCityAveValue',
        ({ shownOutside, stock }) => share(shownOutside, stock),
        'rate',
      ],
    ]);
  });

  // Both rates have the houses for sale as their whole, so with none for sale they are 0.
  post<BoardScope>(DEFAULT_API.DATA_BOARD_SURVEY, (call): SurveyFigures => {
    need(call.user, 'dataBoardSurvey');
    return replyOf<SurveyFigures, HouseSums>(houseSums(call), [
      ['tradeHouseQty', 'tradeHouseFromBefore', 'tradeHouseCityAveValue', houses('forSale')],
      ['vrHouseQty', 'vrHouseFromBefore', 'vrHouseCityAveValue', houses('withTour')],
      ['vrRate', 'vrRateFromBefore', 'vrRateCityAveValue', ({ withTour, forSale }) => share(withTour, forSale), 'rate'],
      ['surveyHouseQty', 'surveyHouseFromBefore', 'surveyHouseCityAveValue', houses('surveyed')],
      [
        'surveyRate',
        'surveyRateFromBefore',
        'surveyRateAveValue',
        ({ surveyed, forSale }) => share(surveyed, forSale),
        'rate',
      ],
    ]);
  });
};
