import { houseStatusAfter, statusOf } from './contracts';
import { type Customer, DEMAND_KINDS } from './customers';
import { HOUSE_STATUS } from './houses';
import type { World } from './world';

export type Signed = Pick<World, 'contracts' | 'newHomeOrders'>;

const PASSED = 2;

/** The kinds in which the customer has signed: a contract that holds, or a subscription that has passed. */
export function dealKindsOf(customer: Customer, { contracts, newHomeOrders }: Signed) {
  const hasSigned = (kind: 'sale' | 'rent') =>
    contracts.some(
      (contract) =>
        contract.customer === customer &&
        contract.kind === kind &&
        houseStatusAfter(statusOf(contract)) === HOUSE_STATUS.dealt,
    );
  const isSigned = {
    1: hasSigned('sale'),
    2: hasSigned('rent'),
    3: newHomeOrders.some(
      (order) => order.customer === customer && order.subscriptions.some(({ status }) => status === PASSED),
    ),
  };
  return DEMAND_KINDS.filter((kind) => isSigned[kind]);
}
