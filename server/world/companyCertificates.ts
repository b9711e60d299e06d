import dayjs from 'dayjs';
import { companies } from './companyApplications';
import type { Company } from './companyReviews';
import { pdfFile } from './pdf';
import type { User } from './people';
import { recordsOf } from './recordsOf';
import { stores } from './stores';
import type { World } from './world';

/** What a company has proved to the signing service, in the codes that the app reads. */
interface Certificate {
  /** 0 nothing yet, -1 it was refused, 1 under review, 100 certified. */
  certStatus: 0 | -1 | 1 | 100;
  /** 99: contracts are signed in its name. */
  authStatus: 0 | 99;
  reason?: string;
  /** When the authorisation was given. */
  authorisedAt?: number;
  pdfId?: string;
}

const REFUSED = '营业执照上的法定代表人与提交的信息不一致，请核对后重新认证';

/** By the company's id. */
const certificates = recordsOf(({ today }) => {
  const authorised = (): Certificate => ({ certStatus: 100, authStatus: 99, authorisedAt: today - 300 * 86_400_000 });
  return new Map<string, Certificate>([
    ['c1', authorised()],
    ['c2', authorised()],
    ['c3', { certStatus: -1, authStatus: 0, reason: REFUSED }],
    ['c4', authorised()],
  ]);
});

export function certificateOf(world: World, companyId: string): Certificate {
  const held = certificates(world);
  const certificate = held.get(companyId) ?? { certStatus: 0, authStatus: 0 };
  held.set(companyId, certificate);
  return certificate;
}

/** Has proved itself and given its authorisation: its rentals are signed online. */
export const isCertified = (world: World, companyId: string) => certificates(world).get(companyId)?.authStatus === 99;

/** Those that somebody has to certify: an owner the company of his store, the administrator all of them. */
export function companiesOf(world: World, { role, storeId }: User) {
  const own = stores.filter(({ id }) => role === 'SA' || (role === 'S' && id === storeId));
  const ids = new Set(own.map(({ companyId }) => companyId));
  return companies(world).filter(({ id }) => ids.has(id));
}

const numberOf = (company: Company, { authorisedAt }: Certificate) =>
  `SQ${dayjs(authorisedAt).format('YYYYMMDD')}${company.uccCode.slice(-6)}`;

/** By which the company lets contracts be signed in its name; it is written when somebody first wants to read it. */
export function agreementOf(world: World, company: Company) {
  const certificate = certificateOf(world, company.id);
  if (!certificate.authorisedAt) return undefined;
  const number = numberOf(company, certificate);
  certificate.pdfId ??= world.upload(
    pdfFile('线上签约授权协议', [
      `协议编号：${number}`,
      `授权方：${company.name}`,
      `统一社会信用代码：${company.uccCode}`,
      `法定代表人：${company.legalPerson}`,
      '',
      '第一条 授权方同意其门店经纪人通过平台线上签署房屋租赁及买卖合同，并在合同上使用授权方的电子签章。',
      '第二条 电子签章仅用于授权方门店所签的合同。授权方可随时书面撤回授权，撤回前已签署的合同不受影响。',
      '',
      `签署日期：${dayjs(certificate.authorisedAt).format('YYYY年MM月DD日')}`,
    ]),
  );
  return { number, pdfId: certificate.pdfId };
}

const steps = {
  certify: { title: '企业实名认证', button: '提交认证', done: '资料已提交，等待审核' },
  review: { title: '认证进度', button: '查询审核结果', done: '审核通过，企业已认证' },
  authorise: { title: '线上签约授权', button: '同意并签署授权协议', done: '授权成功' },
};

/** Leads the company on by one step, if it still stands before that. */
function takeStep(certificate: Certificate, step: keyof typeof steps) {
  const { certStatus } = certificate;
  if (step === 'certify' && certStatus < 1) Object.assign(certificate, { certStatus: 1, reason: undefined });
  if (step === 'review' && certStatus === 1) certificate.certStatus = 100;
  if (step === 'authorise' && certStatus === 100)
    Object.assign(certificate, { authStatus: 99, authorisedAt: Date.now() });
}

/** The path of the page on which the company takes a step. */
export function pageOfStep(world: World, company: Company, step: keyof typeof steps) {
  const certificate = certificateOf(world, company.id);
  return world.links.create({
    ...steps[step],
    lines: [company.name, `统一社会信用代码：${company.uccCode}`, `法定代表人：${company.legalPerson}`],
    tells: 'Certificate',
    act: () => takeStep(certificate, step),
  });
}
