/*
 * Plays sales, a handover and a drop into the data bank, and checks which requests, bookings and
 * contracts end with them. The tests share one world and change it, so they look up a house in a
 * fitting state instead of naming one. Drawing up a sale ends less than signing it does, and a
 * change of maintainer ends what the former one had asked for.
 */
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { GIVE_UP, SURVEY_STATUS } from '@/core/surveyStatus';
import { clipFilm } from '../pictures/videos';
import { type Approval, askedBy, waitingStep } from './approvals';
import { statusOf, takeStep } from './contracts';
import { dropIntoBank } from './dataBank';
import { withdrawals } from './houseApprovals';
import { handInFilm } from './houseFilms';
import { DAY, HOUSE_STATUS, type House } from './houses';
import { type Account, takePost } from './people';
import { drawUpSale } from './saleDrafting';
import { slotsOf } from './surveys';
import { shownSurvey, uploadSurvey } from './surveyUploads';
import { ORDER } from './viewingOrders';
import { World } from './world';

const world = new World();
const [agent, colleague] = world.staff.filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId);
const photographer = world.staff.find(({ posts: [{ role }] }) => role === 'SK')!;

const askToWithdraw = (house: House, applicant: Account) =>
  world.approvals.open(withdrawals, {
    ...askedBy(takePost(applicant)),
    type: 4,
    about: { house, status: 1 },
    content: '暂缓出售',
  });
const isWaiting = (task: ReturnType<typeof askToWithdraw>) => waitingStep(task) !== undefined;
/**
 * Reads the first message a person has, which counts on the newest coming first: the maintainer
 * below hears of the lapsed request before hearing of the sale.
 */
const told = ({ id }: Account) => world.messages(id)[0].content;

test('what waited for a house ends with its sale, and so does the deposit that led to it', () => {
  // The sale must be printed and no further, so that it can be signed here.
  const deposit = world.contracts.find(
    ({ kind, successor }) => kind === 'deposit' && successor && successor.steps.at(-1)!.step === 'printed',
  )!;
  const sale = deposit.successor!;
  const { house } = sale;
  // Gives the house a running term of proof, so that its removal by the deal can be seen.
  house.proofEndsAt = Date.now() + DAY;
  const application = world.maintainApplications.apply(house, takePost(colleague), '熟悉该小区');
  const withdrawal = askToWithdraw(house, agent);

  takeStep(world, sale, 'signed');
  expect([house.proofEndsAt, application.status, isWaiting(withdrawal)]).toEqual([undefined, 3, false]);
  expect(house.status).toBe(HOUSE_STATUS.dealt);
  expect(told(agent)).toContain('房源已成交');
  expect(told(world.staff.find(({ posts: [{ role }] }) => role === 'QZ')!)).toContain(sale.number);
  takeStep(world, sale, 'completed');
  // The deposit took no step of its own here; its status follows the sale that succeeded it.
  expect(statusOf(deposit)).toBe(statusOf(sale));
});

test('a house in signing stays on the market’s books, and all that waits for it ends when it is sold', () => {
  const waiting = world.viewingOrders.filter((order) => order.status === ORDER.waiting);
  // The maintainer must be somebody other than the selling agent, so that the message checked at
  // the end reaches a person who did not make the deal.
  const { house } = waiting.find(
    (order) => world.surveys.isBookable(order.house) && order.house.roles.maintainer !== agent.id,
  )!;
  const maintainer = world.accountById(house.roles.maintainer!)!;
  const [slot] = slotsOf(Date.now() + DAY).filter((one) => !world.surveys.inSlot(photographer, one));
  const booking = {
    ...slot,
    type: 0,
    house,
    photographer,
    booker: maintainer,
    note: '',
    createdAt: 0,
  } as const;
  const survey = world.surveys.add(booking);
  const viewing = waiting.find((order) => order.house === house)!;
  // A second order for the same house, already accepted: the sale lapses waiting orders and leaves
  // this one.
  const accepted = { ...viewing, status: ORDER.accepted };
  world.viewingOrders.push(accepted);
  const withdrawal = askToWithdraw(house, maintainer);
  const application = world.maintainApplications.apply(house, takePost(colleague), '熟悉该小区');
  const rival = world.contracts.find(({ kind, steps }) => kind === 'sale' && steps.length === 1)!;
  // A sale still in its first step is turned to the same house, which gives the signing a
  // competing contract to invalidate.
  Object.assign(rival, { house, agent: colleague });

  const customer = world.customers.find(({ maintainerId }) => maintainerId === agent.id)!;
  const sell = () => drawUpSale(world, { house, customer, agent, price: 300 });
  sell();
  expect([house.status, isWaiting(withdrawal), application.status]).toEqual([HOUSE_STATUS.signing, false, 3]);
  expect(sell).toThrow('not on the market');
  // `beginSigning` touches neither surveys nor orders; they end through `endListing` once the sale
  // is signed.
  expect([survey.status, viewing.status]).toEqual([SURVEY_STATUS.booked, ORDER.waiting]);

  // Relies on the refused second call having added no contract.
  const sale = world.contracts.at(-1)!;
  takeStep(world, sale, 'signed');
  expect([survey.giveUpType, viewing.status, accepted.status]).toEqual([GIVE_UP.sold, ORDER.lapsed, ORDER.accepted]);
  expect(told(maintainer)).toContain(`已售出，合同${sale.number}`);
  expect(statusOf(rival)).toBe(CONTRACT_STATUS.invalid);
  expect(told(colleague)).toContain(`合同${rival.number}已失效`);
});

const offered = () =>
  world.housesOf('trade').find((each) => each.roles.maintainer && each.status === HOUSE_STATUS.onMarket)!;

test('what its maintainer asked for ends when a house is given to another agent', () => {
  const { maintainApplications } = world;
  const house = offered();
  // Makes the agent the former maintainer at the handover, so that `own` ends and the colleague's
  // request goes on waiting.
  house.roles.maintainer = agent.id;
  const [own, others] = [askToWithdraw(house, agent), askToWithdraw(house, colleague)];
  const application = maintainApplications.apply(house, takePost(colleague), '熟悉该小区');
  maintainApplications.decide(application, true);
  expect(house.roles.maintainer).toBe(colleague.id);
  expect([own, others].map(isWaiting)).toEqual([false, true]);
});

test('what anybody asked for about a listing ends when its house drops into the data bank, but films are still judged', () => {
  const house = offered();
  const film = handInFilm(world, house, clipFilm(0), askedBy(takePost(colleague)));
  uploadSurvey(world, shownSurvey(house), takePost(colleague));
  askToWithdraw(house, agent);
  const application = world.maintainApplications.apply(house, takePost(agent), '熟悉该小区');
  dropIntoBank(world, house, 5);
  // What an approval is about differs by kind, hence the cast; one that has no house does not
  // match.
  const isAboutIt = ({ about }: Approval) => (about as { house?: House }).house === house;
  // Films are not among the kinds that `endListing` ends, while survey uploads and withdrawals
  // are.
  expect(world.approvals.all.filter((task) => isAboutIt(task) && waitingStep(task))).toEqual([film]);
  expect(application.status).toBe(3);
});
