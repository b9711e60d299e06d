/*
 * Keeps the state of the customer screens in one flat object, where the filters of several lists
 * lie side by side and are told apart by a key prefix such as rentPara or allocatedPara. The
 * neutral values come first as constants; the state type is derived from them, and the resets
 * return the same constants, so a filter added there reaches type, start value and reset together.
 * A handler returns just the keys that change, and 'fields' marks actions whose own fields already
 * bear the slice's names. For each list a start action sets loading state and page, then a success
 * or failure action sets the loading state again.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { type ParaPrefix, type Prefixed, prefixed } from '@/core/houseKinds';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import type {
  AllocatedRow,
  CustomerOrder,
  CustomerRow,
  LeadRow,
  SourceCustomerRow,
  UndistributedRow,
} from '@/services/customerRows';
import type { CityArea, MetroOption, TradeArea } from '../regions';

/**
 * Under a Para prefix lies what a pool list asks for: page, search text and filters.
 */
export type PoolPara = 'undistributedPara' | 'allocatedPara';
/**
 * Under a Res prefix lies what came back. The rows are declared in the shared part instead of
 * poolResults, because the two lists hold different row types.
 */
export type PoolRes = 'undistributedRes' | 'allocatedRes';

type Text = string | number;
/** An empty text stands for "不限". */
type Choice = number | '' | null;

/**
 * HIDE_CUSTOMER_MODAL is typed to bring this full set of flags, so a panel added here has to be
 * added to the object its senders pass as well.
 */
const panels = {
  searchModalVisible: false,
  orderModalVisible: false,
  filterModalVisible: false,
  requirementTypeModalVisible: false,
  regionModalVisible: false,
  businessFilterModalVisible: false,
  sourceFilterModalVisible: false,
  customerPoolModalVisible: false,
};

/** What is typed into the open panel; it counts from "确定" on. */
const typed = {
  FollowUpStart: '' as Text,
  TakeLookStart: '' as Text,
  PriceStart: '' as Text,
  PriceEnd: '' as Text,
  AreaStart: '' as Text,
  AreaEnd: '' as Text,
  RoomStart: '' as Text,
  RoomEnd: '' as Text,
};

/** Neutral values of the customer filters; a reset writes them. */
const wishes = {
  ...typed,
  CustomerWishes: [] as number[],
  CustomerStatusType: null as Choice,
  CustomerLevel: [] as number[],
  CustomerSource: null as number | null,
  CustomerRefId: null as Choice,
  DecisionMaker: null as number | null,
  Property: null as number | null,
  PurchasePurpose: null as number | null,
  PurchaseCycle: null as number | null,
  TakeLookProgressFilter: [] as number[],
  TakeLookFilter: null as Text | null,
  FollowUpFilter: null as Text | null,
  PriceStartFilter: '' as Text,
  PriceEndFilter: '' as Text,
  AreaStartFilter: '' as Text,
  AreaEndFilter: '' as Text,
  RoomStartFilter: '' as Text,
  RoomEndFilter: '' as Text,
  DecorateTypeFilter: [] as number[],
  OrientationFilter: [] as number[],
  FloorFilter: [] as number[],
};
/**
 * Derived from the constant, which is why its casts matter: without them a field that starts as
 * null would accept nothing but null, and a bound that starts as '' would refuse numbers.
 */
export type CustomerFilterFields = typeof wishes;

/**
 * The two extra fields exist under rentPara alone. A reset of the rental filters must use this
 * constant, since one with plain wishes would leave both at their old values.
 */
const rentWishes = { ...wishes, RentTypeFilter: null as number | null, PaymentTypeFilter: '' as Text };
const newHomeWishes = { ...wishes, RoomTypeFilter: '' as Text, NewPaymentTypeFilter: '' as Text };

/**
 * The part of a pool list that a reset clears. Each choice is a value and an index, neutral at
 * null and -1; page, page size and search text stay outside and so survive the reset.
 */
const poolFilter = {
  CustomerPoolStatus: null as number | null,
  CustomerPoolStatusIndex: -1,
  RequirementType: null as Choice,
  RequirementTypeIndex: -1,
  CustomerWishes: null as Choice,
  CustomerWishesIndex: -1,
  CustomerStatus: null as Choice,
  CustomerStatusIndex: -1,
};
const pool = { PageIndex: 1, PageSize: 10, SearchText: '', ...poolFilter };
const poolResults = { ListLoading: RefreshState.Idle as RefreshState, TotalRecords: 0 };

/**
 * These keys are written in full, as this list has no prefix. Mind the pair
 * sourceCustomerStatusType and sourceCustomerStatusIndex: the index name drops the word Type.
 */
const sourceFilter = {
  sourceRequirementType: null as Choice,
  sourceRequirementTypeIndex: -1,
  sourceCustomerWishes: null as Choice,
  sourceCustomerWishesIndex: -1,
  sourceCustomerStatusType: null as Choice,
  sourceCustomerStatusIndex: -1,
};

/**
 * Fields that exist once, whatever the requirement type. The reset actions leave the region
 * choice, the search texts and the sort order alone; the one choice in here that a reset does
 * clear is the requirement type.
 */
const shared = {
  tabIndex: 0,
  customersPoolIndex: 0,
  /** 0 the leads, else the customers of linkage partners. */
  cooperateTabIndex: 1,
  searchText: '',
  /** 1 second-hand, 2 rental, 3 new home; without one the filters are those under no prefix. */
  requirementType: null as Choice,
  requirementTypeIndex: -1,
  orderType: undefined as CustomerOrder | undefined,
  order: 'desc' as 'asc' | 'desc',
  size: 10,
  regionTypeIndex: 0,
  cityArea: [] as CityArea[],
  cityAreaTrade: [] as CityArea[],
  tradeArea: [] as TradeArea[],
  metroLineData: [] as MetroOption[],
  metroSiteData: [] as MetroOption[],
  cityAreaId: '' as Text,
  cityAreaIdUsed: '' as Text,
  tradeAreaId: '' as Text,
  tradeAreaIdUsed: '' as Text,
  metroLineName: '',
  metroLineNameUsed: '',
  metroSiteName: '',
  metroSiteNameUsed: '',
  listData: [] as CustomerRow[],
  listLoading: RefreshState.Idle as RefreshState,
  totalRecords: 0,
  sourcePage: 1,
  sourceSearchText: '',
  sourceListData: [] as SourceCustomerRow[],
  sourceListLoading: RefreshState.Idle as RefreshState,
  businessPage: 1,
  businessSearchText: '',
  businessStatus: null as number | null,
  businessStartTime: null as string | null,
  businessEndTime: null as string | null,
  businessListData: [] as LeadRow[],
  businessListLoading: RefreshState.Idle as RefreshState,
  undistributedResListData: [] as UndistributedRow[],
  allocatedResListData: [] as AllocatedRow[],
};

/**
 * The customer filters occur once for each ParaPrefix and once more with no prefix, so PriceStart
 * and rentParaPriceStart are separate values. Page is joined to them here and not in wishes, which
 * keeps it out of the filter resets.
 */
export type CustomerListState = typeof panels &
  typeof sourceFilter &
  typeof shared &
  Prefixed<ParaPrefix | '', { Page: number } & typeof wishes> &
  Prefixed<'rentPara', typeof rentWishes> &
  Prefixed<'newPara', typeof newHomeWishes> &
  Prefixed<PoolPara, typeof pool> &
  Prefixed<PoolRes, typeof poolResults>;

/**
 * Both strings have to name the same list. The type accepts a mixed pair, which would turn the
 * page of one list and mark the other as loading.
 */
interface PoolStart {
  paraString: PoolPara;
  resString: PoolRes;
  listLoading: RefreshState;
  pageIndex: number;
}

/**
 * All requirement types share one listLoading and one listData; only the page number is kept for
 * each prefix.
 */
interface CustomerStart {
  listLoading: RefreshState;
  tabString: ParaPrefix | '';
  page: number;
}

/** An action that only carries fields of the slice. */
type Writes<Type extends string, Field extends keyof CustomerListState> = { type: Type } & Pick<
  CustomerListState,
  Field
>;

/**
 * Where paraType is a plain string, the compiler cannot catch a misspelt name: the value would
 * land under a new key and the real field would stay as it was.
 */
export type CustomerListAction =
  | Writes<typeof types.CUSTOMER_LIST_SWITCH_TAB, 'tabIndex'>
  | { type: typeof types.CUSTOMER_LIST_CHANGE_PARA; paraType: string; paraValue: unknown }
  | { type: typeof types.CUSTOMER_LIST_CHANGE_FILTER; tabString: string; paraType: string; paraValue: unknown }
  | { type: typeof types.CUSTOMER_LIST_CHANGE_FIELDS; tabString: string; fields: object }
  | Writes<typeof types.CUSTOMER_LIST_CHANGE_SEARCH_TEXT, 'searchText'>
  | ({ type: typeof types.CUSTOMER_LIST_START_REFRESH } & CustomerStart)
  | ({ type: typeof types.CUSTOMER_LIST_START_LOAD } & CustomerStart)
  | Writes<typeof types.CUSTOMER_LIST_GET_SUCCESS, 'listData' | 'totalRecords' | 'listLoading'>
  | Writes<typeof types.CUSTOMER_LIST_GET_FAIL, 'listLoading'>
  | { type: typeof types.HIDE_CUSTOMER_MODAL; allModalVisible: typeof panels }
  | Writes<typeof types.CUSTOMER_REGION_SAVE_CITY_AREA, 'cityArea'>
  | Writes<typeof types.CUSTOMER_REGION_SAVE_CITY_AREA_TRADE, 'cityAreaTrade'>
  | Writes<typeof types.CUSTOMER_REGION_SAVE_TRADE_AREA, 'tradeArea'>
  | {
      type: typeof types.CUSTOMER_METRO_LINE_AND_SITE_DATA;
      paraType: 'metroLine' | 'metroSite';
      lineOrSiteData: MetroOption[];
    }
  | Writes<typeof types.REQTYPE_PROOF_FILTER_INDEX, 'requirementTypeIndex'>
  | Writes<typeof types.CUSTOMERPOOL_LIST_SWITCH_TAB, 'customersPoolIndex'>
  | { type: typeof types.CUSTOMERPOOL_LIST_CHANGE_SEARCH_TEXT; paraType: PoolPara; paraValue: string }
  | ({ type: typeof types.CUSTOMERPOOL_LIST_START_REFRESH } & PoolStart)
  | ({ type: typeof types.CUSTOMERPOOL_LIST_START_LOAD } & PoolStart)
  | {
      type: typeof types.CUSTOMERPOOL_LIST_GET_SUCCESS;
      tabString: PoolRes;
      /**
       * The row type is not tied to tabString, so the sender must see to it that undistributedRes
       * gets undistributed rows and allocatedRes allocated ones.
       */
      listData: (UndistributedRow | AllocatedRow)[];
      totalRecords: number;
      listLoading: RefreshState;
    }
  | { type: typeof types.CUSTOMERPOOL_LIST_GET_FAIL; tabString: PoolRes; listLoading: RefreshState }
  | {
      type: typeof types.CUSTOMERPOOL_LIST_PROOF_FILTER_INDEX;
      paraType: PoolPara;
      RequirementType: number;
      CustomerWishes: number;
      CustomerStatus: number;
    }
  | Writes<typeof types.SOURCE_LIST_START_REFRESH, 'sourceListLoading'>
  | Writes<typeof types.SOURCE_LIST_START_LOAD, 'sourceListLoading' | 'sourcePage'>
  | Writes<typeof types.SOURCE_LIST_GET_SUCCESS, 'sourceListData' | 'sourceListLoading'>
  | Writes<typeof types.SOURCE_LIST_GET_FAIL, 'sourceListLoading'>
  | Writes<
      typeof types.SOURCE_LIST_PROOF_FILTER_INDEX,
      'sourceRequirementTypeIndex' | 'sourceCustomerWishesIndex' | 'sourceCustomerStatusIndex'
    >
  | Writes<typeof types.SOURCE_CHANGE_SEARCH_TEXT, 'sourceSearchText'>
  | Writes<typeof types.BUSINESS_LIST_START_REFRESH, 'businessListLoading'>
  | Writes<typeof types.BUSINESS_LIST_START_LOAD, 'businessListLoading' | 'businessPage'>
  | Writes<typeof types.BUSINESS_LIST_GET_SUCCESS, 'businessListData' | 'businessListLoading'>
  | Writes<typeof types.BUSINESS_LIST_GET_FAIL, 'businessListLoading'>
  | Writes<typeof types.BUSINESS_UPDATE_CHECK_STATE, 'businessListData'>
  | Writes<typeof types.BUSINESS_CHANGE_SEARCH_TEXT, 'businessSearchText'>
  | { type: typeof types.CUSTOMER_LIST_RESET_PREOWNED_FILTER }
  | { type: typeof types.CUSTOMER_LIST_RESET_RENT_FILTER }
  | { type: typeof types.CUSTOMER_LIST_RESET__NEW_FILTER }
  | { type: typeof types.CUSTOMER_LIST_RESET_FILTER }
  | { type: typeof types.CUSTOMERPOOL_LIST_RESET_FILTER; tabString: PoolPara }
  | { type: typeof types.SOURCE_LIST_RESET_FILTER }
  | { type: typeof types.REQTYPE_SOURCE_LIST_RESET_FILTER }
  | { type: typeof types.CUSTOMER_CLEAR_SCREEN };

/**
 * The neutral filters for every prefix and for none. They serve both as start value and as the
 * answer to CUSTOMER_CLEAR_SCREEN, and hold no page numbers.
 */
const filters = {
  ...wishes,
  ...prefixed('preOwnedPara', wishes),
  ...prefixed('rentPara', rentWishes),
  ...prefixed('newPara', newHomeWishes),
};

/**
 * The four page keys are spelt out because no filter constant contains them; a further prefix
 * would need its own line here.
 */
const initial: CustomerListState = {
  ...panels,
  ...sourceFilter,
  ...shared,
  Page: 1,
  preOwnedParaPage: 1,
  rentParaPage: 1,
  newParaPage: 1,
  ...filters,
  ...prefixed('undistributedPara', pool),
  ...prefixed('allocatedPara', pool),
  ...prefixed('undistributedRes', poolResults),
  ...prefixed('allocatedRes', poolResults),
};

/**
 * Serves refresh and loading on, which differ only in the page the sender gives. With tabString
 * 'rentPara' and page 3 it writes rentParaPage = 3; with '' it writes Page. The rows stay in place
 * meanwhile.
 */
const startCustomers = (_: CustomerListState, { listLoading, tabString, page }: CustomerStart) => ({
  listLoading,
  [`${tabString}Page`]: page,
});

/**
 * For undistributedPara, undistributedRes and page 2 this writes undistributedResListLoading and
 * undistributedParaPageIndex = 2, and leaves rows and total untouched.
 */
const startPool = (_: CustomerListState, { paraString, resString, listLoading, pageIndex }: PoolStart) => ({
  [`${resString}ListLoading`]: listLoading,
  [`${paraString}PageIndex`]: pageIndex,
});

/** The customer tab: own customers, the customer pool, and the lists of the cooperation side. */
export const customerListReducer = sliceReducer<CustomerListState, CustomerListAction>(initial, {
  CUSTOMER_LIST_SWITCH_TAB: 'fields',
  // No prefix is added, so paraType must be the complete key, for example 'orderModalVisible' or
  // 'rentParaPriceStart'.
  CUSTOMER_LIST_CHANGE_PARA: (_, { paraType, paraValue }) => ({ [paraType]: paraValue }),
  // Plain joining with no separator: 'rentPara' and 'PriceStart' give rentParaPriceStart, while an
  // empty tabString reaches the filters without a prefix.
  CUSTOMER_LIST_CHANGE_FILTER: (_, { tabString, paraType, paraValue }) => ({ [tabString + paraType]: paraValue }),
  // Writes several filters of one prefix in a single change, so that no reader sees a new lower
  // bound beside an old upper one.
  CUSTOMER_LIST_CHANGE_FIELDS: (_, { tabString, fields }) => prefixed(tabString, fields),
  CUSTOMER_LIST_CHANGE_SEARCH_TEXT: 'fields',
  CUSTOMER_LIST_START_REFRESH: startCustomers,
  CUSTOMER_LIST_START_LOAD: startCustomers,
  CUSTOMER_LIST_GET_SUCCESS: 'fields',
  CUSTOMER_LIST_GET_FAIL: 'fields',
  // The flags come from the action, not from the constant, so a panel closes only if the sender
  // passes false for it.
  HIDE_CUSTOMER_MODAL: (_, { allModalVisible }) => allModalVisible,
  CUSTOMER_REGION_SAVE_CITY_AREA: 'fields',
  CUSTOMER_REGION_SAVE_CITY_AREA_TRADE: 'fields',
  CUSTOMER_REGION_SAVE_TRADE_AREA: 'fields',
  // The two permitted names are the stems of the state keys: 'metroLine' ends up in metroLineData,
  // 'metroSite' in metroSiteData.
  CUSTOMER_METRO_LINE_AND_SITE_DATA: (_, { paraType, lineOrSiteData }) => ({ [`${paraType}Data`]: lineOrSiteData }),
  REQTYPE_PROOF_FILTER_INDEX: 'fields',
  CUSTOMERPOOL_LIST_SWITCH_TAB: 'fields',
  // The page index is not turned back here; it changes only when a start action brings one.
  CUSTOMERPOOL_LIST_CHANGE_SEARCH_TEXT: (_, { paraType, paraValue }) => ({ [`${paraType}SearchText`]: paraValue }),
  CUSTOMERPOOL_LIST_START_REFRESH: startPool,
  CUSTOMERPOOL_LIST_START_LOAD: startPool,
  // The rows replace the former ones and are not appended. When a further page is loaded, the
  // action must carry the earlier rows too if they are to stay on screen.
  CUSTOMERPOOL_LIST_GET_SUCCESS: (_, { tabString, listData, totalRecords, listLoading }) => ({
    [`${tabString}ListData`]: listData,
    [`${tabString}TotalRecords`]: totalRecords,
    [`${tabString}ListLoading`]: listLoading,
  }),
  // Rows and total keep their last values, and the page index written at the start is not taken
  // back.
  CUSTOMERPOOL_LIST_GET_FAIL: (_, { tabString, listLoading }) => ({ [`${tabString}ListLoading`]: listLoading }),
  // The payload fields are named like the filter values but carry option positions:
  // RequirementType 2 for allocatedPara becomes allocatedParaRequirementTypeIndex = 2, and
  // allocatedParaRequirementType is not touched.
  CUSTOMERPOOL_LIST_PROOF_FILTER_INDEX: (_, { paraType, RequirementType, CustomerWishes, CustomerStatus }) => ({
    [`${paraType}RequirementTypeIndex`]: RequirementType,
    [`${paraType}CustomerWishesIndex`]: CustomerWishes,
    [`${paraType}CustomerStatusIndex`]: CustomerStatus,
  }),
  // The action brings no page, so page 1 is set here; with 'fields' the list would keep the page
  // that loading on had reached.
  SOURCE_LIST_START_REFRESH: (_, { sourceListLoading }) => ({ sourceListLoading, sourcePage: 1 }),
  SOURCE_LIST_START_LOAD: (_, { sourceListLoading, sourcePage }) => ({ sourceListLoading, sourcePage }),
  SOURCE_LIST_GET_SUCCESS: 'fields',
  SOURCE_LIST_GET_FAIL: (_, { sourceListLoading }) => ({ sourceListLoading }),
  SOURCE_LIST_PROOF_FILTER_INDEX: 'fields',
  SOURCE_CHANGE_SEARCH_TEXT: 'fields',
  // As with the source list, a refresh itself goes back to page 1. Status, period and search text
  // of the leads remain in force.
  BUSINESS_LIST_START_REFRESH: (_, { businessListLoading }) => ({ businessListLoading, businessPage: 1 }),
  BUSINESS_LIST_START_LOAD: (_, { businessListLoading, businessPage }) => ({ businessListLoading, businessPage }),
  BUSINESS_LIST_GET_SUCCESS: 'fields',
  BUSINESS_LIST_GET_FAIL: (_, { businessListLoading }) => ({ businessListLoading }),
  BUSINESS_UPDATE_CHECK_STATE: 'fields',
  BUSINESS_CHANGE_SEARCH_TEXT: 'fields',
  // Leaves preOwnedParaPage alone, so the start action that follows has to bring the page.
  CUSTOMER_LIST_RESET_PREOWNED_FILTER: () => prefixed('preOwnedPara', wishes),
  CUSTOMER_LIST_RESET_RENT_FILTER: () => prefixed('rentPara', rentWishes),
  CUSTOMER_LIST_RESET__NEW_FILTER: () => prefixed('newPara', newHomeWishes),
  // Returns the constant itself, so its empty arrays become arrays of the state. Whoever reads
  // them must not push into them, or the neutral value would change for later resets too.
  CUSTOMER_LIST_RESET_FILTER: () => wishes,
  // Uses poolFilter and not pool, because the latter would also wipe the search text and the page.
  CUSTOMERPOOL_LIST_RESET_FILTER: (_, { tabString }) => prefixed(tabString, poolFilter),
  SOURCE_LIST_RESET_FILTER: () => sourceFilter,
  // Despite its name it clears the requirementType pair, not sourceRequirementType. The values are
  // read from the shared constant, so the start value is defined in one place.
  REQTYPE_SOURCE_LIST_RESET_FILTER: () => ({
    requirementType: shared.requirementType,
    requirementTypeIndex: shared.requirementTypeIndex,
  }),
  // Goes further than CUSTOMER_LIST_RESET_FILTER, which clears only the filters without a prefix.
  // Pool filters, source filters and page numbers stay.
  CUSTOMER_CLEAR_SCREEN: () => filters,
});
