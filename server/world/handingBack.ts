import { markInvalid } from './customers';
import { namedCustomer } from './messageTexts';
import { makeInvalid } from './newHomeOrders';
import type { Account } from './people';
import { tell } from './tell';
import type { World } from './world';

const REASON = '经纪人已离职';

function handBackCustomers(world: World, person: Account) {
  for (const customer of world.customers) {
    if (customer.isInvalid) continue;
    if (customer.maintainerId === person.id) markInvalid(world, customer, person, REASON);
    if (customer.partner?.id !== person.id) continue;
    customer.partner = undefined;
    const content = `${person.name}已离职，不再参与维护您的客户${namedCustomer(customer)}。`;
    tell(world, [customer.maintainerId], '客源', { title: '合作人离职', content });
  }
  for (const invitation of world.customerInvitations) {
    if (invitation.inviteeId === person.id && invitation.status === 0) invitation.status = 3;
  }
}

/**
 * What somebody had in hand goes back to his store when he leaves. Houses and contracts stay under his name: a colleague
 * takes the houses over, the office carries out the contracts.
 */
export function handBack(world: World, person: Account) {
  handBackCustomers(world, person);
  world.keys.takeBackFrom(person);
  for (const order of world.newHomeOrders) {
    const isIdle = order.status < 2 && !order.takeLooks.length;
    if (order.agent === person && isIdle) makeInvalid(order, order, { name: '报备', reason: REASON });
  }
}
