/*
 * Makes up what there is to know about admission to a school, partly from its own record and
 * partly from random draws seeded with its id, so the same school gets the same draws on each
 * call.
 */
import type { School } from './communities';
import { seeded } from './random';

/** What parents ask about a school. */
export function schoolFacts({ id, schoolName, tradeName, districtName, schoolPeriodTextList }: School) {
  // One sequence feeds all the draws: another draw put in between changes those after it, such as
  // the address.
  const random = seeded(Number(id) + 3);
  const isPublic = random.chance(0.8);
  const classes = random.int(4, 12);
  const year = new Date().getFullYear();
  return {
    publicOrPrivate: isPublic,
    featureTypeTextList: [random.pick(['市重点', '区重点']), ...(random.chance(0.5) ? ['寄宿制'] : [])],
    contact: `0512-6${random.int(1_000_000, 9_999_999)}`,
    address: `${districtName}${tradeName}学府路${random.int(6, 288)}号`,
    enrollmentScope: isPublic
      ? `${tradeName}商圈内的住宅小区，以教育部门当年公布的学区划分为准。`
      : `面向${districtName}招生，报名人数超过计划时电脑派位。`,
    enrollmentPlan: `${year}年计划招收${schoolPeriodTextList[0]}一年级${classes}个班，每班不超过45人。`,
    enrollmentCondition: isPublic ? '户籍与房产证地址一致，房产证满一年；同一套住房六年内只安排一户入学。' : '',
    enrollmentTime: `${year}年5月20日至5月31日网上报名，6月中旬现场核验材料。`,
    schoolName,
    schoolPeriodTextList,
  };
}
