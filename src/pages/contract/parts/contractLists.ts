/*
 * Describes three variants of a contract list as plain data: what to load, which rights apply,
 * which filters exist and which buttons the rows get. A screen that is given a ContractLists
 * object loads rows through its two loaders and hands a waiting row to `review.open`, which
 * navigates to the place of decision. The variant for reviewers is spread from `sales`, so a
 * change there reaches it too unless the field is overridden.
 */
import type { Permission } from '@/core/api/Authenticate';
import { CONTRACT_STATUS, contractStatusNames } from '@/core/contractStatus';
import { NavigationService } from '@/core/NavigationService';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { isCode } from '@/core/utils/isCode';
import type {
  ContractListRequest,
  ContractListRow,
  ContractReviewRequest,
  ContractReviewRow,
} from '@/services/contractRecords';
import { contractListApi, rentContractApi } from '@/services/contractService';

export interface Option {
  label: string;
  value: number;
}

/**
 * The caller cannot pass `queryType`, because each variant sets it in its own loader.
 */
type ContractQuery = Omit<ContractListRequest, 'queryType'>;

/** What the screens with contracts differ in. */
export interface ContractLists {
  title: string;
  isRental: boolean;
  loadReviews: (request: ContractReviewRequest) => Promise<PagedListReply<ContractReviewRow>>;
  loadContracts: (request: ContractQuery) => Promise<PagedListReply<ContractListRow>>;
  /** Shows the review. */
  reviewRight: Permission;
  /** Shows the contracts; without one everybody sees them. */
  contractsRight?: Permission;
  /** What the contracts can be filtered by; without them they have no filters at all. */
  statuses?: Option[];
  /** The button of a contract that waits. */
  review: { text: string; right: Permission; open: (row: ContractReviewRow) => void };
  /** The button of any other contract. */
  contractButton: 'fee' | 'preview';
}

const { drafted, inReview, approved, sealed, signed, papersPassed, transferred } = CONTRACT_STATUS;
const { invalid, completed, terminated, closed } = CONTRACT_STATUS;
/**
 * Both filters close with these four statuses, in this order.
 */
const ended = [invalid, completed, terminated, closed];

/**
 * The options keep the order of the argument, and a status without a name gets an empty label
 * instead of undefined.
 */
const optionsOf = (statuses: (keyof typeof contractStatusNames)[]): Option[] =>
  statuses.map((value) => ({ value, label: contractStatusNames[value] ?? '' }));

export const sales: ContractLists = {
  title: '二手合同',
  isRental: false,
  loadReviews: contractListApi.loadExamineContractList,
  // `queryType` stands after the spread, so it wins over a value that the request might carry at
  // run time.
  loadContracts: (request) => contractListApi.loadContractList({ ...request, queryType: 1 }),
  reviewRight: 'contractModulescontractAuditPreowned',
  statuses: optionsOf([drafted, inReview, approved, sealed, signed, transferred, ...ended]),
  review: {
    text: '审核',
    right: 'contractModulescontractAuditPreowned',
    // Only the id and the contract's URL travel to the preview, unlike in `rentals`, where the
    // whole row is handed over.
    open: ({ contractId, contractUrl }) =>
      NavigationService.goPage(
        { id: contractId, ContractUrl: contractUrl, fwStatus: 'Pending', Business: '二手买卖' },
        'PreviewContract',
      ),
  },
  contractButton: 'fee',
};

export const rentals: ContractLists = {
  title: '租赁合同',
  isRental: true,
  loadReviews: rentContractApi.contractReviewList,
  loadContracts: (request) => rentContractApi.contractRentList({ ...request, queryType: 2 }),
  reviewRight: 'contractModulescontractAudit',
  statuses: optionsOf([drafted, sealed, signed, papersPassed, ...ended]).map((option) =>
    option.value === papersPassed ? { ...option, label: '备件审核\n    通过' } : option,
  ),
  review: {
    text: '备件信息审核',
    right: 'contractModulescontractAudit',
    // The attachment screen receives the complete row. Its `contractType` is the result of a
    // comparison with code 1, while openContract sends a text under the same key.
    open: (row) =>
      NavigationService.goPage(
        {
          itemDataList: row,
          fwStatus: 'Pending',
          contractType: isCode(row.businessType, 1),
        },
        'AttachmentInfo',
      ),
  },
  contractButton: 'fee',
};

/** The reviewer's tab: sales that wait, and those that are sealed or signed. */
export const reviewedSales: ContractLists = {
  ...sales,
  // Going through `sales.loadContracts` keeps its `queryType`. The status string comes after the
  // spread and so replaces one from the request. With the choice of statuses fixed here,
  // `statuses` is set to undefined explicitly, since the spread would otherwise bring in the
  // filter of `sales`.
  loadContracts: (request) => sales.loadContracts({ ...request, contractStatusStr: `${sealed},${signed}` }),
  reviewRight: 'contractModulesauditContract',
  contractsRight: 'contractModulesauditContractpreownedContract',
  statuses: undefined,
  contractButton: 'preview',
};
