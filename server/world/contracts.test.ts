/*
 * Runs contracts through a simulated world and checks who earns from them, who may read or carry
 * on with them, who gets told, and when a lease ends. All tests share one `world`, so sales, posts
 * and house roles changed in one are still there in the next. Several tests therefore put back
 * what they borrowed, and the helpers look up a suitable customer or house anew at each call.
 */
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { statusFlow } from '../areas/contractRows';
import { commissionPartsOf } from './commission';
import { linesOf } from './contractPaper';
import {
  type Contract,
  carriersOf,
  endContract,
  giveUp,
  mayCarryOut,
  mayReadContract,
  statusOf,
  takeStep,
  unpaidOf,
} from './contracts';
import { claim, dropIntoBank } from './dataBank';
import { HOUSE_STATUS } from './houses';
import { leavingChecksOf } from './leavingChecks';
import { yuan } from './money';
import { postOf, takePost } from './people';
import { drawUpSale } from './saleDrafting';
import { storeOf } from './stores';
import { World } from './world';

const world = new World();
const [agent, colleague, administrator] = ['luyuan', 'xujianing', 'yezhiqiu'].map((name) => world.account(name)!);

/**
 * A customer with a partner is passed over, since `sharerBeside` would give the contract a sharer
 * and change its split.
 */
const customerOf = ({ id }: typeof agent) =>
  world.customers.find(({ maintainerId, partner, linkagePartner, isInvalid, region }) => {
    return maintainerId === id && !partner && !linkagePartner && !isInvalid && region === 'sz';
  })!;
/**
 * Returns the first match, so repeated calls give the same house until its status changes or it
 * enters the bank.
 */
const freeHouse = () =>
  world.housesOf('trade', 'sz').find(({ status, bank }) => !bank && status === HOUSE_STATUS.onMarket)!;

function sell(by = agent, customer = customerOf(agent)) {
  drawUpSale(world, { house: freeHouse(), customer, agent: by, price: 300 });
  return world.contracts[world.contracts.length - 1];
}

// `storeFor` takes the customer's store if the agent maintains him and it lies in the house's
// city, and otherwise the agent's own store there. So store-4 counts, while store-9, in another
// city, falls back to store-1.
test('a sale belongs to the store for which its agent works for the customer, whatever he does at the moment', () => {
  const [post] = agent.posts;
  const customer = customerOf(agent);
  const companyOf = (contract: Contract) => linesOf(contract).find((line) => line.startsWith('经纪方'));
  for (const now of agent.posts) {
    takePost(agent, now);
    const own = sell();
    expect([own.storeId, companyOf(own)]).toEqual(['store-1', `经纪方：${storeOf('store-1')!.companyName}`]);
    expect(sell(agent, customerOf(colleague)).storeId).toBe('store-1');
  }
  takePost(agent, post);
  customer.storeId = 'store-4';
  expect(sell(agent, customer).storeId).toBe('store-4');
  customer.storeId = 'store-9';
  expect(sell(agent, customer).storeId).toBe('store-1');
  customer.storeId = 'store-1';
});

// The maintainer's 15 leaves 85 to divide. At a rate of 30 the partner's part is 25.5, expected as
// 26 with 59 for the maker. If the partner makes the deal, the other's rate is 100 - 30 = 70, so
// 59.5 is expected as 60 and 25 remains.
test.each([
  ['the agent of the customer', agent, 30, [59, 26]],
  ['his partner', colleague, 30, [25, 60]],
  ['the agent, whose partner gets next to nothing,', agent, 1, [84, 1]],
])('what is left of a deal is divided as agreed when %s makes it', (_, by, rate, shares) => {
  const customer = customerOf(agent);
  customer.partner = { id: colleague.id, rate };
  // No status changes before `sell` looks for a house, so it picks this same one.
  freeHouse().roles = { maintainer: colleague.id };
  const contract = sell(by, customer);
  // The contract keeps its own `sharer`, so clearing this does not alter the split, and
  // `customerOf` can find the customer again.
  customer.partner = undefined;
  expect(commissionPartsOf(contract, world)).toEqual([
    { role: 'agent', person: by, rate: shares[0] },
    { role: 'sharer', person: by === agent ? colleague : agent, rate: shares[1] },
    { role: 'maintainer', person: colleague, rate: 15 },
  ]);
});

test('a sale is shared by those who had a part in the house when it began, but for what was refused since', () => {
  const house = freeHouse();
  house.roles = { maintainer: colleague.id, key: colleague.id, survey: colleague.id, certificate: colleague.id };
  const contract = sell();
  const others = () => commissionPartsOf(contract, world).slice(1);
  // Changes the roles after the sale has begun. The new maintainer and the video earn nothing from
  // it, and the certificate, no longer among the roles, drops out.
  house.roles = { maintainer: agent.id, key: colleague.id, survey: colleague.id, video: agent.id };
  world.surveys.finish(world.surveys.add({ ...world.surveys.all[0], type: 0, house, photographer: agent }));
  expect(others()).toEqual([
    { role: 'maintainer', person: colleague, rate: 15 },
    { role: 'key', person: colleague, rate: 5 },
    { role: 'survey', person: colleague, rate: 5 },
  ]);
  // Ending the sale puts the house back on the market, so the next `sell` finds it again and its
  // roles of now count, the video among them.
  endContract(world, contract, 'invalid');
  takeStep(world, sell(), 'signed');
  expect(house.status).toBe(HOUSE_STATUS.dealt);
  expect(commissionPartsOf(world.contracts.at(-1)!, world)).toContainEqual({ role: 'video', person: agent, rate: 5 });
});

test('who shares in a deal may read its contract, and hears when it is signed', () => {
  const customer = customerOf(agent);
  customer.partner = { id: colleague.id, rate: 30 };
  const contract = sell(agent, customer);
  customer.partner = undefined;
  contract.house.roles = {};
  expect(mayReadContract(contract, takePost(colleague))).toBe(true);
  takeStep(world, contract, 'signed');
  expect(world.messages(colleague.id)[0].content).toContain(`已售出，合同${contract.number}`);
});

test('the agent of a paid deposit hears when its house leaves the market, or is sold to somebody else', () => {
  const deposit = world.contracts.find(
    ({ kind, steps, house, successor }) =>
      kind === 'deposit' && steps.at(-1)!.step === 'signed' && !successor && house.status === HOUSE_STATUS.onMarket,
  )!;
  const { house } = deposit;
  // The house leaves the market first, then is claimed and sold to another customer, so the
  // deposit is stranded twice for different reasons.
  dropIntoBank(world, house, 5);
  const told = world.messages(deposit.agent.id).map(({ content }) => content);
  expect(told).toContainEqual(expect.stringContaining(`已下架，定金合同${deposit.number}`));
  claim(world, house, colleague);
  const customer = customerOf(colleague);
  drawUpSale(world, { house, customer, agent: colleague, price: 300 });
  takeStep(world, world.contracts[world.contracts.length - 1], 'signed');
  const paidOff = world.contracts.find((each) => statusOf(each) === CONTRACT_STATUS.converted)!;
  expect(() => giveUp(world, paidOff)).toThrow('has ended');
  // A signed deposit can still be given up, unlike a signed sale, and the message names its price
  // as the money to return.
  giveUp(world, deposit);
  // Messages come newest first: the one from `giveUp`, then the one from the sale.
  const [ended, stranded] = world.messages(deposit.agent.id).map(({ content }) => content);
  expect(ended).toContain(
    `合同${deposit.number}（房源${house.code}）已作废。已收定金¥${yuan(deposit.price)}，请退还付款方`,
  );
  expect(stranded).toContain(`定金合同${deposit.number}`);
});

test('contracts that somebody has left in another city are carried on by the office, but for what nobody else knows', () => {
  // Fewer than four steps means that the sale has not been sealed.
  const contract = world.contracts.find(
    ({ agent: by, kind, steps }) => by === colleague && kind === 'sale' && steps.length < 4,
  )!;
  const mayGoOn = () => [colleague, administrator].map((user) => mayCarryOut(contract, takePost(user)));
  expect([carriersOf(world, contract), mayGoOn()]).toEqual([[colleague], [true, true]]);
  const { posts } = colleague;
  // With no post left in the contract's city, `hasStayed` fails for him and `carriersOf` turns to
  // the office.
  colleague.posts = [postOf({ region: 'wx', roleNum: '040', brandId: '12', storeId: 'store-9' })];
  expect([carriersOf(world, contract), mayGoOn()]).toEqual([[administrator], [false, true]]);
  // `isListed` looks at `paper` alone, so an empty record will do. An unlisted contract has no
  // carriers rather than falling to the office.
  expect(carriersOf(world, { ...contract, draft: { record: {} as never, paper: 'none' } })).toEqual([]);
  expect(leavingChecksOf(world, colleague).find(({ title }) => title === '合同')!.left[0].count).toBe(0);
  colleague.posts = posts;
});

test('a lease that is paid and checked ends on its last day, unless it was ended before', () => {
  const lease = world.contracts.find((each) => each.kind === 'rent' && statusOf(each) === CONTRACT_STATUS.completed)!;
  expect(unpaidOf(lease)).toBe(0);
  const endOf = () => statusFlow(lease)[6];
  expect(endOf()).toEqual({ index: 7, time: '', isOk: false });
  const lastDay = (day: string) => {
    lease.draft = { record: { value: JSON.stringify({ c3_1_2: day }) } as never, paper: 'newest' };
  };
  lastDay('2020年01月31日');
  expect(endOf()).toEqual({ index: 7, time: '2020-01-31 00:00:00', isOk: true });
  // The last day must lie ahead, so that the termination, dated now, comes before it.
  lastDay('2099年01月31日');
  endContract(world, lease, 'terminated');
  expect(endOf().isOk).toBe(false);
});
