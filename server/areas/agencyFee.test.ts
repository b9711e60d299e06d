/*
 * Requests payment codes through the fee area, pays them by following their links, and checks the
 * receipts and refusals that result. A request leaves its link in `contract.paymentCode`;
 * following the link is what adds a receipt. The tests share one world and change it, so each
 * works on its own entry of `unpaid`, and the test that withdraws the agent's right to collect has
 * to stay last.
 */
import { DEFAULT_API } from '@/core/api';
import type { CollectionRequest } from '@/services/collectionService';
import { answersOf } from '../answersOf';
import { type Contract, endContract, isAllPaid, receivedOf, statusOf, unpaidBy } from '../world/contracts';
import { follow } from '../world/links';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { agencyFeeArea } from './agencyFee';

const world = new World();
const [agent, stranger] = ['luyuan', 'zhuwenjie'].map((name) => world.account(name)!);

const answer = answersOf(world, agencyFeeArea);

/**
 * Prices here are in yuan, while fees and receipts on a contract are in cents. `more` is spread
 * last so that it overrides the defaults.
 */
const askForCode = (contract: Contract, more: Partial<CollectionRequest>, user: Account = agent) => {
  const body = { contractId: contract.id, price: 1000, remark: '', payRole: 1, payType: 1, ...more };
  return answer(DEFAULT_API.POST_CONTRACT, { user, body });
};
const pay = (link: string) => follow(world.links.at(link)!);

/**
 * Filtered once, before anything is paid, so the indexes used below keep pointing to the same
 * contracts.
 */
const unpaid = world.contracts.filter(
  (each) => each.kind === 'sale' && each.agent === agent && statusOf(each) === 4 && !receivedOf(each),
);

test('only the newest code of a contract can be paid, and once', () => {
  const [contract] = unpaid;
  askForCode(contract, { price: 900 });
  // Has to be read before the next request replaces the contract's code.
  const older = contract.paymentCode!.link;
  const picture = askForCode(contract, { price: 1000.1, payRole: 2, payType: 2, remark: '首付' });
  const newest = contract.paymentCode!.link;
  expect(decodeURIComponent(String(picture))).toBe(`http://platform/img/code-http://platform${newest}`);
  for (const link of [older, newest, newest]) pay(link);
  expect(contract.receipts).toEqual([
    expect.objectContaining({ amount: 100_010, payer: 'owner', type: 2, remark: '首付' }),
  ]);

  // This code is made while the contract still takes payments; closing it first makes the link add
  // nothing.
  askForCode(contract, { price: 500 });
  endContract(world, contract, 'closed');
  pay(contract.paymentCode!.link);
  expect(receivedOf(contract)).toBe(100_010);
});

test('a fee paid in odd parts comes to nothing owed, whoever pays', () => {
  const contract = unpaid[1];
  // Together 200,030 cents, exactly 1000.3 + 0.1 + 999.9 yuan. The three codes all name the
  // customer as payer, yet the owner's share is settled as well.
  contract.fee = { owner: 100_010, customer: 100_020 };
  for (const price of [1000.3, 0.1, 999.9]) {
    askForCode(contract, { price });
    pay(contract.paymentCode!.link);
  }
  expect([isAllPaid(contract), unpaidBy(contract, 'owner'), unpaidBy(contract, 'customer')]).toEqual([true, 0, 0]);
  expect(() => askForCode(contract, { price: 0.01 })).toThrow('超出支付金额');
});

test('a code is made only for a real amount, and for who may collect the fee', () => {
  const contract = unpaid[2];
  expect(() => askForCode(contract, { price: 900.123 })).toThrow('两位小数');
  expect(() => askForCode(contract, { price: 700 })).toThrow('第一次支付不允许低于800元');
  expect(() => askForCode(contract, { payType: 9 })).toThrow('支付方式');
  expect(() => askForCode(contract, {}, stranger)).toThrow('您没有查看该合同的权限');
  // Sharing lets the stranger see the contract, so the refusal moves on from viewing to
  // collecting.
  contract.sharer = { id: stranger.id, rate: 30 };
  expect(() => askForCode(contract, {}, stranger)).toThrow('您没有收取该合同代理费的权限');
  const draft = world.contracts.find((each) => each.agent === agent && each.kind === 'sale' && statusOf(each) === 1)!;
  expect(() => askForCode(draft, {})).toThrow('当前状态');
  endContract(world, contract, 'terminated');
  expect(() => askForCode(contract, {})).toThrow('当前状态');
});

test('without the right to collect fees an agent does so only where he is the one who signs', () => {
  const contract = unpaid[3];
  agent.posts[0].authenticate = { ...agent.posts[0].authenticate, contractModulescontractCharge: false };
  contract.signMode = 1;
  expect(() => askForCode(contract, {})).toThrow('权限');
  contract.signMode = 2;
  askForCode(contract, {});
  expect(() => askForCode(contract, {}, stranger)).toThrow('权限');
});
