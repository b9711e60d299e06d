/*
 * Turns the codes of house records into Chinese labels. The functions built with `namedBy` look a
 * code up in a table from here or from `houseTables`, and a missing or unknown code gives a
 * fallback text. Several codes at once pass through `codesOf`, are named one by one and then
 * joined. No state is kept between calls, so the labels depend on the tables alone.
 */
import {
  appliances,
  houseUsages,
  maintenance,
  orientations,
  propertyTypes,
  purchasePurposes,
  usageCategories,
} from './houseTables';
import { type Codes, codesOf, type Labels, namedBy, namedByNumber } from './labels';

/**
 * The shared table starts at 1. Without the added entry a 0 would read 暂无数据, like an unknown code,
 * and not 暂无.
 */
export const returnPropertyType = namedBy({ 0: '暂无', ...propertyTypes });

export const returnPropertyPurpose = namedBy({ 0: '暂无', ...purchasePurposes });

export const returnusage = namedBy({
  1: '居住用途的房屋',
  2: '工业用途的房屋',
  3: '商业用途的房屋',
  4: '文体娱乐设施',
  5: '政府和公用设施',
  6: '多功能建筑',
  99: '其他',
});

export const returnusagenew = namedBy(houseUsages);

/** Empty for a usage that has no categories. */
export const returnHouseUsageCategory = (code?: number | null) =>
  Object.values(usageCategories)
    .map((category) => category?.names[(code ?? Number.NaN) - category.first])
    .find(Boolean) ?? '';

/**
 * The code is the position in the list, so a new label belongs at the end; one put in between
 * would rename the codes after it.
 */
export const returntradeOwnerShip = namedBy([
  '商品房',
  '已购公房',
  '房改房',
  '售后公房',
  '公产房',
  '使用权(企业产)',
  '央产房',
  '经济适用房',
  '一类经济适用房',
  '二类经济适用房',
  '动迁安置房',
  '两限房',
  '地产房',
  '使用权',
  '乡产',
  '私产',
  '军产',
  '拆迁还建房',
  '集资房',
  '自住性商品房',
  '定向安置房',
  '公租房',
  '廉租房',
  '校产',
  '宗教产',
  '安居星商品房',
  '回迁房',
  '经济困难房',
  '平价房',
  '共有产权房',
  '拆迁安置房',
  '人才公寓',
  '宅基房',
  '保障性住房',
  '自建房',
]);

export const returpresentDetail = namedBy([
  '地下室',
  '露台',
  '阳台',
  '储藏室',
  '保姆室',
  '下沉式花园',
  '小院',
  '其他',
  '地下室及其他',
  '露台及其他',
  '阳台及其他',
  '储存室及其他',
  '保姆式及其他',
  '下沉式花园及其他',
  '小院及其他',
]);

/**
 * Looks up a code only if its type is number: 1 gives 联系不上业主, while the text "1" gives "-".
 */
export const showGiveUpReason = namedByNumber(
  [
    '业主临时爽约',
    '联系不上业主',
    '房源已售',
    '其他',
    '摄影师管理员取消订单',
    '超时未上传，系统自动退单',
    '举报房源审核通过',
    '无效房源审核通过',
    '房源进入资料盘',
    '删除实勘',
    '修改拍摄时间后未拍摄完成，次日7:00am自动退单',
  ],
  '-',
);

/**
 * Codes without a label drop out, and the fallback shows once none is left: for appliances
 * "1,4,99" gives 电视、空调, and "99" alone gives 暂无数据.
 */
const listedBy = (labels: Labels) => (codes?: Codes) =>
  codesOf(codes)
    .map((code) => labels[Number(code)])
    .filter(Boolean)
    .join('、') || '暂无数据';

export const appliancesShow = listedBy(appliances);

export const demandsShow = listedBy([
  '无要求',
  '单身',
  '朋友合租',
  '情侣',
  '一家人',
  '企业员工宿舍',
  '仅限女生',
  '上班族',
  '不住老人',
  '不养宠物',
]);

/** Words that already name an orientation stay as they are. */
export const orientationShow = (codes?: Codes) =>
  codesOf(codes)
    .map((code) => orientations[Number(code)] ?? (Number.isNaN(Number(code)) ? code : ''))
    .filter(Boolean)
    .join(' ') || '暂无';

/** The third of the building that a house lies in. */
export const floorLevelShow = namedBy({ 1: '低', 2: '中', 3: '高' }, '暂无');

/**
 * Flags fit as well as codes, because false counts as 0 and gives 否, and true counts as 1 and
 * gives 是.
 */
export const returnYorN = namedBy(maintenance.yesOrNo);
export const returnHorN = namedBy(['无', '有']);
export const returnWatchTime = namedBy(maintenance.inspectType);
export const returnstatus = namedBy(maintenance.houseState);
export const returnPaymentReqType = namedBy(maintenance.payConstraint);
/** Another requirement than those that have a code was written down. */
export const paymentRequirement = ({ payType, payConstraint }: { payType?: number; payConstraint?: string | null }) =>
  payConstraint && !payType ? `其他，${payConstraint}` : returnPaymentReqType(payType);

/**
 * The codes of this table start at 1, so a 0 gives 暂无数据 here, whereas it names the first label in
 * the tables written as lists.
 */
export const returnhouseHoldStatus = namedBy(maintenance.registerState);
export const returnpropertyYears = namedBy(maintenance.coreHousePropertyLimit);
export const returnmfitment = namedBy(maintenance.decorationState);
export const returnpledgeStatus = namedBy(maintenance.hasPledge);
export const returnpledageRepayment = namedBy(maintenance.pledageRepayment);
export const returnhasSchoolPlaces = namedBy(maintenance.hasSchoolPlaces);
export const returnrentPeriod = namedBy(maintenance.rentPeriod);
export const returnpayment = namedBy(maintenance.payment);
export const returnlevel = namedBy({ 1: 'A类', 2: 'B类', 3: 'C类', 4: 'D类' });
