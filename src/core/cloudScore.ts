/** What an agent's work is rated by, each with its most, in the order of the axes. */
export const cloudScoreDimensions = {
  基础素质: 105,
  服务质量: 100,
  平台合作: 215,
  平台参与: 120,
  行业影响: 116,
} as const;

/**
 * Derived from the keys above, so that renaming a dimension there makes the compiler report each
 * analysis entry that still has the old name.
 */
export type CloudScoreDimension = keyof typeof cloudScoreDimensions;

/**
 * The sum of the five maxima: 105 + 100 + 215 + 120 + 116 = 656. It is written out, not computed,
 * so it has to change together with them.
 */
export const HIGHEST_CLOUD_SCORE = 656;

/** The dimensions in the order of their analysis, each with its field in the reply and the items that it consists of. */
export const cloudScoreAnalysis = [
  {
    name: '基础素质',
    field: 'basicScoreInfoVO',
    items: [
      { name: '教育背景', score: 'educationScore', change: 'educationScoreChange', total: 30 },
      { name: '从业时间', score: 'workScore', change: 'workScoreChange', total: 40 },
      { name: '执照认证', score: 'certificateScore', change: 'certificateScoreChange', total: 15 },
      { name: '信息完善', score: 'headPhotoScore', change: 'headPhotoChange', total: 20 },
    ],
  },
  {
    name: '行业影响',
    field: 'effectScoreInfoVO',
    items: [
      { name: '带看量', score: 'takeLookScore', change: 'takeLookNumScoreChange', total: 20 },
      { name: '成交量', score: 'signContractScore', change: 'signContractScoreChange', total: 30 },
      { name: '跟进房源', score: 'followScore', change: 'followNumScoreChange', total: 50 },
      { name: '委托量', score: 'delegatScore', change: 'delegatNumScoreChange', total: 16 },
    ],
  },
  {
    name: '平台参与',
    field: 'joinScoreInfoVO',
    items: [
      { name: '房源视频上传', score: 'uploadVideoScore', change: 'uploadVideoScoreChange', total: 50 },
      { name: '楼盘字典贡献', score: 'estateFieldScore', change: 'estateFieldScoreChange', total: 20 },
      { name: 'Pelqo学堂', score: 'pqCollegeScore', change: 'pqCollegeScoreChange', total: 50 },
    ],
  },
  {
    name: '平台合作',
    field: 'cooperationScoreInfoVO',
    items: [
      { name: '信用分', score: 'creditScore', change: 'creditScoreChange', total: 120 },
      { name: '房源验真', score: 'houseVerifyTruthScore', change: 'houseVerifyTruthScoreChange', total: 20 },
      { name: '我房他售', score: 'myHouseHeSellScore', change: 'myHouseHeSellScoreChange', total: 40 },
      { name: '房源维护', score: 'houseMaintainScore', change: 'houseMaintainScoreChange', total: 35 },
    ],
  },
  {
    name: '服务质量',
    field: 'qualityScoreInfoVO',
    items: [
      { name: '客户评价', score: 'customerCommentsScore', change: 'customerCommentsScoreChange', total: 50 },
      { name: '维护好房源', score: 'goodHouseScore', change: 'goodHouseScoreChange', total: 50 },
    ],
  },
] as const satisfies {
  /**
   * The compiler checks that a name is a known dimension, but not that each dimension occurs, or
   * occurs once. Nor does it add up the items: their totals have to make the dimension's maximum
   * by hand, as 30 + 40 + 15 + 20 = 105 for the first entry. The analysis has an order of its own,
   * so match the two tables by name and not by position. Because of "as const" the field names
   * stay literal types, which code that reads the reply can use as keys.
   */
  name: CloudScoreDimension;
  field: string;
  items: { name: string; score: string; change: string; total: number }[];
}[];
