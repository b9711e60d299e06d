/*
 * Fetches the figures of a data board for one scope and lays them out as cards. Each table of
 * lines names the reply fields that fill a card, and the reply types are derived from these
 * tables, so a renamed field is changed there alone. Apart from the one that merges two others,
 * the methods post the scope and then hand the reply, a table and the scope's timeType to cellsOf.
 * No state is kept between calls.
 */
import { DEFAULT_API } from '@/core/api';
import { post } from '@/core/http/request';
import { type BoardPeriod, cellsOf, type DataCard, type FiguresOf } from './dataBoardCards';

export interface BoardScope {
  timeType: BoardPeriod;
  startTime?: string;
  endTime?: string;
}

/**
 * The fields stand in the order figure, comparison, mean, since cellsOf reads them by position.
 * "as const" keeps the field names as literals, from which FiguresOf builds the keys of the reply.
 */
const saleLines = [
  ['买卖GMV', 'money', 'businessGmvMoney', 'businessGmvCompareFloat', 'businessGmvMeanValue'],
  ['买卖成交量', 'count', 'businessTurnover', 'businessTurnoverCompareFloat', 'businessTurnoverMeanValue'],
  ['买卖应收佣金', 'money', 'businessBrokerage', 'businessBrokerageCompareFloat', 'businessBrokerageMeanValue'],
  ['买卖费率', 'fee', 'businessRate', 'businessRateCompareFloat', 'businessRateMeanValue'],
] as const;

/**
 * With hidesNegative, a commission of -250 shows as "-250.00" without 元 and a rate of -2 as 0; the
 * sale lines, which lack it, show "-250.00元" and "-2".
 */
const leaseLines = [
  ['租赁GMV', 'money', 'leaseGmv', 'leaseGmvCompareFloat', 'leaseGmvMeanValue'],
  ['租赁成交量', 'count', 'leaseTurnover', 'leaseTurnoverCompareFloat', 'leaseTurnoverMeanValue'],
  ['租赁应收佣金', 'money', 'leaseBrokerage', 'leaseBrokerageCompareFloat', 'leaseBrokerageMeanValue', 'hidesNegative'],
  ['租赁费率', 'fee', 'leaseRate', 'leaseRateCompareFloat', 'leaseRateMeanValue', 'hidesNegative'],
] as const;

const newHouseLines = [
  ['新增房源量', 'count', 'newHouseQty', 'newHouseFromBefore', 'newHouseCityAveValue'],
  ['新增房3日钥匙量', 'count', 'threeKeyQty', 'threeDayKeyFromBefore', 'threeDayKeyAveValue'],
  ['新增房7日钥匙量', 'count', 'sevenDayKeyQty', 'sevenDayKeyFromBefore', 'sevenDayKeyAveValue'],
  ['新增房3日实勘量', 'count', 'threeSurveyQty', 'threeSurveyFromBefore', 'threeSurveyAveValue'],
  ['新增房7日实勘量', 'count', 'sevenSurveyQty', 'sevenSurveyFromBefore', 'sevenSurveyAveValue'],
] as const;

/**
 * The last line is a "rate" and not a "fee", so a missing mean stays undefined instead of turning
 * into 0.
 */
const stockLines = [
  ['库存房源量', 'count', 'stockHouseQty', 'stockHouseFromBefore', 'stockHouseCityAveValue'],
  ['外网呈现量', 'count', 'outShowHouseQty', 'outShowHouseFromBefore', 'outShowHouseCityAveValue'],
  ['外网呈现率', 'rate', 'outShowRate', 'outShowRateFromBefore', 'outShowRateCityAveValue'],
] as const;

/**
 * Shared by the VR and the survey card, which therefore show the same figure from one reply.
 */
const onSaleLine = ['在售房源量', 'count', 'tradeHouseQty', 'tradeHouseFromBefore', 'tradeHouseCityAveValue'] as const;

const vrLines = [
  onSaleLine,
  ['在售房源VR量', 'count', 'vrHouseQty', 'vrHouseFromBefore', 'vrHouseCityAveValue'],
  ['VR房源覆盖率', 'rate', 'vrRate', 'vrRateFromBefore', 'vrRateCityAveValue'],
] as const;

const surveyLines = [
  onSaleLine,
  ['在售房源实勘量', 'count', 'surveyHouseQty', 'surveyHouseFromBefore', 'surveyHouseCityAveValue'],
  ['房源实勘率', 'rate', 'surveyRate', 'surveyRateFromBefore', 'surveyRateAveValue'],
] as const;

const subscriptionLines = [
  ['认购GMV', 'money', 'subscribeGmv', 'subscribeGmvFromBefore', 'subscribeGmvCityAveValue'],
  ['认购佣金', 'money', 'subscribeCommission', 'subscribeCommissionFromBefore', 'subscribeCommissionCityAveValue'],
  ['认购套数', 'count', 'subscribeNum', 'subscribeNumFromBefore', 'subscribeNumCityAveValue'],
] as const;

/**
 * One reply fills both cards, hence the intersection. The fields are all optional, so a count that
 * the reply leaves out reaches its cell as undefined.
 */
export type DoneFigures = FiguresOf<typeof saleLines> & FiguresOf<typeof leaseLines>;
export type HouseFigures = FiguresOf<typeof newHouseLines> & FiguresOf<typeof stockLines>;
export type SurveyFigures = FiguresOf<typeof vrLines> & FiguresOf<typeof surveyLines>;
export type SubscriptionFigures = FiguresOf<typeof subscriptionLines>;

/** Each function turns the figures of a period into cards. */
export const dataBoardApi = {
  async getDoneData(scope: BoardScope, isShowLoading = false): Promise<DataCard[]> {
    const figures = await post<DoneFigures>(DEFAULT_API.DATA_BOARD_DONE, scope, { isShowLoading });
    // timeType has gone out with the request and now also picks the name of the comparison: "week"
    // gives 较上周 in the cells of both cards.
    return [
      { data: cellsOf(saleLines, figures, scope.timeType) },
      { data: cellsOf(leaseLines, figures, scope.timeType) },
    ];
  },

  async getSubscriptionData(scope: BoardScope, isShowLoading = false): Promise<DataCard[]> {
    const figures = await post<SubscriptionFigures>(DEFAULT_API.DATA_BOARD_SUBSCRIBE, scope, { isShowLoading });
    return [
      {
        data: cellsOf(subscriptionLines, figures, scope.timeType),
        moreDataLink: { route: 'ReportTab', params: { isOperating: false } },
      },
    ];
  },

  async getDoneGatherData(scope: BoardScope, isShowLoading = false): Promise<DataCard[]> {
    // Both requests start at once, and the cards come in the order of this list, not of the
    // replies: sale, lease, subscription. If either request fails, the whole call rejects and no
    // cards are returned.
    const cards = await Promise.all([
      dataBoardApi.getDoneData(scope, isShowLoading),
      dataBoardApi.getSubscriptionData(scope, isShowLoading),
    ]);
    return cards.flat();
  },

  async getHouseData(scope: BoardScope, isShowLoading = false): Promise<DataCard[]> {
    const figures = await post<HouseFigures>(DEFAULT_API.DATA_BOARD_HOUSE, scope, { isShowLoading });
    return [
      { title: '新增房', isQuestionMark: true, data: cellsOf(newHouseLines, figures, scope.timeType) },
      { title: '库存房', isQuestionMark: true, data: cellsOf(stockLines, figures, scope.timeType) },
    ];
  },

  async getSurveyData(scope: BoardScope, isShowLoading = false): Promise<DataCard[]> {
    const figures = await post<SurveyFigures>(DEFAULT_API.DATA_BOARD_SURVEY, scope, { isShowLoading });
    return [
      { title: 'VR覆盖', isQuestionMark: true, data: cellsOf(vrLines, figures, scope.timeType) },
      { title: '实勘覆盖', isQuestionMark: true, data: cellsOf(surveyLines, figures, scope.timeType) },
    ];
  },
};
