import { CONTRACT_STATUS } from '@/core/contractStatus';
import { isByLinkage } from '@/core/customerOrigins';
import { carriesOut, hasFailed, statusOf } from './contracts';
import { type HouseKind, isUnderContract } from './houses';
import { liveTakeLook, type NewHomeOrder } from './newHomeOrders';
import { hasStayed } from './organization';
import type { Account } from './people';
import type { World } from './world';

/** The count stands between the two signs. */
interface Left {
  text: string;
  count: number;
}

/** What somebody has to hand over before he may leave. */
interface LeavingCheck {
  title: string;
  /** As whom he holds it. */
  role: string;
  left: Left[];
}

const { completed, converted } = CONTRACT_STATUS;
const kinds: HouseKind[] = ['trade', 'rent'];

/** What he has left in an earlier store is in the hands of others there. */
export const openContractsOf = ({ contracts }: Pick<World, 'contracts'>, person: Account) =>
  contracts.filter(
    (contract) =>
      contract.agent === person &&
      carriesOut(contract, person) &&
      !hasFailed(contract) &&
      ![completed, converted].some((end) => end === statusOf(contract)),
  );

/** He can end it himself. After a visit it ends when he leaves, or goes on once the purchase has passed. */
const isUnfinished = (order: NewHomeOrder) =>
  order.status < 2 && (!liveTakeLook(order) || order.subscriptions.some(({ status }) => status === 0));

export function leavingChecksOf(world: World, person: Account): LeavingCheck[] {
  const [forSale, toLet] = kinds.map((kind) =>
    world.housesOf(kind).filter(
      // Nobody can take over one in signing.
      (house) => house.roles.maintainer === person.id && !isUnderContract(house),
    ),
  );
  const customers = world.customers.filter(
    // Whom a partner has brought him he cannot give up.
    ({ maintainerId, isInvalid, refId }) => maintainerId === person.id && !isInvalid && !isByLinkage(refId),
  );
  const keys = world.keys.heldBy(person);
  const reports = world.newHomeOrders.filter(
    (order) =>
      order.agent === person && isUnfinished(order) && hasStayed(person, order.project.area.region, order.createdAt),
  );
  const contracts = openContractsOf(world, person);
  return [
    {
      title: '房源',
      role: '维护人',
      left: [
        { text: '还有%n%套二手房待移交', count: forSale.length },
        { text: '还有%n%套租房待移交', count: toLet.length },
      ],
    },
    { title: '客源', role: '维护人', left: [{ text: '还有%n%位客户待移交', count: customers.length }] },
    { title: '钥匙', role: '借用人', left: [{ text: '还有%n%把钥匙待归还', count: keys.length }] },
    { title: '新房报备', role: '报备人', left: [{ text: '还有%n%个报备未完成', count: reports.length }] },
    { title: '合同', role: '签约人', left: [{ text: '还有%n%份合同未完结', count: contracts.length }] },
  ];
}

/** Nothing keeps somebody who is sealed: he can hand over no more, and goes with all that he has. */
export const keepsHim = ({ isSealed }: Account, { count }: Left) => !isSealed && count > 0;
