/*
 * Drafts rental contracts on the phone: it lists a user's drafts, reads one back, saves one, and
 * looks up the houses, colleagues and tenants that a form needs. A save first finds the contract
 * that the form means, by its id or by the form's own id, or else begins a new one. The checks
 * come before the change, so a refused save of an existing draft does not alter its terms.
 * Contracts live in the shared `world.contracts`, and each accepted save raises the `revision`
 * that the next one is compared with.
 */
import { BFF_API } from '@/core/api';
import { CONTRACT_STATUS, OUTDATED_TERMS } from '@/core/contractStatus';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type {
  HousePropertyAddress,
  NotSignedContract,
  RentContractRecord,
  SavedRentContract,
  SigningAgent,
  TenantCandidate,
  TenantRequest,
} from '@/services/onlineSignRecords';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { isCertified } from '../world/companyCertificates';
import { signModeOf } from '../world/configuration';
import { isWithParties, obstacleTo } from '../world/contractSigning';
import {
  beginContract,
  type Contract,
  carriesOut,
  feeOf,
  isCarrier,
  receivedOf,
  redraft,
  statusOf,
  timeOfStep,
} from '../world/contracts';
import { type Customer, isPhoneFound, worksFor } from '../world/customers';
import { quizOf } from '../world/houseQuiz';
import { mayReachOwner, maySeeProtected, needCityOf, PROTECTED } from '../world/houseRights';
import { HOUSE_STATUS, type House } from '../world/houses';
import { sendToPrint } from '../world/leasePrint';
import { districtsOf } from '../world/leaseTemplates';
import { leaseDrafted } from '../world/messageTexts';
import { yuan } from '../world/money';
import { groupOfStore, postIn, roleIn, storeIn } from '../world/organization';
import type { Account } from '../world/people';
import { factsOfDraft, recordOf, templateCodeOf } from '../world/rentalDrafts';
import { tell } from '../world/tell';
import { unitOf } from './houseRows';

/**
 * The helpers take just these two members, so calls with different bodies can all be passed to
 * them.
 */
type Asker = Pick<Call, 'world' | 'user'>;

/** A house to let whose address the user may know. */
function houseToLet({ world, user }: Asker, isWanted: (house: House) => boolean) {
  // A house that is not to let, or does not exist, is refused first; the checks of rights below
  // need a house to look at.
  const house = world.housesOf('rent').find(isWanted) ?? fail('房源不存在');
  needCityOf(house, user);
  return maySeeProtected(house, user) ? house : fail(PROTECTED);
}

/** The colleagues whom the user can draft contracts for, whatever they do at the moment. */
const signersFor = ({ world, user: { region, brandId } }: Asker) =>
  signModeOf(region) === 2
    ? world.staff.filter(
        (person) => roleIn(person, region)?.role === 'A' && postIn(person, region)?.brandId === brandId,
      )
    : [];

/** The user himself, or one of those colleagues. */
const agentNamed = (call: Asker, id: unknown): Account =>
  [call.user, ...signersFor(call)].find((person) => person.id === String(id)) ?? fail('暂无权限');

const { drafted, sealed } = CONTRACT_STATUS;

/**
 * Terms may change in these two statuses only. In any other, `ownDraft` refuses the contract and
 * `begunIn` passes it over.
 */
const isChangeable = (contract: Contract) => [drafted, sealed].some((status) => status === statusOf(contract));

/**
 * Refuses in a fixed order: no such rental contract, not a carrier of it, no longer changeable.
 * Sale contracts lie in the same list, so the number of one counts as not found here.
 */
function ownDraft({ world, user }: Asker, isWanted: (contract: Contract) => boolean) {
  const contract = world.contracts.find((each) => each.kind === 'rent' && isWanted(each)) ?? fail('合同不存在');
  if (!isCarrier(world, contract, user)) fail('仅合同的经纪人可以操作');
  return isChangeable(contract) ? contract : fail('该合同当前状态不能修改');
}

/**
 * The creation time is read from the 'created' step, which `createDraft` puts first into a new
 * contract.
 */
const draftRow = (contract: Contract): NotSignedContract => ({
  contractId: contract.id,
  contractNo: contract.number,
  customerNo: contract.customer.no,
  customerName: contract.customer.name,
  createTime: dateTime(timeOfStep(contract, 'created')),
  contractMode: contract.mode,
  contractTemplateCode: templateCodeOf(contract) ?? '',
  contractSignMode: contract.signMode,
});

/**
 * With the unit 元/月, [2000, 3000] gives "2000-3000元/月" and [5000, Infinity] gives "5000元/月以上". A
 * range open at both ends, [0, Infinity], gives an empty text, while [0, 1000] still reads
 * "0-1000元/月", since a finite upper end is tested first.
 */
const rangeText = ([from, to]: readonly number[], unit: string) =>
  Number.isFinite(to) ? `${from}-${to}${unit}` : from > 0 ? `${from}${unit}以上` : '';

/**
 * A customer may have no demand under key 2; price and square are then empty texts, not missing
 * fields.
 */
const tenantRow = ({ id, name, no, phones, sex, demands: { 2: wanted } }: Customer): TenantCandidate => ({
  cusId: id,
  cusName: name,
  cusNo: no,
  cusTel: phoneNumberAnonymous(phones[0]),
  sex,
  price: wanted ? rangeText(wanted.price, '元/月') : '',
  square: wanted ? rangeText(wanted.area, 'm²') : '',
});

type BaseInfo = RentContractRecord['contractBase']['baseInfo'];

/**
 * Ids are compared as text, so 17 and "17" are the same form. A missing, empty or zero id becomes
 * undefined, and callers test for that before comparing, or two saves without an id would pass for
 * one form.
 */
const formOf = ({ formId }: BaseInfo) => (formId ? String(formId) : undefined);

/** The first save of a contract that was begun on the phone. */
function createDraft(call: Asker, record: RentContractRecord): Contract {
  const { world, user } = call;
  const { houseId, customerId, contractSignMode, traderId } = record.contractBase.baseInfo;
  const house = houseToLet(call, ({ id }) => id === String(houseId));
  if (house.status !== HOUSE_STATUS.onMarket) fail('该房源不在出租中，不能创建合同');
  // Only 2 lets a colleague be the agent. Whatever else is sent, even nothing, counts as 1 and
  // makes the user the agent.
  const signMode = Number(contractSignMode) === 2 ? 2 : 1;
  const agent = signMode === 2 ? agentNamed(call, traderId) : user;
  const customer = world.customers.find(({ id }) => id === String(customerId)) ?? fail('请选择租客');
  // The customer may belong to the user or to any colleague he can draft for, whichever of them is
  // the agent.
  const isOurs = [user, ...signersFor(call)].some(({ id }) => worksFor(customer, id));
  if (!isOurs || customer.isInvalid) fail('该客源不是您的客源');

  const steps: Contract['steps'] = [{ step: 'created', at: Date.now() }];
  // The facts of the form are spread over what `beginContract` sets up, and the fields named below
  // win over both. `drafter` stays undefined when the user is the agent, also if he chose mode 2
  // and named himself.
  const contract: Contract = {
    ...beginContract('rent', world.contracts.length, { house, customer, agent, steps }),
    ...factsOfDraft(record),
    drafter: agent === user ? undefined : user,
    signMode,
    firstForm: formOf(record.contractBase.baseInfo),
  };
  // Reached only after the checks above, so a refused form leaves no half-made contract in the
  // list.
  world.contracts.push(contract);
  // A drafter is set only when somebody else drafts for the agent, who is then told of it.
  if (contract.drafter) tell(world, [agent], '签约', leaseDrafted(contract, user));
  return contract;
}

/** What a form has begun whose first answer got lost: it does not know the contract's name yet. */
function begunIn({ world, user }: Asker, sent: BaseInfo) {
  // Say form 17 created a contract and the reply was lost. Its second try carries no contract id,
  // but `firstForm` is 17, so the save goes to that contract and no second one is made. Without a
  // form id nothing is found, and a new contract is begun.
  const form = formOf(sent);
  return world.contracts.find(
    (contract) => form && contract.firstForm === form && carriesOut(contract, user) && isChangeable(contract),
  );
}

/** A form that was opened before the terms were changed, or sent, would undo that. One whose answer got lost comes again. */
function refuseOutdated(contract: Contract, sent: BaseInfo) {
  // With the contract at revision 3, a form that sends 3 passes and one that sends 2 is refused,
  // unless its form id is that of the last save. If no revision is sent, it is enough that the
  // form names the contract.
  const isNewest = sent.revision ? Number(sent.revision) === contract.revision : Boolean(sent.contractId);
  const form = formOf(sent);
  if (isNewest || (form && form === contract.lastForm)) return;
  const message = isWithParties(contract)
    ? '合同已发送签署，再次保存后已有签名全部失效'
    : '合同已被修改，请在最新内容上重新填写';
  // A form that repeats its first save may not know its contract yet, so the refusal carries the
  // id and number.
  const names: SavedRentContract = { id: contract.id, contractNo: contract.number };
  fail(message, OUTDATED_TERMS, names);
}

/**
 * The operateType that asks for the paper as well as the save.
 */
const GENERATE = 2;

/** Rental contracts as they are drafted on the phone, until they can be sent to their parties. */
export const rentalDraftingArea: Area = ({ get, post, world }) => {
  // `createDraft` appends, so the reversed list shows the newest first. `filter` has made a new
  // array, and `world.contracts` keeps its order. Sealed contracts can still be changed but are
  // not listed.
  get(BFF_API.GET_NOT_SIGNED_CONTRACT_LIST, ({ id, user }) =>
    world.contracts
      .filter(
        (contract) =>
          contract.kind === 'rent' &&
          contract.house.id === id &&
          statusOf(contract) === drafted &&
          isCarrier(world, contract, user),
      )
      .reverse()
      .map(draftRow),
  );
  get(BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, (call) => {
    const contract = ownDraft(call, ({ number }) => number === call.query.contractNo);
    const { contractBase, ...record } = recordOf(contract);
    // Spread last below, so the contract's present state wins over what the saved record says.
    const standing: BaseInfo = {
      revision: contract.revision,
      isSent: isWithParties(contract) ? 1 : null,
      // Sent back as it came, it would pass for the form that has saved it.
      formId: null,
    };
    return { ...record, contractBase: { ...contractBase, baseInfo: { ...contractBase.baseInfo, ...standing } } };
  });

  post<RentContractRecord>(BFF_API.ADD_RENT_CONTRACT, (call) => {
    if (!call.user.authenticate.rentOnlineSign) fail('暂无权限');
    const { baseInfo } = call.body.contractBase;
    const { contractId, houseId, operateType } = baseInfo;
    const isGenerated = Number(operateType) === GENERATE;
    // A contract id must lead to a draft that the user may change, or the save is refused. Without
    // an id the result may be undefined, and the contract is created further down.
    const begun = contractId ? ownDraft(call, ({ id }) => id === String(contractId)) : begunIn(call, baseInfo);
    if (begun) {
      refuseOutdated(begun, baseInfo);
      // A form that sends no house id passes, and the contract keeps its house.
      if (houseId && String(houseId) !== begun.house.id) fail('该合同属于其他房源，不能保存');
      const facts = factsOfDraft(call.body);
      const paid = receivedOf(begun);
      // With 3000 received, a new total of 2500 is refused and one of exactly 3000 is accepted.
      if (feeOf(facts) < paid) fail(`已收代理费${yuan(paid)}元，双方代理费合计不能低于该金额`);
      // Before the terms change: what is refused must leave the lease as it was.
      const obstacle = isGenerated && facts.mode === 2 ? obstacleTo(begun) : undefined;
      if (obstacle) fail(obstacle);
      // Changes the contract in place, so whatever refers to this object, `world.contracts`
      // included, sees the new terms.
      Object.assign(begun, facts);
      redraft(world, begun, call.user);
    }
    const contract = begun ?? createDraft(call, call.body);
    // Must be read before the next line replaces the draft. A begun contract without any `draft`
    // counts as having paper, because undefined differs from 'none'; a new contract does not.
    const hadPaper = begun && begun.draft?.paper !== 'none';
    contract.draft = { record: call.body, paper: hadPaper ? 'older' : 'none' };
    if (isGenerated) {
      // Marked as newest only after printing was accepted; if `sendToPrint` throws, the paper
      // stays 'none' or 'older'.
      if (contract.mode === 2) sendToPrint(world, contract, call.user, call.origin);
      contract.draft.paper = 'newest';
    }
    // Set only when the save has gone through, so that `refuseOutdated` lets the same form come
    // again with its old revision.
    contract.lastForm = formOf(baseInfo);
    contract.revision += 1;
    return { id: contract.id, contractNo: contract.number, revision: contract.revision };
  });

  get(BFF_API.GET_RENT_SIGNED_CONTRACT_VERIFY_SUBJECT, (call) => ({
    infoList: quizOf(houseToLet(call, ({ code }) => code === call.query.houseCode)),
  }));
  get(BFF_API.GET_RENT_HOUSE_PROPERTY_ADDRESS, (call): HousePropertyAddress => {
    const { houseId } = call.query;
    // Protected since, it is still the house of his contract.
    const own = world.contracts.find(
      (contract) => contract.house.id === houseId && isCarrier(world, contract, call.user),
    );
    const house = own?.house ?? houseToLet(call, ({ id }) => id === houseId);
    return {
      name: house.community.name,
      locationBuildingNumber: house.building.index,
      locationBuildingCell: unitOf(house) ?? '',
      locationFloor: `${house.floor}层`,
      locationDoorplate: house.door,
    };
  });
  get(BFF_API.GET_RENT_SIGNED_HOUSE_INFO, (call) => {
    // Knowing the address is not enough for the name: without the further right to reach the
    // owner, the answer is an empty name and no refusal.
    const house = houseToLet(call, ({ code }) => code === call.query.houseCode);
    return { ownerName: mayReachOwner(house, call.user) ? house.ownerName : '' };
  });
  get(BFF_API.GET_CITY_ID, ({ query }) => districtsOf(query.cityCode));

  get(BFF_API.GET_RENT_SIGED_HOUSE_AGENT_LIST, (call): SigningAgent[] =>
    signersFor(call).flatMap((person) => {
      // A colleague without a store in the user's region is left out, since a row needs the
      // store's fields.
      const store = storeIn(person, call.user.region);
      if (!store) return [];
      return {
        id: person.id,
        name: person.name,
        phone: phoneNumberAnonymous(person.phone),
        storeName: store.name,
        storeId: store.id,
        storeCode: store.code,
        groupId: groupOfStore(person, store.id).id,
        companyId: store.companyId,
        brandId: store.brandId,
      };
    }),
  );
  post<Partial<TenantRequest>>(BFF_API.GET_RENT_SIGNED_CUSTOMER_LIST, (call) => {
    const broker = agentNamed(call, call.body.brokerId);
    // An empty search is part of every name, so it lists all valid customers whom the broker
    // maintains.
    const wanted = (call.body.serchCondition ?? '').trim().toUpperCase();
    const found = world.customers.filter(
      ({ isInvalid, maintainerId, name, no, phones }) =>
        !isInvalid &&
        maintainerId === broker.id &&
        ([name, no].some((text) => text.includes(wanted)) || isPhoneFound(phones, wanted, false)),
    );
    return pageOf(
      found.sort((one, other) => other.createdAt - one.createdAt),
      call.body,
      tenantRow,
    );
  });
  get(BFF_API.GET_CHECK_COMPANY_CERT_AUTH_STATUS, ({ id }) => isCertified(world, id));
};
