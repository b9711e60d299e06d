import { handInSale } from './contractReviews';
import { type Contract, namesOfContract } from './contracts';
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
    ...namesOfContract('sale', world.contracts.length, at),
    kind: 'sale',
    house,
    customer,
    agent,
    storeId: agent.storeId,
    parties: [
      { side: 'owner', name: house.ownerName, phone: house.ownerPhone },
      { side: 'customer', name: customer.name, phone: customer.phones[0] },
    ],
    price: cents,
    fee: { owner: fee, customer: fee },
    receipts: [],
    photos: [],
    mode: 1,
    signMode: 1,
    steps: [{ step: 'created', at }],
  };
  handInSale(world, contract);
  world.contracts.push(contract);
}
