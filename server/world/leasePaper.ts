/*
 * Turns the stored entries of a rental contract into readable text: one line for each party and a
 * numbered list of articles. The entries arrive as a JSON string, and small helpers inside
 * `leaseLines` read them by key, translate codes through the dictionaries and drop sentences whose
 * entries are blank. Articles left without a sentence vanish before the numbers are given.
 */
import { leaseDictionaries } from '@/core/leaseDictionaries';
import type { RentContractCustomer, RentContractRecord } from '@/services/onlineSignRecords';

/**
 * Keyed by the party's `type`; the position in each pair is the `side` that `personLine` is given,
 * 0 for the owner and 1 for the tenant.
 */
const roles: Record<string, [owner: string, tenant: string]> = {
  ow: ['出租方', '承租方'],
  gy: ['共同出租方', '共同承租方'],
  dl: ['出租方代理人', '承租方代理人'],
};

const personLine =
  (side: 0 | 1) =>
  ({ type, name, cardType, cardValue, phone, address }: RentContractCustomer) =>
    `${roles[type]?.[side]}：${name}（${cardType} ${cardValue}，电话 ${phone}，通讯地址 ${address}）`;

/** The terms of a rental as its parties read them; what was not agreed is left out. */
export function leaseLines({ value, contractBase }: RentContractRecord) {
  // A stored `null` becomes an empty object, but text that is not valid JSON throws.
  const values: Record<string, unknown> = JSON.parse(value) ?? {};
  // Missing entries and mere spaces become an empty string, which `clause` takes as not agreed.
  // The number 0 becomes "0" and so counts as agreed.
  const text = (key: string) => String(values[key] ?? '').trim();
  const payType = (key: string) =>
    leaseDictionaries.rentPayTypeArr.find(({ value: code }) => String(code) === text(key))?.text ?? '';
  // The entry is a comma-separated list of keys. The names come out in the dictionary's order,
  // whatever order they were entered in, and unknown keys are passed over.
  const items = (key: string) =>
    leaseDictionaries.expenseBearingItems
      .filter((item) => text(key).split(',').includes(item.key))
      .map(({ name }) => name)
      .join('、');
  /** A sentence stands there only with all that it is about. */
  const clause = (keys: string, sentence: string) => (keys.split(' ').every(text) ? sentence : '');
  // Only the amount decides whether the sentence appears; the way of payment is added just when it
  // was entered.
  const fee = (payer: string, [amount, capitals, way]: string[]) =>
    clause(
      amount,
      `${payer}支付居间代理费 ${text(amount)} 元（${text(capitals)}）${text(way) && `，以${payType(way)}支付`}。`,
    );

  // Each inner array is one article. Sentences outside `clause` and `fee` are printed even with
  // blank entries. All of them are built before `clause` decides, which works because `text` gives
  // an empty string for a missing key.
  const articles = [
    [
      `房屋坐落于${text('c1_1_1')}${text('c1_1_2')}，建筑面积 ${text('c1_2')} 平方米。`,
      clause('c1_3', `所有权证书编号：${text('c1_3')}。`),
      clause('c1_4', `房屋来源：${text('c1_4')}。`),
      clause('c1_5', `房屋所有权人：${text('c1_5')}。`),
      clause('c1_6', `该房屋${text('c1_6') === '2' ? '已' : '未'}设定抵押。`),
    ],
    [
      `房屋用于${text('c2_1')}。`,
      clause('c2_2 c2_3', `居住人数为 ${text('c2_2')} 人，最多不超过 ${text('c2_3')} 人。`),
    ],
    [
      `租赁期限自${text('c3_1_1')}起至${text('c3_1_2')}止。`,
      clause('c3_2', `房屋交付条件：${text('c3_2')}。`),
      clause('c3_3', `交付完成条件：${text('c3_3')}。`),
    ],
    [
      `租金标准为每月人民币 ${text('c4_1')} 元（${text('c4_2')}），押 ${text('c4_4')} 付 ${text('c4_5')}。`,
      clause('c4_3', `租金以${payType('c4_3')}支付。`),
      clause('c4_6', `各期租金支付日期：${text('c4_6')}。`),
      clause('c4_7', `押金为人民币 ${text('c4_7')} 元（${text('c4_8')}）。`),
    ],
    [clause('c5_1', `出租方承担：${items('c5_1')}。`), clause('c5_3', `承租方承担：${items('c5_3')}。`)],
    [fee('出租方', ['c6_1', 'c6_2', 'c6_3']), fee('承租方', ['c6_4', 'c6_5', 'c6_6'])],
    [
      clause(
        'c9_1 c9_2',
        `一方提前退租的，应提前 ${text('c9_1')} 日告知守约方，且支付 ${text('c9_2')} 个月的租金作为违约金。`,
      ),
    ],
    [
      clause('c10_1', `出租方违约的，支付 ${text('c10_1')} 个月的租金作为违约金支付给承租方。`),
      clause('c10_2', `承租方违约的，支付 ${text('c10_2')} 个月的租金作为违约金支付给出租方。`),
      clause('c10_3', `未按时交付或返还房屋的，支付 ${text('c10_3')} 个月的租金作为违约金。`),
    ],
    [clause('c12', `其他事项：${text('c12')}`)],
    ['本合同自各方签字或盖章之日起生效，一式三份，各方各执一份。'],
  ];
  // Numbers are given after the empty articles are gone, so they have no gaps: if nothing was
  // agreed on expenses, the agency fees move up from sixth to fifth. There are ten numerals for
  // ten articles, so an eleventh would need another way of numbering.
  return {
    parties: [...contractBase.customersSealer.map(personLine(0)), ...contractBase.customersBuyer.map(personLine(1))],
    terms: articles
      .map((sentences) => sentences.join(''))
      .filter(Boolean)
      .map((article, index) => `第${'一二三四五六七八九十'[index]}条 ${article}`),
  };
}
