import dayjs from 'dayjs';
import type { ApprovalKind } from './approvals';
import { DAY } from './houses';
import { regions } from './regions';
import { brands } from './stores';
import type { World } from './world';

/** The numbers of the pictures' kinds, as those who look at them group them. */
type Pictures = Partial<Record<number, string[]>>;

interface CompanyAccount {
  /** 0 Alipay, 1 WeChat, 2 of a company, 3 of a person. */
  type: number;
  isDefault: boolean;
  /** What is paid there: 1 rentals, 2 new homes. */
  houseType: 1 | 2;
  bank: string;
  branch?: string;
  holder: string;
  number: string;
}

/** A company that wants to join the network. */
export interface CompanyApplication {
  id: string;
  name: string;
  uccCode: string;
  legalPerson: string;
  phone: string;
  identityNumber: string;
  brandId: string;
  tradeAreaId: string;
  address: string;
  accounts: CompanyAccount[];
  pictures: Pictures;
}

/** A store that it wants to open. */
interface StoreApplication {
  id: string;
  company: CompanyApplication;
  name: string;
  /** In m². */
  area: number;
  term: [from: string, to: string];
  /** In 万 a year. */
  rent: number;
  tradeAreaId: string;
  address: string;
  pictures: Pictures;
}

export const companyReviews: ApprovalKind<CompanyApplication> = { ended() {} };
export const storeReviews: ApprovalKind<StoreApplication> = { ended() {} };

interface Applicant extends Pick<CompanyApplication, 'name' | 'uccCode' | 'legalPerson' | 'phone' | 'identityNumber'> {
  place: string;
  address: string;
  storeAddress: string;
  hasAccounts: boolean;
}

const applicants: Applicant[] = [
  {
    name: '苏州安栖房产经纪有限公司',
    uccCode: '91320594MA1W7XK35Q',
    legalPerson: '沈伟民',
    phone: '13962184071',
    identityNumber: '320502198203112417',
    place: '湖东',
    address: '苏州大道东 398 号 2 幢 901 室',
    storeAddress: '星湖街 328 号 105 室',
    hasAccounts: true,
  },
  {
    name: '苏州新巢不动产代理有限公司',
    uccCode: '91320508MA20KP4T6H',
    legalPerson: '吴晓岚',
    phone: '13771934382',
    identityNumber: '320586197911122448',
    place: '平江新城',
    address: '人民北路 1188 号 206 室',
    storeAddress: '平泷路 251 号 1 层',
    hasAccounts: true,
  },
  {
    name: '昆山宜住房地产经纪有限公司',
    uccCode: '91320583MA1YD92M0E',
    legalPerson: '赵启明',
    phone: '13862604693',
    identityNumber: '320583198606132431',
    place: '玉山',
    address: '前进西路 566 号 1 层',
    storeAddress: '震川西路 111 号 108 室',
    hasAccounts: false,
  },
];

const accountsOf = ({ name, legalPerson }: Applicant): CompanyAccount[] => [
  {
    type: 3,
    isDefault: false,
    houseType: 1,
    bank: '招商银行',
    holder: legalPerson,
    number: '6214835120766028',
  },
  {
    type: 2,
    isDefault: true,
    houseType: 2,
    bank: '中国建设银行',
    branch: '苏州工业园区支行',
    holder: name,
    number: '32201988636051504178',
  },
];

const tradeAreaNamed = (name: string) =>
  regions.flatMap(({ areas }) => areas.flatMap(({ tradeAreas }) => tradeAreas)).find((each) => each.name === name)
    ?.id ?? '';

function companyOf(applicant: Applicant, index: number): CompanyApplication {
  const { place, storeAddress, hasAccounts, ...company } = applicant;
  const paper = (number: number, sheet: number) => `document-${600 + index * 10 + number}-${sheet}`;
  return {
    ...company,
    id: String(610_001 + index),
    brandId: brands[index % brands.length].id,
    tradeAreaId: tradeAreaNamed(place),
    accounts: hasAccounts ? accountsOf(applicant) : [],
    pictures: {
      1: [paper(0, 4)],
      3: [paper(1, 4)],
      4: [paper(0, 2)],
      ...(hasAccounts && { 5: [paper(0, 1)] }),
      7: [paper(1, 1), paper(2, 1)],
    },
  };
}

function storeOfCompany(company: CompanyApplication, index: number, today: number): StoreApplication {
  const { place, storeAddress } = applicants[index];
  const seed = 80 + index * 5;
  const begin = dayjs(today).startOf('month');
  return {
    id: String(620_001 + index),
    company,
    name: `${place}${index ? '' : '二'}店`,
    area: 85 + index * 22,
    term: [begin.format('YYYY-MM-DD'), begin.add(3, 'year').subtract(1, 'day').format('YYYY-MM-DD')],
    rent: 12.6 + index * 3,
    tradeAreaId: company.tradeAreaId,
    address: storeAddress,
    pictures: {
      4: [`document-${seed}-1`, `document-${seed + 1}-1`],
      5: [`store-${seed}`, `store-${seed + 1}`],
      6: [`store-${seed + 2}`],
      7: [`store-${seed + 3}`],
    },
  };
}

/** The specialists of the expansion hand both in, and their head decides. */
export function seedCompanyApplications(world: World) {
  const { approvals, staff, today } = world;
  const applicant = staff.find(({ role }) => role === 'TZZY');
  const head = staff.find(({ role }) => role === 'TZZJ');
  if (!applicant) return;
  const steps = [{ roles: ['TZZJ'], at: 'office' as const }];
  applicants.forEach((one, index) => {
    const company = companyOf(one, index);
    const at = today - (index + 1) * DAY + (10 + index) * (DAY / 24);
    const ofCompany = approvals.open(companyReviews, {
      type: 17,
      applicant,
      about: company,
      content: `${company.name}申请加盟`,
      steps,
      at,
    });
    const store = storeOfCompany(company, index, today);
    const ofStore = approvals.open(storeReviews, {
      type: 18,
      applicant,
      about: store,
      content: `${company.name}申请开设${store.name}`,
      steps,
      at: at + DAY / 24,
    });
    if (index < 2) return;
    approvals.finishStep(ofCompany, { passed: true }, head, at + DAY / 12);
    approvals.finishStep(
      ofStore,
      { passed: false, reason: '店面合同缺少出租方签名，请补齐后重新提交' },
      head,
      at + DAY / 8,
    );
  });
}
