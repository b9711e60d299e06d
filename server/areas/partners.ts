/*
 * Answers what a user may ask about the partners bound to him: who they are, which houses and
 * customers came through them, and how the earnings on those deals are split. Requests start from
 * partnersOf or splitsOf for the calling user, after a check of his right to the wallet. An id in
 * a request merely picks from that list, so it cannot reach a partner of somebody else. The lists
 * are then narrowed by the search and cut into pages, while the summaries count the whole
 * selection.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  PartnerContact,
  PartnerCustomerQuery,
  PartnerHouseQuery,
  PartnerStockSummary,
  SplitQuery,
} from '@/services/partnerService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered } from '../entered';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { findCustomers, isFound } from '../world/customerQueries';
import { worksFor } from '../world/customers';
import { type LinkagePartner, partnersOf } from '../world/linkagePartners';
import { type PartnerSplit, splitsOf } from '../world/partnerSplits';
import { sourceRow } from './customerRows';
import { partnerRow, splitRow, splitStatusOf, splitSummary } from './earningsRows';
import { houseRow } from './houseRows';

/**
 * Bodies come from outside, so their fields stay unknown until they are read as text or compared.
 */
type Search = Paged & { search?: unknown };
type OfPartner = { customerId?: unknown };

/**
 * A search that is blank after trimming matches every row, since each string includes the empty
 * one.
 */
const searched = (text: unknown) => textEntered(text).trim();

/** The partners who are bound to the user, whatever a request says; what they have brought, and what he earns on it. */
export const partnersArea: Area = ({ get, post, world }) => {
  const ownPartners = ({ user }: Pick<Call, 'user'>) => {
    need(user, 'mineModulesAgentwallet');
    return partnersOf(world, user);
  };
  /** Those who have brought something, or the others. */
  const partnerPage = (call: Call<Search>, areBusy: boolean) => {
    const text = searched(call.body.search);
    // Everything brought counts here, also the houses with a bank and the invalid customers that
    // housesFrom and customersFrom leave out. A partner can thus be listed as busy and still show
    // totals of 0.
    const busy = new Set([...world.houses.values(), ...world.customers].map((brought) => brought.linkagePartner));
    const found = ownPartners(call).filter(
      (partner) => busy.has(partner) === areBusy && (partner.name.includes(text) || partner.phone.includes(text)),
    );
    return pageOf(found, call.body, (partner) => partnerRow(partner, call));
  };
  // The two lists differ in shape: this one wraps its page in storeCustomerHouseResult, the next
  // returns the page itself.
  post<Search>(DEFAULT_API.AGENT_LIST, (call) => ({ storeCustomerHouseResult: partnerPage(call, true) }));
  post<Search>(DEFAULT_API.INVALID_AGENT_LIST, (call) => partnerPage(call, false));

  // Looks among the user's own partners alone, so an unknown id and one of another user's partner
  // get the same answer. The comparison is strict: a number sent as a string finds nobody.
  const partnerNamed = (call: Pick<Call<OfPartner>, 'user' | 'body'>) =>
    ownPartners(call).find(({ id }) => id === call.body.customerId) ?? fail('合伙人不存在');

  post<OfPartner>(DEFAULT_API.GET_AGENT_DETAILS, (call): PartnerContact => {
    const { name, phone, photoId } = partnerNamed(call);
    return { name, mobile: phone, avatar: fileAt(call, photoId) };
  });

  // The filter makes a new array, so sorting in place leaves the world's houses in their order.
  // The newest come first.
  const housesFrom = (partner: LinkagePartner) =>
    [...world.houses.values()]
      .filter(({ linkagePartner, bank }) => linkagePartner === partner && !bank)
      .sort((one, other) => other.createdAt - one.createdAt);
  /** Whom somebody else looks after by now is no longer the user's business. */
  const customersFrom = (partner: LinkagePartner) =>
    world.customers.filter(
      (customer) => customer.linkagePartner === partner && !customer.isInvalid && worksFor(customer, partner.agentId),
    );

  post<OfPartner>(DEFAULT_API.AGENT_HOUSE_AND_CUSTOMER_DETAILS, (call): PartnerStockSummary => {
    const partner = partnerNamed(call);
    const houses = housesFrom(partner);
    const forSale = houses.filter(({ kind }) => kind === 'trade');
    // Rentals are whatever is not for sale: of 5 houses with 3 for sale, 2 are counted as rentals.
    return {
      totalHouseNum: houses.length,
      tradeHouseNum: forSale.length,
      rentHouseNum: houses.length - forSale.length,
      totalCustomerNum: customersFrom(partner).length,
    };
  });

  post<Partial<PartnerHouseQuery>>(DEFAULT_API.AGENT_HOUSE_LIST, (call) => {
    const houses = housesFrom(partnerNamed(call));
    const text = searched(call.body.search);
    // Both 2 and "2" ask for rentals; anything else, a missing type included, asks for houses for
    // sale.
    const kind = Number(call.body.houseType) === 2 ? 'rent' : 'trade';
    const found = houses.filter(
      (house) =>
        house.kind === kind &&
        [house.community.name, house.community.area.name, house.community.tradeArea.name].some((name) =>
          name.includes(text),
        ),
    );
    // The page counts what was found, houseCount all houses of the partner in both kinds. If 2 of
    // his 5 houses match, houseCount is still 5.
    return { ...pageOf(found, call.body, (house) => houseRow(house, call)), houseCount: houses.length };
  });

  post<Partial<PartnerCustomerQuery>>(DEFAULT_API.AGENT_CUSTOMER_LIST, (call) => {
    const { searchText, customerWishes, requirementType, isDeal } = call.body;
    // The choices in the form go to findCustomers first, and the search text is then tried on what
    // is left. A single wish is wrapped in a list, and no wish is passed as null.
    const found = findCustomers(customersFrom(partnerNamed(call)), world, {
      customerWishes: customerWishes ? [Number(customerWishes)] : null,
      requirementType,
      isDeal,
    }).filter((customer) => isFound(customer, call.user, searched(searchText)));
    return pageOf(found, call.body, (customer) => sourceRow(customer, call));
  });

  const splitPage = (splits: PartnerSplit[], call: Call<Partial<SplitQuery>>) => {
    const { profitType, status } = call.body;
    // Both sides are put in capitals, so codes and numbers are found however they are typed.
    const text = searched(call.body.search).toUpperCase();
    const found = splits.filter((split) => {
      const { house, customer, number } = split.contract;
      // The customer can be searched for only in splits of the guest kind; in the others his name
      // or number finds nothing.
      const names = [
        house.community.name,
        house.code,
        number,
        ...(split.kind === 'guest' ? [customer.name, customer.no] : []),
      ];
      // The kind must match exactly, so a request without profitType gets an empty page. An empty
      // status lets every status through.
      return (
        split.kind === profitType &&
        (!status || splitStatusOf(split) === Number(status)) &&
        names.some((name) => name.toUpperCase().includes(text))
      );
    });
    return pageOf(found, call.body, (split) => splitRow(split, call));
  };
  // The right is checked here too, because the lists over all partners do not pass through
  // ownPartners.
  const ownSplits = ({ user }: Pick<Call, 'user'>) => {
    need(user, 'mineModulesAgentwallet');
    return splitsOf(world, user);
  };
  // Finds the partner first, so an unknown one fails instead of giving an empty list. Splits are
  // matched by the partner object itself, not by its id.
  const splitsThrough = (call: Pick<Call<OfPartner>, 'user' | 'body'>) => {
    const named = partnerNamed(call);
    return ownSplits(call).filter(({ partner }) => partner === named);
  };

  post<OfPartner>(DEFAULT_API.AGENT_DIVIDE_DETAILS, (call) => splitSummary(splitsThrough(call)));
  post<Partial<SplitQuery> & OfPartner>(DEFAULT_API.AGENT_DIVIDE_LIST, (call) => splitPage(splitsThrough(call), call));
  // These two take the splits of all the user's partners, where the two before them need one
  // partner named.
  get(DEFAULT_API.QY_SPLIT_ACCOUNT_STATISTICS, (call) => splitSummary(ownSplits(call)));
  post<Partial<SplitQuery>>(DEFAULT_API.QY_SPLIT_ACCOUNT_LIST, (call) => splitPage(ownSplits(call), call));
};
