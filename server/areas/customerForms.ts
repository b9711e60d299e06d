/*
 * Registers the endpoints that check a phone number, enter a customer, change him as a whole or
 * change one of his demands. Request bodies are turned into stored values by the readers in
 * customerInput, then checked here, and only then written to the world. A check that fails throws,
 * so a refused request leaves the customer as he was.
 */
import { DEFAULT_API } from '@/core/api';
import { Validators } from '@/core/Validators';
import type { CustomerInput, NewHomeDemandInput, RentDemandInput, TradeDemandInput } from '@/services/customerRecords';
import { type Area, type Call, fail } from '../area';
import { need } from '../rights';
import { markClue } from '../world/callCenter';
import { type DemandKind, type Demands, enterCustomer, maintainedCustomer, worksFor } from '../world/customers';
import { demandsOf, newHomeDemand, personOf, phonesOf, rentDemand, tradeDemand } from './customerInput';

/** Entering customers, their demands and take-looks. */
export const customerFormsArea: Area = ({ get, post, world }) => {
  /** Refuses numbers nobody can be called under, and those of another customer of the agent. */
  function checkPhones(phones: string[], { user }: Pick<Call, 'user'>) {
    for (const phone of phones) {
      if (!Validators.checkout_mobliePhone(phone)) fail(`${phone || '号码'}不是有效的手机号码`);
      // Invalid customers free their numbers, and customers the user does not work for are not
      // looked at, so two agents can each hold the same number.
      const owner = world.customers.find(
        (customer) => !customer.isInvalid && worksFor(customer, user.id) && customer.phones.includes(phone),
      );
      if (owner) fail(`该号码已是您的客源${owner.name}`);
    }
  }

  // Purchase and rent need at least one trade area, counted after unknown ids were dropped; a new
  // home demand needs none. The demands are returned so that a caller can check and assign in one
  // expression.
  function checkDemands(demands: Demands) {
    if (!Object.keys(demands).length) fail('请选择需求类型');
    if ([demands[1], demands[2]].some((demand) => demand && !demand.tradeAreaIds.length)) fail('请选择商圈');
    return demands;
  }

  // The number to check travels in the place of the id.
  get(DEFAULT_API.CUSTOMER_CHECK_TEL, (call) => checkPhones([call.id], call));

  post<CustomerInput>(DEFAULT_API.CUSTOMER_ADD, ({ body, user, region }) => {
    need(user, 'customerAdd');
    const person = personOf(body.custom);
    if (!person.phones.length) fail('请输入手机号码');
    checkPhones(person.phones, { user });
    const demands = checkDemands(demandsOf(body));
    enterCustomer(world, { ...person, region, demands, maintainerId: user.id, storeId: user.storeId });
    markClue(world, body, user, 'customer');
  });

  post<CustomerInput>(DEFAULT_API.CUSTOMER_MODIFY, ({ body, user }) => {
    const customer = maintainedCustomer(world, body.customerSourceId, user);
    const phones = phonesOf(body.custom);
    // The first number is fixed once there is one, while further numbers may come and go. Sending
    // no number for such a customer also ends here, before the next check.
    if (customer.phones[0] && customer.phones[0] !== phones[0]) fail('联系方式不可更改');
    if (!phones.length) fail('请输入手机号码');
    // Numbers he already has are left out, or the search for an owner would find the customer
    // himself.
    const added = phones.filter((phone) => !customer.phones.includes(phone));
    checkPhones(added, { user });
    // Stored demands fill the gaps of those the body names; a kind it does not name is dropped.
    const demands = checkDemands(demandsOf(body, customer.demands));
    Object.assign(customer, personOf(body.custom, customer), { demands });
  });

  function changeDemand<Kind extends DemandKind>(
    kind: Kind,
    id: unknown,
    call: Pick<Call, 'user'>,
    change: (stored: Demands[Kind]) => Demands[Kind],
  ) {
    const customer = maintainedCustomer(world, id, call.user);
    // A missing demand is refused, not created, so `change` has a stored one to fill gaps from.
    if (!customer.demands[kind]) fail('该需求已删除');
    customer.demands = checkDemands({ ...customer.demands, [kind]: change(customer.demands[kind]) });
  }

  post<TradeDemandInput>(DEFAULT_API.CUSTOMER_TRADE_DEMAND, ({ body, user }) =>
    changeDemand(1, body.customerSourceId, { user }, (stored) => tradeDemand(body, stored)),
  );
  post<RentDemandInput>(DEFAULT_API.CUSTOMER_RENT_DEMAND, ({ body, user }) =>
    changeDemand(2, body.customerSourceId, { user }, (stored) => rentDemand(body, stored)),
  );
  post<NewHomeDemandInput>(DEFAULT_API.CUSTOMER_NEW_HOME_DEMAND, ({ body, user }) =>
    changeDemand(3, body.customerSourceId, { user }, (stored) => newHomeDemand(body, stored)),
  );
};
