/*
 * Writes a contract out as lines of Chinese text and lays those out as a PDF. The page count, the
 * first paper and the paper of a change all draw on the same list of lines, so a line added there
 * shows in each of them. The ids of uploaded papers are kept on the contract itself, which makes
 * the first reading the moment at which the text is fixed.
 */
import dayjs from 'dayjs';
import { config } from '@/core/config';
import { type Contract, type ContractKind, type ContractParty, timeOfStep } from './contracts';
import type { House } from './houses';
import { leaseLines } from './leasePaper';
import { yuan } from './money';
import { pagesOf, pdfFile } from './pdf';
import { storeOf } from './stores';
import type { World } from './world';

const titles: Record<ContractKind, string> = { sale: '房屋买卖合同', rent: '房屋租赁合同', deposit: '定金合同' };
/**
 * The owner's word comes first and the customer's second; the party lines pick by that place.
 */
const sides: Record<ContractKind, [owner: string, customer: string]> = {
  sale: ['出卖方', '买受方'],
  rent: ['出租方', '承租方'],
  deposit: ['业主', '客户'],
};

/** The address on the certificate. */
export function propertyAddressOf({ community, building, unitId, door }: House) {
  // A house whose unit is not found in its building gets an address without one, not the word
  // "undefined".
  const { unit = '' } = building.units.find(({ id }) => id === unitId) ?? {};
  return `${community.area.name}${community.address}${building.index}${unit}${door}室`;
}

/**
 * Each list starts at the second article, because the first, on the house and its area, is put
 * before it when the lines are gathered. The price comes in as text that is already formatted.
 */
const termsOf: Record<ContractKind, (price: string) => string[]> = {
  sale: (price) => [
    `第二条 成交价格为人民币 ${price} 元，由资金监管账户支付。该价格包含房屋所有权、土地使用权及附属设施设备、固定装修。`,
    '第三条 定金：买受方于本合同签订当日向出卖方支付定金人民币伍万元整，房屋过户时抵作房款。',
    '第四条 首付款：买受方于签约后十五个工作日内将首付款存入资金监管账户。',
    '第五条 贷款：买受方以商业贷款或公积金贷款支付剩余房款的，应于签约后十个工作日内提交全部申请材料。贷款未获批准或不足额的，买受方应于过户前以自有资金补足。',
    '第六条 过户：双方于签约后三十个工作日内共同向不动产登记机构申请办理过户手续。',
    '第七条 交付：房屋于过户后七日内交付，双方共同查验房屋、设施设备及水表、电表、燃气表读数，并签署房屋交接单。',
    '第八条 费用：交付前的物业服务费、水费、电费、燃气费、有线电视费由出卖方承担，交付后由买受方承担。',
    '第九条 税费：买卖双方按国家及地方规定各自承担应缴纳的税费；另有约定的，从其约定。',
    '第十条 户口：出卖方应于过户后三十日内迁出该房屋所附着的全部户口。逾期未迁出的，每逾期一日按成交价格的万分之五支付违约金。',
    '第十一条 权属保证：出卖方保证该房屋权属清晰，无查封、无其他共有人异议，不存在未告知的租赁关系。因权属瑕疵造成买受方损失的，由出卖方赔偿。',
    '第十二条 抵押：该房屋设有抵押的，出卖方应于申请过户前还清贷款并办理抵押注销登记。',
    '第十三条 维修资金：该房屋已缴存的住宅专项维修资金随房屋所有权同时转移给买受方，不另行结算。',
    '第十四条 逾期付款：买受方逾期付款的，每逾期一日按应付未付款项的万分之五向出卖方支付违约金；逾期超过三十日的，出卖方有权解除合同。',
    '第十五条 逾期交房：出卖方逾期交付房屋的，每逾期一日按已收房款的万分之五向买受方支付违约金；逾期超过三十日的，买受方有权解除合同。',
    '第十六条 解除：一方依约解除合同的，应以书面形式通知对方，违约方按成交价格的百分之十承担违约责任。',
    '第十七条 不可抗力：因不可抗力不能履行合同的，双方应及时通知对方，并于十五日内提供证明，互不承担违约责任。',
    '第十八条 经纪服务：经纪方提供房源核验、签约、贷款及过户协助服务，服务费由双方于签约当日按约定支付。',
    '第十九条 通知：双方在本合同中所留的联系电话和地址为有效送达方式，变更时应于三日内书面告知对方及经纪方。',
    '第二十条 争议：因本合同发生的争议，由双方协商解决；协商不成的，向房屋所在地人民法院提起诉讼。',
    '第二十一条 附件：房屋所有权证复印件、双方身份证明复印件、设施设备清单为本合同附件，与本合同具有同等法律效力。',
    '第二十二条 资金监管：买受方的房款在过户完成前由监管银行保管。过户完成后，监管银行于三个工作日内将房款划入出卖方账户；合同解除的，房款原路退回买受方。',
    '第二十三条 补充约定：房屋内的中央空调、地暖、整体橱柜及卫浴设备随房屋一并交付，出卖方保证交付时均可正常使用；其余可移动家具、家电由出卖方于交付前搬离。',
    '第二十四条 信息保护：经纪方及双方对在交易中知悉的对方个人信息负有保密义务，未经同意不得向第三方提供，法律另有规定的除外。',
    '第二十五条 本合同自各方签字或盖章之日起生效，一式三份，各方各执一份。',
  ],
  rent: (price) => [
    `第二条 月租金为人民币 ${price} 元，押一付三。`,
    '第三条 租赁期限为一年，自交付之日起计算。',
    '第四条 租赁期内的物业、水电费用由承租方承担。',
    '第五条 本合同自各方签字或盖章之日起生效，一式三份，各方各执一份。',
  ],
  deposit: (price) => [
    `第二条 客户向业主支付定金人民币 ${price} 元。`,
    '第三条 双方于十五日内签订买卖合同，定金抵作房款。',
    '第四条 客户违约的，定金不予退还；业主违约的，双倍返还定金。',
    '第五条 本合同自各方签字或盖章之日起生效，一式三份，各方各执一份。',
  ],
};

/** All that its parties agree on. */
export function linesOf(contract: Contract) {
  const { kind, number, parties, house, price, draft, agent, storeId } = contract;
  // Without a draft this is undefined, and the parties and general terms below are used instead.
  const lease = draft && leaseLines(draft.record);
  // A joint owner gets the same word as the main one; only an agent's is longer. The customer's
  // agent in a sale is written as 买受方代理人.
  const partyLine = ({ side, role, name }: ContractParty) =>
    `${sides[kind][side === 'owner' ? 0 : 1]}${role === 'agent' ? '代理人' : ''}：${name}`;
  // The number has to stay the first line, since the paper of a change takes it off to put 原
  // before it. The date is that of signature, or of creation while nothing is signed.
  return [
    `合同编号：${number}`,
    ...(lease?.parties ?? parties.map(partyLine)),
    `经纪方：${storeOf(storeId)?.companyName ?? ''}`,
    ...(kind === 'deposit' ? [] : [`经纪服务费收款方：${config.feeCompany}`]),
    '',
    ...(lease?.terms ?? [
      `第一条 房屋坐落于${propertyAddressOf(house)}，建筑面积 ${house.area} 平方米。`,
      ...termsOf[kind](yuan(price).toLocaleString('en-US')),
    ]),
    '',
    `经纪人：${agent.name}`,
    `日期：${dayjs(timeOfStep(contract, 'signed') ?? timeOfStep(contract, 'created')).format('YYYY年MM月DD日')}`,
  ];
}

/** Of the main body, all of which are photographed once it is signed. */
export const pageCountOf = (contract: Contract) => pagesOf(linesOf(contract));

/** The id of the contract as a PDF; it is made when somebody first wants to read it. */
export function paperOf(world: World, contract: Contract) {
  // The upload runs only while there is no id, so later calls return the same paper even if the
  // contract has changed meanwhile.
  contract.pdfId ??= world.upload(pdfFile(titles[contract.kind], linesOf(contract)));
  return contract.pdfId;
}

/** The same of what the parties have changed since. */
export function changePaperOf(world: World, contract: Contract) {
  const [number, ...facts] = linesOf(contract);
  // Kept apart from the first paper, which stays readable. The day of the change should be set
  // before this is called: dayjs takes undefined as now.
  contract.changedPdfId ??= world.upload(
    pdfFile(`${titles[contract.kind]}（变更）`, [
      `原${number}`,
      `变更日期：${dayjs(contract.changedAt).format('YYYY年MM月DD日')}`,
      '变更内容：经双方协商一致，房屋交付日期顺延十五日，其余条款不变。',
      '',
      ...facts,
    ]),
  );
  return contract.changedPdfId;
}
