/**
 * Holds the answers of the survey's choices and the names of its taxes. The exported lists put
 * '请选择' before each set of answers, so '购买' moves from index 0 to position 1. Codes are derived
 * from these positions, so reordering or inserting answers changes what existing codes read as.
 */
const choices = {
  propertyNature: ['商品房', '房改房', '经济适用房', '动迁安置房', '集资房', '其他'],
  getMethod: ['购买', '继承', '赠与', '拍卖', '拆迁安置', '其他'],
  propertyOwners: ['1人', '2人', '3人', '4人及以上'],
  consensus: ['已协商一致', '未协商一致'],
  certificateType: ['不动产权证', '房产证和土地证', '仅有购房合同', '其他'],
  certificateLocation: ['业主手中', '银行抵押', '开发商处', '尚未办理'],
  taxPayment: ['各付各税', '买方承担', '卖方承担'],
  isOnly: ['是', '否'],
  loanSituation: ['无贷款', '商业贷款', '公积金贷款', '组合贷款'],
  isRepay: ['可自行还款', '需垫资还款', '可带押过户'],
  degreeSituation: ['未使用', '已使用', '无学位'],
  householdRegistration: ['无户口', '有户口可迁出', '有户口不迁出'],
  deliveryInstructions: ['随时交房', '过户后交房', '租约到期后交房', '协商交房'],
  claim: ['全款', '可贷款', '均可'],
  saleMotivation: ['置换', '资金周转', '投资变现', '工作调动', '其他'],
  currentRegion: ['本小区', '本区', '本市其他区', '外地'],
  ownerCommission: ['不给佣金', '1%以内', '1%', '1%以上'],
};

export type SurveyPicker = keyof typeof choices;

/** The answers of the survey information; the code of an answer is its position, the first stands for none. */
export const surveyPickerEnum = Object.fromEntries(
  Object.entries(choices).map(([key, answers]) => [key, ['请选择', ...answers]]),
) as Record<SurveyPicker, string[]>;

/**
 * No placeholder stands first here: answerOf reads tax 3 at index 2, '土地出让金'.
 */
export const surveyTaxes = ['增值税', '个税', '土地出让金', '土地收益金', '免税'];
