/*
 * Turns the state of the customer list into the query for the server. The kind of customer selects
 * a prefix, and the fields under it answer the questions about the person. The wishes are sent in
 * three blocks, one for each kind, each filled from its own prefix whichever kind is selected.
 * Codes pass through mostly as they are stored; the channel's type and the purpose's name are
 * looked up in the filter data.
 */
import { isSameId } from '@/core/utils/isSameId';
import type { CustomerListQuery, DemandQuery } from '@/services/customerRows';
import type { CustomerFilterFields, CustomerListState } from '@/store/slices/customerListReducer';
import { fieldsUnder, type ParaPrefix } from '../houseKinds';
import { customerFilterData } from './customerFilterData';

/**
 * The order is the code: place 0 is kind 1. customerListQuery also unpacks its three blocks in
 * this order, so a swap would send rental wishes as second-hand ones.
 */
const PREFIXES = ['preOwnedPara', 'rentPara', 'newPara'] as const;

/** Where the filters of a kind of customers are kept: 1 second-hand, 2 rental, 3 new home; all kinds have none. */
export const customerPrefix = (requirementType: unknown): ParaPrefix | '' =>
  PREFIXES[Number(requirementType || 0) - 1] ?? '';

/**
 * 0 counts as given: a start of 0 without an end makes "0-", whereas nothing at all makes "-".
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** "100-300"; an open start reads 0 when the end is set. */
const rangeText = (start: unknown, end: unknown) => `${isGiven(start) ? start : isGiven(end) ? 0 : ''}-${end ?? ''}`;

/** What the list of own customers is asked for, without the page. */
export function customerListQuery(state: CustomerListState): Omit<CustomerListQuery, 'page'> {
  const { requirementType, orderType, order } = state;
  const prefix = customerPrefix(requirementType);
  // The cast goes through unknown, so the compiler does not notice when a field is absent from the
  // state.
  const under = (which: ParaPrefix | '') => fieldsUnder(which, state) as unknown as CustomerFilterFields;
  const fields = under(prefix);
  const [trade, rent, newHome] = PREFIXES.map(under);

  // District and trade area come from the state itself and are thus the same in the three blocks.
  // The three joined fields have to be arrays even when nothing is chosen; an empty one becomes an
  // empty text.
  const demand = (wanted: CustomerFilterFields): DemandQuery => ({
    price: rangeText(wanted.PriceStartFilter, wanted.PriceEndFilter),
    areaInfo: String(state.cityAreaIdUsed),
    tradeInfo: String(state.tradeAreaIdUsed),
    square: rangeText(wanted.AreaStartFilter, wanted.AreaEndFilter),
    rooms: rangeText(wanted.RoomStartFilter, wanted.RoomEndFilter),
    decoration: wanted.DecorateTypeFilter.join(','),
    face: wanted.OrientationFilter.join(','),
    floor: wanted.FloorFilter.join(','),
  });
  const { customerChannelAllTypeData: channels, purchasePurposeData: purposes } = customerFilterData;
  // Looked up only for its `type`: 101 gives 1, while the other channels have none and send null.
  // The code itself travels as `refId`.
  const channel = channels.value.find(({ status }) => isSameId(status, fields.CustomerRefId));
  // Compared strictly, so a purpose held as text would not be found and its name would be sent as
  // null.
  const purpose = purposes.value.find(({ value }) => value === fields.PurchasePurpose);

  // For all kinds together the three flags isTrade, isRent and isNew are null. The purpose is sent
  // by name for second-hand customers but by code, as `propertyPurpose`, for new homes; the other
  // kinds leave both fields out, since spreading false adds nothing.
  return {
    size: state.size,
    searchText: state.searchText,
    requirementType,
    customerWishes: fields.CustomerWishes,
    isDeal: fields.CustomerStatusType,
    orderBy: orderType ? { type: orderType, order } : null,
    customGrade: fields.CustomerLevel,
    takeLookState: fields.TakeLookProgressFilter,
    takeLookDate: fields.TakeLookFilter,
    fellowDate: fields.FollowUpFilter,
    isTrade: prefix === 'preOwnedPara' ? 1 : null,
    isRent: prefix === 'rentPara' ? 1 : null,
    isNew: prefix === 'newPara' ? 1 : null,
    customerSource: fields.CustomerSource,
    decisionMaker: fields.DecisionMaker,
    houseProperty: fields.Property,
    customTradeSearchVO: demand(trade),
    customRentSearchVO: {
      ...demand(rent),
      rentMode: state.rentParaRentTypeFilter,
      paymentMode: state.rentParaPaymentTypeFilter,
    },
    customNewHouseSearchVO: {
      ...demand(newHome),
      houseCheckoutType: state.newParaRoomTypeFilter,
      paymentMode: state.newParaNewPaymentTypeFilter,
    },
    refId: fields.CustomerRefId || null,
    customerType: channel?.type ?? null,
    ...(prefix === 'preOwnedPara' && { purpose: purpose?.name ?? null, purchaseCycle: fields.PurchaseCycle }),
    ...(prefix === 'newPara' && { propertyPurpose: fields.PurchasePurpose }),
  };
}
