/** What agents write about a house, in the order it is read. */
export const sellingPointNames = {
  core: '核心卖点',
  suitablePopulation: '适宜人群',
  renovation: '装修描述',
  houseType: '户型介绍',
  blockDescribe: '小区介绍',
  salesDetails: '售房详情',
  educationInfo: '教育配套',
  ownershipMortgage: '权属抵押',
  periphery: '周边配套',
  taxAnalysis: '税费解析',
  traffic: '交通出行',
} as const;

export interface SellingPointReason {
  type: string;
  content: string;
}

/** Those that were written. */
export const sellingPointsOf = (written: { [field in keyof typeof sellingPointNames]?: string | null } = {}) =>
  Object.entries(sellingPointNames).flatMap(([field, type]): SellingPointReason[] => {
    const content = written[field as keyof typeof sellingPointNames];
    return content ? [{ type, content }] : [];
  });
