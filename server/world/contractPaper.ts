import dayjs from 'dayjs';
import { type Contract, type ContractKind, timeOfStep } from './contracts';
import type { House } from './houses';
import { pdfFile } from './pdf';
import { storeOf } from './stores';
import type { World } from './world';

const titles: Record<ContractKind, string> = { sale: '房屋买卖合同', rent: '房屋租赁合同', deposit: '定金合同' };
const sides: Record<ContractKind, [owner: string, customer: string]> = {
  sale: ['出卖方', '买受方'],
  rent: ['出租方', '承租方'],
  deposit: ['业主', '客户'],
};

export const yuan = (cents: number) => cents / 100;

/** The address on the certificate. */
export function propertyAddressOf({ community, building, unitId, door }: House) {
  const { unit = '' } = building.units.find(({ id }) => id === unitId) ?? {};
  return `${community.area.name}${community.address}${building.index}${unit}${door}室`;
}

const termsOf: Record<ContractKind, (price: string) => string[]> = {
  sale: (price) => [
    `第二条 成交价格为人民币 ${price} 元，由资金监管账户支付。`,
    '第三条 双方于签约后三十个工作日内办理过户手续。',
    '第四条 房屋于过户后七日内交付，交付前的物业、水电费用由出卖方承担。',
  ],
  rent: (price) => [
    `第二条 月租金为人民币 ${price} 元，押一付三。`,
    '第三条 租赁期限为一年，自交付之日起计算。',
    '第四条 租赁期内的物业、水电费用由承租方承担。',
  ],
  deposit: (price) => [
    `第二条 客户向业主支付定金人民币 ${price} 元。`,
    '第三条 双方于十五日内签订买卖合同，定金抵作房款。',
    '第四条 客户违约的，定金不予退还；业主违约的，双倍返还定金。',
  ],
};

/** The id of the contract as a PDF; it is made when somebody first wants to read it. */
export function paperOf(world: World, contract: Contract) {
  const { kind, number, parties, house, agent, price } = contract;
  const amount = yuan(price).toLocaleString('en-US');
  contract.pdfId ??= world.upload(
    pdfFile(titles[kind], [
      `合同编号：${number}`,
      ...parties.map(({ side, name }) => `${sides[kind][side === 'owner' ? 0 : 1]}：${name}`),
      `经纪方：${storeOf(agent.storeId)?.companyName ?? ''}`,
      '',
      `第一条 房屋坐落于${propertyAddressOf(house)}，建筑面积 ${house.area} 平方米。`,
      ...termsOf[kind](amount),
      '第五条 本合同自各方签字或盖章之日起生效，一式三份，各方各执一份。',
      '',
      `经纪人：${agent.name}`,
      `日期：${dayjs(timeOfStep(contract, 'signed') ?? timeOfStep(contract, 'created')).format('YYYY年MM月DD日')}`,
    ]),
  );
  return contract.pdfId;
}
