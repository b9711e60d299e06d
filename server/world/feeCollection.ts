import { yuan } from './money';
// The agency fee of a contract: `unpaidOf`, `unpaidBy` (one side) and `isAllPaid` follow from its receipts; `showPaymentCode`
// makes the code that brings the next one, and `core/feeRules` says which amounts may be collected.

import { randomUUID } from 'node:crypto';
import { config } from '@/core/config';
import { propertyAddressOf } from './contractPaper';
import { type Contract, carriersOf, endPaidRental, type PaymentCode } from './contracts';
import { feePaid } from './messageTexts';
import { tell } from './tell';
import type { World } from './world';

/** Makes the code that takes a part of the agency fee; those made before it cannot be paid any more. */
export function showPaymentCode(world: World, contract: Contract, payment: Omit<PaymentCode, 'link'>) {
  const { links } = world;
  if (contract.paymentCode) links.withdraw(contract.paymentCode.link, '该收款码已失效，请扫描最新的收款码');
  const amount = `¥${yuan(payment.amount)}`;
  const link = links.create({
    title: '支付代理费',
    lines: [
      `收款方：${config.feeCompany}`,
      `合同编号：${contract.number}`,
      `物业地址：${propertyAddressOf(contract.house)}`,
      `支付金额：${amount}`,
    ],
    button: `确认支付 ${amount}`,
    done: '支付成功',
    act: () => {
      contract.receipts.push({ id: randomUUID(), at: Date.now(), ...payment });
      endPaidRental(world, contract);
      tell(world, carriersOf(world, contract), '签约', feePaid(contract, payment.amount));
    },
  });
  contract.paymentCode = { ...payment, link };
  return link;
}
