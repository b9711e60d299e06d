/*
 * Empties the hands of somebody who leaves and tells those who go on with his work. `handBack`
 * runs the steps on the shared world, changing its records in place: first customers, reports and
 * invitations, then a notice about contracts, then what waits in each store for its leader.
 * `waitingFor` lists that work piece by piece, and `passToLeaders` groups it by store, hands it
 * over and sums it up in one message for each leader.
 */
import { SURVEY_STATUS } from '@/core/surveyStatus';
import { type ContractKind, carriersOf, hasOpenDeal, isListed } from './contracts';
import { leadState, markInvalid, tellOfPool } from './customers';
import { groupsBy } from './groupsBy';
import { entrust } from './houseDeals';
import { changeMaintainer, HOUSE_STATUS, type House, isUnderContract } from './houses';
import { openContractsOf } from './leavingChecks';
import { passStreamsOn } from './liveStreams';
import { namedCustomer } from './messageTexts';
import { endReport } from './newHomeOrders';
import { hasRole } from './organization';
import type { Account } from './people';
import { handOn } from './pushedCustomers';
import { leaderOfStore } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import { openOrdersOf } from './viewingOrders';
import type { World } from './world';

const REASON = '经纪人已离职';

function handBackCustomers(world: World, person: Account) {
  // Taken once for both loops over customers. The first loop clears the partner of his own
  // customers, so the second meets only those whom somebody else maintains.
  const valid = world.customers.filter(({ isInvalid }) => !isInvalid);
  const own = valid.filter(({ maintainerId }) => maintainerId === person.id);
  for (const customer of own) {
    const content = `${person.name}已离职，您参与维护的客户${namedCustomer(customer)}已转入客源池。`;
    // Must come before the partner is cleared, since the receiver is read from the customer.
    tell(world, [customer.partner?.id], '客源', { title: '维护人离职', content });
    customer.partner = undefined;
    markInvalid(world, customer, person, REASON);
  }
  for (const [storeId, { length }] of groupsBy(own, (customer) => customer.storeId ?? '')) {
    tellOfPool(world, storeId, `${person.name}已离职，他的${length}位客户无人维护`, person);
  }
  for (const customer of valid) {
    if (customer.partner?.id !== person.id) continue;
    customer.partner = undefined;
    const content = `${person.name}已离职，不再参与维护您的客户${namedCustomer(customer)}。`;
    tell(world, [customer.maintainerId], '客源', { title: '合作人离职', content });
  }
  for (const order of world.newHomeOrders) if (order.agent === person) endReport(order, REASON);
  for (const invitation of world.customerInvitations) {
    if (invitation.inviteeId === person.id && invitation.status === 0) invitation.status = 3;
  }
}

/** Only one that is sold for good keeps his name. */
const housesInHandOf = (world: World, { id }: Account) =>
  [...world.houses.values()].filter(
    (house) =>
      house.roles.maintainer === id && (house.bank || house.status !== HOUSE_STATUS.dealt || hasOpenDeal(world, house)),
  );

/** Where the administrator finds a contract on his home page. */
const entries: Record<ContractKind, string> = { sale: '二手合同', rent: '租赁合同', deposit: '定金合同' };

/** Where no colleague has drafted them for him, the office carries them out. */
function passContractsOn(world: World, person: Account) {
  const office = world.staff.filter((one) => hasRole(one, 'SA'));
  // A contract without a carrier from the office is left out of the count, and nobody is told of
  // it here.
  const passed = openContractsOf(world, person).filter(
    (contract) => isListed(contract) && carriersOf(world, contract).some((one) => office.includes(one)),
  );
  if (!passed.length) return;
  // Three sale contracts and one deposit are announced as 4 contracts with two places, as the set
  // drops repeated ones.
  const places = [...new Set(passed.map(({ kind }) => entries[kind]))].join('、');
  const content = `${person.name}已离职，他的${passed.length}份未完结合同由您跟进，入口：${places}。`;
  tell(world, office, '签约', { title: '合同移交', content });
}

interface Waiting {
  storeId: string;
  /** As it is counted, with its place in the app. */
  name: string;
  /**
   * Left out where the work is only counted for the message, as with surveys, viewings and keys.
   */
  giveTo?: (leader: Account) => void;
}

/**
 * Each phrase begins with its measure word, because the count is put straight in front of it. The
 * bank is asked first, so a house there is counted as such even when it is under contract.
 */
function nameOf(house: House) {
  if (house.bank) return '套资料盘房源';
  return isUnderContract(house) ? '套签约中或已成交的房源' : '套房源（同事可在房源详情申请成为维护人）';
}

function* waitingFor(world: World, person: Account): Generator<Waiting> {
  const houses = housesInHandOf(world, person);
  for (const house of houses) {
    const giveTo = (leader: Account) => entrust(world, house, leader);
    yield { storeId: house.storeId ?? '', name: nameOf(house), giveTo };
  }
  for (const house of houses.filter((one) => world.surveys.openOrder(one)?.status === SURVEY_STATUS.booked)) {
    yield { storeId: house.storeId ?? '', name: '个实勘预约（首页 › 实勘订单）' };
  }
  for (const { house } of houses.flatMap((one) => openOrdersOf(world, one))) {
    yield { storeId: house.storeId ?? '', name: '个带看预约（首页 › 天猫带看）' };
  }
  for (const record of world.recordedHouses.openOf(person)) {
    const giveTo = (leader: Account) => Object.assign(record, { recorder: leader });
    yield { storeId: record.storeId, name: '套预录房源（首页 › 预录房源）', giveTo };
  }
  for (const { agent, customer } of world.pushedCustomers) {
    if (agent !== person || customer.isInvalid) continue;
    const giveTo = (leader: Account) => handOn(world, customer, leader);
    yield { storeId: customer.storeId ?? '', name: '位直播客户（客源 › 客源池）', giveTo };
  }
  // Leads are put under the first of his posts that has a store, unlike the other work, which
  // brings its own.
  const storeId = person.posts.find((post) => post.storeId)?.storeId ?? '';
  for (const lead of world.leads) {
    if (lead.agentId !== person.id || leadState(lead) > 1) continue;
    const giveTo = (leader: Account) => Object.assign(lead, { agentId: leader.id });
    yield { storeId, name: '条验真线索（客源 › 全员联动）', giveTo };
  }
  for (const [keptIn, keys] of groupsBy(world.keys.heldBy(person), (key) => key.storeId)) {
    const codes = keys.map(({ house }) => house.code).join('、');
    // One entry for each key, all with the same name, so that they fall into one group: keys of
    // houses A1 and B2 come out as 2把已领用的钥匙（A1、B2，请向其收回）.
    yield* keys.map(() => ({ storeId: keptIn, name: `把已领用的钥匙（${codes}，请向其收回）` }));
  }
}

/** Whoever leads the store goes on with what waits for him there; where nobody does, any agent can take his houses. */
function passToLeaders(world: World, person: Account) {
  // `groupsBy` runs the generator to its end before the first `giveTo`, so no list is changed
  // while it is being walked through.
  for (const [storeId, waiting] of groupsBy(waitingFor(world, person), (one) => one.storeId)) {
    const store = storeOf(storeId);
    const leader = store && leaderOfStore(world, store);
    if (!leader) continue;
    for (const { giveTo } of waiting) giveTo?.(leader);
    const counts = [...groupsBy(waiting, ({ name }) => name)].map(([name, { length }]) => length + name);
    const content = `${person.name}已离职，他的${counts.join('、')}由您跟进。`;
    tell(world, [leader], '系统消息', { title: '工作移交', content });
  }
  // Asked anew after the handing over, so a house that has another maintainer by now is not in it.
  // What still bears his id, as in a store without a leader, goes through with no successor named.
  for (const house of housesInHandOf(world, person)) changeMaintainer(house);
}

/**
 * What somebody had in hand goes back to his store when he leaves. Contracts alone stay under his name, and the office
 * carries them out.
 */
export function handBack(world: World, person: Account) {
  handBackCustomers(world, person);
  passContractsOn(world, person);
  // Reads his keys and the open surveys of his houses, so it has to run before `takeBackFrom` and
  // `passOnFrom` deal with them.
  passToLeaders(world, person);
  passStreamsOn(world, person);
  world.keys.takeBackFrom(person);
  world.surveys.passOnFrom(person);
  world.transactionOrders.giveBackFrom(person);
}
