import { CONTRACT_STATUS } from '@/core/contractStatus';
import { linesOf } from './contractPaper';
import { fileSigned, obstacleTo } from './contractSigning';
import { type Contract, carriersOf, statusOf, withdrawPrint } from './contracts';
import type { Account } from './people';
import { tell } from './tell';
import type { World } from './world';

function tellOfSignature(world: World, contract: Contract, to?: Account) {
  const { house, number } = contract;
  const content = `合同${number}（房源${house.code}）已由双方签署，备件已提交审核。`;
  tell(world, [to, ...carriersOf(world, contract)], '签约', { title: '合同签字提醒', content, house });
}

/** The desk of the store prints a lease in the simple form and has it signed; the agent gets the address of its page. */
export function sendToPrint(world: World, contract: Contract, to: Account, origin: string) {
  withdrawPrint(world, contract, '该合同已重新生成，请使用最新收到的链接');
  const link = world.links.create({
    title: '打印并签署租赁合同',
    lines: linesOf(contract),
    button: '双方已在纸质合同上签字',
    done: '签署完成，备件已提交审核',
    act() {
      const why = obstacleTo(contract);
      if (why) return withdrawPrint(world, contract, why);
      fileSigned(world, contract);
      tellOfSignature(world, contract, to);
    },
  });
  contract.printLink = link;
  world.sms.sendLink(to.phone, `合同${contract.number}已生成，请打印并由双方签署`, `${origin}${link}`);
}

/** The office has a lease signed that it has drawn up itself, and hands in its papers. */
export function signOnPaper(world: World, contract: Contract) {
  const { kind, signing, number } = contract;
  const isOnPaper = kind === 'rent' && !signing && statusOf(contract) === CONTRACT_STATUS.sealed;
  if (!isOnPaper) throw new Error(`${number} is no lease that waits to be signed on paper`);
  fileSigned(world, contract);
  tellOfSignature(world, contract);
}
