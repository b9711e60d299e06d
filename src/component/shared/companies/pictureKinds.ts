/** Of a company, in the order in which they are shown. */
export const certificateTypeEnum = [
  { key: 1, title: '法人证件照(正面)' },
  { key: 3, title: '法人证件照(反面)' },
  { key: 4, title: '营业执照' },
  { key: 5, title: '对公账号' },
  { key: 7, title: '加盟合同' },
];

/** Of a company as its owner reads them. */
export const ownerCertificateTypes = [
  { key: 4, title: '营业执照上传' },
  { key: 1, title: '法人证件照 (正面)' },
  { key: 3, title: '法人证件照 (反面)' },
  { key: 5, title: '对公账户上传' },
  { key: 6, title: '股东授权书' },
  { key: 7, title: '加盟合同' },
  { key: 2, title: '公司公章' },
];

/** The same numbers mean something else for a store. */
export const attachmentEnum = [
  { key: 4, title: '店面合同' },
  { key: 5, title: '门店门头' },
  { key: 6, title: '地址照' },
  { key: 7, title: '经纪人合照' },
];
