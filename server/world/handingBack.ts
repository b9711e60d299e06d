import { carriersOf, isListed } from './contracts';
import { markInvalid, tellOfPool } from './customers';
import { groupsBy } from './groupsBy';
import { handOver } from './houseDeals';
import { HOUSE_STATUS } from './houses';
import { openContractsOf } from './leavingChecks';
import { namedCustomer } from './messageTexts';
import { makeInvalid } from './newHomeOrders';
import type { Account, Post } from './people';
import { leaderOfStore } from './staffRights';
import { storeOf } from './stores';
import { tell } from './tell';
import type { World } from './world';

const REASON = '经纪人已离职';

function handBackCustomers(world: World, person: Account) {
  const valid = world.customers.filter(({ isInvalid }) => !isInvalid);
  const own = valid.filter(({ maintainerId }) => maintainerId === person.id);
  for (const customer of own) markInvalid(world, customer, person, REASON);
  for (const [storeId, { length }] of groupsBy(own, (customer) => customer.storeId ?? '')) {
    tellOfPool(world, storeId, `${person.name}已离职，他的${length}位客户无人维护`, person);
  }
  for (const customer of valid) {
    if (customer.partner?.id !== person.id) continue;
    customer.partner = undefined;
    const content = `${person.name}已离职，不再参与维护您的客户${namedCustomer(customer)}。`;
    tell(world, [customer.maintainerId], '客源', { title: '合作人离职', content });
  }
  for (const invitation of world.customerInvitations) {
    if (invitation.inviteeId === person.id && invitation.status === 0) invitation.status = 3;
  }
}

/** Where no colleague has drafted them for him, the office carries them out. */
function passContractsOn(world: World, person: Account) {
  const office = world.staff.filter(({ role }) => role === 'SA');
  const { length } = openContractsOf(world, person).filter(
    (contract) => isListed(contract) && carriersOf(world, contract).some((one) => office.includes(one)),
  );
  if (!length) return;
  const content = `${person.name}已离职，他的${length}份未完结合同由您跟进，入口：合同。`;
  tell(world, office, '签约', { title: '合同移交', content });
}

/**
 * What somebody had in hand goes back to his store when he leaves. Houses and contracts stay under his name: a colleague
 * takes the houses over, the office carries out the contracts.
 */
export function handBack(world: World, person: Account) {
  handBackCustomers(world, person);
  passContractsOn(world, person);
  world.keys.takeBackFrom(person);
  world.surveys.passOnFrom(person);
  world.transactionOrders.giveBackFrom(person);
  for (const order of world.newHomeOrders) {
    const isIdle = order.status < 2 && !order.takeLooks.length;
    if (order.agent === person && isIdle) makeInvalid(order, order, { name: '报备', reason: REASON });
  }
}

const { dealt, signing } = HOUSE_STATUS;

/**
 * Who comes back to work elsewhere finds his houses with whoever leads the store that they have stayed with. Those that are
 * sold or being sold remember his part in that.
 */
export function leaveHousesOf(world: World, person: Account, { storeId }: Post) {
  const left = [...world.houses.values()].filter(({ roles, status, bank, storeId: ofStore }) => {
    const isOnOffer = !bank && status !== dealt && status !== signing;
    return isOnOffer && roles.maintainer === person.id && ofStore !== storeId;
  });
  for (const [id, houses] of groupsBy(left, (house) => house.storeId ?? '')) {
    const store = storeOf(id);
    const leader = store && leaderOfStore(world, store);
    for (const house of houses) {
      if (leader) handOver(world, house, leader, id);
      else house.roles.maintainer = undefined;
    }
    const content = `${person.name}已加入其他门店，他此前维护的${houses.length}套房源现由您维护。`;
    tell(world, [leader], '房源', { title: '房源移交', content });
  }
}
