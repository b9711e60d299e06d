/** The papers by which a seller proves who he is, by what he is. */
export const identityTypes: Record<'个人' | '公司', readonly string[]> = {
  个人: [
    '身份证',
    '户口本',
    '军/警官证',
    '护照',
    '港澳台通行证',
    '工作居住证或暂住证',
    '香港居民身份证',
    '澳门身份证',
    '台胞证',
    '来往大陆通行证',
    '旅行证',
    '军(警)身份证',
    '军官退休证',
    '警官退休证',
    '文职干部证',
    '文职干部退休证',
    '士兵证',
    '其他',
  ],
  公司: ['统一社会信用代码', '法人身份证', '公司营业执照', '公司组织机构代码证', '商业登记证', '注册证', '其他'],
};

export const nationalities = ['中国大陆', '中国港澳台', '外籍'];
