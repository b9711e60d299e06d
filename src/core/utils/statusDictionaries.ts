/*
 * Gives status codes their labels and chip colours. Labels and colours are looked up separately by
 * the same code, so their tables must agree on what a code means; an unknown code gets a neutral
 * text or grey.
 */
import { customerGrades } from './houseTables';
import { namedBy } from './labels';

const ORANGE = '#FF6010';
const GREEN = '#3CB298';
const RED = '#E64340';
const GREY = '#999999';
const BLUE = '#337DE0';

export const returnCustomGrade = namedBy(customerGrades);
/**
 * Grade 4 has no entry and takes the grey fallback, as an unknown grade does.
 */
export const returnCustomGradeColor = namedBy({ 1: RED, 2: ORANGE, 3: BLUE }, GREY);

/** Survey orders: label, text colour, background. */
const SURVEY_STATES: Readonly<Record<number, readonly [label: string, color: string, background: string]>> = {
  0: ['待拍摄', '#FF6010', '#FFEFE7'],
  10: ['拍摄中', '#337DE0', '#E5EDF9'],
  20: ['拍摄完成', '#1E9BB8', '#E3F5F9'],
  21: ['待生成VR', '#7A5AE0', '#EFEBFC'],
  22: ['VR待审核', '#C98A00', '#FFF6DD'],
  25: ['审核驳回', '#E64340', '#FDECEC'],
  30: ['已完成', '#3CB298', '#E7F6F2'],
  40: ['已取消', '#999999', '#F2F2F2'],
  50: ['已退单', '#7D8794', '#EBEEF2'],
};
/**
 * Cuts one column out of the survey table as a table of its own: column 0 gives 待拍摄 for status 0
 * and 拍摄中 for 10. A new status therefore needs just one row.
 */
const surveyColumn = (column: number) =>
  Object.fromEntries(Object.entries(SURVEY_STATES).map(([status, look]) => [status, look[column]]));

export const showClainStatus = namedBy(surveyColumn(0), '-');
export const clainStatusColor = namedBy(surveyColumn(1), GREY);
export const clainStatusBackgroundColor = namedBy(surveyColumn(2), '#F2F2F2');

/**
 * Shared by reports and take-looks. The position is the code, and the colours of
 * `reportStatusColor` follow the same order, so both lists must change together.
 */
const REVIEW_STATES = ['待审核', '审核通过', '驳回', '无效'];

export const showReportStatus = namedBy(REVIEW_STATES, '-');
export const reportStatusColor = namedBy([ORANGE, GREEN, RED, GREY], GREY);

export const showTakeLookStatus = namedBy(REVIEW_STATES, '');
export const takeLookStatusColor = reportStatusColor;

/** The stage chip of a report: grey once its time is over. */
export const takeLookStatusTextColor = (stage: number, isOverTime = false) =>
  isOverTime ? GREY : reportStatusColor(stage);
/**
 * Stage 3 has no background of its own and gets the same grey as a report whose time is over.
 */
export const takeLookStatusBGColor = (stage: number, isOverTime = false) =>
  isOverTime ? '#F2F2F2' : namedBy(['#FFEFE7', '#E7F6F2', '#FDECEC'], '#F2F2F2')(stage);

/** Subscriptions count otherwise than reports: 1 is sent back, 2 has passed. */
export const showDeclarationStatus = namedBy(
  { 0: '待审核', 1: '驳回', 2: '审核通过', 3: '无效', 5: '退单中', 6: '已退单' },
  '-',
);
/**
 * Follows the codes of subscriptions, so 1 is red and 2 green, the reverse of `reportStatusColor`.
 * Codes 3 and 6 fall back to grey.
 */
export const reportDeclarationColor = namedBy({ 0: ORANGE, 1: RED, 2: GREEN, 5: ORANGE }, GREY);

export const showNewHouseBrandName = namedBy(['经纪人报备', '全员联动', '直播获客', '渠道分销'], '暂无');
export const newHouseBrandNameColor = namedBy([BLUE, ORANGE, RED, GREEN], GREY);

export const returnTakeLookBonusColor = namedBy({ 10: ORANGE, 20: ORANGE, 30: RED, 40: BLUE, 50: GREEN }, GREY);
