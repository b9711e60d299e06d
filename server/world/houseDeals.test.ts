import { waitingStep } from './approvals';
import { statusOf, takeStep } from './contracts';
import { claim, dropIntoBank } from './dataBank';
import { withdrawals } from './houseApprovals';
import { DAY, HOUSE_STATUS, type House } from './houses';
import type { Account } from './people';
import { World } from './world';

const world = new World();
const [agent, colleague] = world.staff.filter(({ role, storeId }) => role === 'A' && storeId);

const askToWithdraw = (house: House, applicant: Account) =>
  world.approvals.open(withdrawals, { type: 4, applicant, about: { house, status: 1 }, content: '暂缓出售' });
const isWaiting = (task: ReturnType<typeof askToWithdraw>) => waitingStep(task) !== undefined;
const told = ({ id }: Account) => world.messages(id)[0].content;

test('what waited for a house ends with its sale, and so does the deposit that led to it', () => {
  const deposit = world.contracts.find(
    ({ kind, successor }) => kind === 'deposit' && successor && successor.steps.at(-1)!.step === 'printed',
  )!;
  const sale = deposit.successor!;
  const { house } = sale;
  house.proofEndsAt = Date.now() + DAY;
  const application = world.maintainApplications.apply(house, colleague, '熟悉该小区');
  const withdrawal = askToWithdraw(house, agent);

  takeStep(world, sale, 'signed');
  expect([house.proofEndsAt, application.status, isWaiting(withdrawal)]).toEqual([undefined, 3, false]);
  expect(house.status).toBe(HOUSE_STATUS.dealt);
  expect(told(agent)).toContain('房源已成交');
  expect(told(world.staff.find(({ role }) => role === 'QZ')!)).toContain(sale.number);
  takeStep(world, sale, 'completed');
  expect(statusOf(deposit)).toBe(statusOf(sale));
});

test.each<[string, (house: House) => void]>([
  [
    'another agent is given it',
    (house) => {
      const { maintainApplications } = world;
      maintainApplications.decide(maintainApplications.apply(house, colleague, '熟悉该小区'), true);
    },
  ],
  [
    'another agent claims it from the data bank',
    (house) => {
      dropIntoBank(world, house, 5);
      claim(world, house, colleague);
    },
  ],
])('what its maintainer asked for ends when %s', (_how, handOver) => {
  const house = world.housesOf('trade').find((each) => each.roles.maintainer && each.status === HOUSE_STATUS.onMarket)!;
  house.roles.maintainer = agent.id;
  const [own, others] = [askToWithdraw(house, agent), askToWithdraw(house, colleague)];
  handOver(house);
  expect(house.roles.maintainer).toBe(colleague.id);
  expect([own, others].map(isWaiting)).toEqual([false, true]);
});
