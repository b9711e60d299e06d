interface OptionList {
  /** The title of the picker. */
  name: string;
  data: { label: string; value: number | boolean }[];
}

const ETHNIC_GROUPS =
  '汉族,蒙古族,回族,藏族,维吾尔族,苗族,彝族,壮族,布依族,朝鲜族,满族,侗族,瑶族,白族,土家族,哈尼族,哈萨克族,傣族,黎族,傈僳族,佤族,畲族,高山族,拉祜族,水族,东乡族,纳西族,景颇族,柯尔克孜族,土族,达斡尔族,仫佬族,羌族,布朗族,撒拉族,毛南族,仡佬族,锡伯族,阿昌族,普米族,塔吉克族,怒族,乌孜别克族,俄罗斯族,鄂温克族,德昂族,保安族,裕固族,京族,塔塔尔族,独龙族,鄂伦春族,赫哲族,门巴族,珞巴族,基诺族,其他,外国血统中国籍人士,外国人士';

const numbered = (first: number, labels: string[]) => labels.map((label, index) => ({ label, value: first + index }));

/** What an applicant chooses from, with the codes that the platform stores. */
export const registerOptionLists = {
  typeList: {
    name: '最高学历',
    data: numbered(0, [
      '大专以下',
      '专科 (统招)',
      '本科 (统招)',
      '硕士研究生 (统招)',
      '博士研究生 (统招)',
      '本科 (非统招)',
      '硕士研究生 (非统招)',
      '博士研究生 (非统招)',
      '国外学历',
    ]),
  },
  isGraduateList: {
    name: '是否毕业',
    data: [
      { label: '已毕业', value: true },
      { label: '未毕业', value: false },
    ],
  },
  accountTypeList: { name: '户口类型', data: numbered(0, ['本地城镇', '本地农村', '外埠城镇', '外埠农村']) },
  /** The first 56 are numbered as in GB/T 3304. */
  clanTypeList: { name: '民族', data: numbered(1, ETHNIC_GROUPS.split(',')) },
  maritalStatusList: { name: '婚姻状况', data: numbered(0, ['已婚', '未婚', '其他']) },
  certificateTypeList: { name: '证件类型', data: numbered(1, ['身份证', '护照']) },
} satisfies Record<string, OptionList>;

const IDENTITY_CARD = 1;
export const CERTIFICATE_PICTURES = 2;

const REQUIRED = [
  'name',
  'clanType',
  'maritalStatus',
  'accountType',
  'provinceId',
  'address',
  'certificateType',
  'certificateNumber',
  'age',
  'birthday',
  'type',
  'school',
  'major',
  'graduateDate',
  'isGraduate',
] as const;

/** Codes begin at 0 and "not yet graduated" is an answer, so an entry is missing only when it has no text. */
export function isApplicationComplete(
  entries: Partial<Record<(typeof REQUIRED)[number], unknown>> & { attachmentUrlList?: unknown[] | null },
) {
  return (
    REQUIRED.every((key) => String(entries[key] ?? '').trim() !== '') &&
    entries.attachmentUrlList?.length === CERTIFICATE_PICTURES
  );
}

/** Of the certificates only the identity card has a number that can be checked. */
export const needsIdentityCard = ({ certificateType }: { certificateType?: number | string }) =>
  Number(certificateType) === IDENTITY_CARD;
