import { handInSale } from './contractReviews';
import { beginContract, type Contract } from './contracts';
import type { World } from './world';

/** What each side owes the network for a sale. */
const FEE_RATE = 0.01;

/** The office draws up a sale as its agent has told it, and hands it in for its review at once. The price is in 万. */
export function drawUpSale(
  world: World,
  { house, customer, agent, price }: Pick<Contract, 'house' | 'customer' | 'agent' | 'price'>,
) {
  const at = Date.now();
  const cents = price * 1_000_000;
  const fee = Math.round(cents * FEE_RATE);
  const contract: Contract = {
    ...beginContract('sale', world.contracts.length, { house, customer, agent, steps: [{ step: 'created', at }] }),
    price: cents,
    fee: { owner: fee, customer: fee },
    mode: 1,
    signMode: 1,
  };
  handInSale(world, contract);
  world.contracts.push(contract);
}
