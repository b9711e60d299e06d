/*
 * Lists contracts page by page for a search text, a day and a filter. A change of one of these
 * starts the list anew, and loading waits while the screen is not shown. The kind of list decides
 * which button a row can have, collecting the fee or reviewing; the row's data and the user's
 * rights decide whether it appears.
 */
import { useContractRowHeight } from '@/component/shared/contracts/ContractRowCard';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { useIsShown } from '@/core/hooks/useIsShown';
import { NavigationService } from '@/core/NavigationService';
import type { ContractListRow } from '@/services/contractRecords';
import { CONTRACT_ROW, ContractRow } from './ContractRow';
import type { ContractLists } from './contractLists';
import { isContractAgencyFee } from './isContractAgencyFee';
import { openAgencyFee, openContract } from './openContract';

export interface ContractFilter {
  /** A code of the states offered. */
  status?: number;
  /** 1 all, 2 those that were changed. */
  type?: number;
}

interface Props {
  lists: ContractLists;
  rights: Authenticate;
  searchText: string;
  /** Empty for every day. */
  day: string;
  filter: ContractFilter;
}

/**
 * Sent when no day is chosen, so that the request always carries a full time and never an empty
 * one.
 */
const NO_DAY = '1900-01-01';

/** The contracts that the user may see. */
export function ContractList({ lists, rights, searchText, day, filter }: Props) {
  // Start and end get the same text: for 2026-03-05 both are "2026-03-05 00:00:00", so the day is
  // named by its midnight and not by a span.
  const time = `${day || NO_DAY} 00:00:00`;
  // State and type are sent only by lists that offer states; there an open choice goes out as
  // null. The filter is compared as an object, so each confirmed filter must be a new one to be
  // noticed.
  const list = usePagedList(
    (page) =>
      lists.loadContracts({
        page,
        size: 10,
        anyWhere: searchText,
        startTime: time,
        endTime: time,
        ...(lists.statuses && { contractStatus: filter.status ?? null, appContractType: filter.type ?? null }),
      }),
    [searchText, day, filter],
    { isWaiting: !useIsShown() },
  );
  useRenewal(list.renew, 'RefreshContractList');

  // Worked out once for the list, as its rows share one height.
  const rowHeight = useContractRowHeight(CONTRACT_ROW);
  return (
    <PagedList
      list={list}
      skeleton="contractList"
      keyExtractor={({ contractId }) => contractId}
      rowHeight={() => rowHeight}
      renderItem={(row) => (
        <ContractRow
          row={row}
          onPress={() => openContract(row, lists.isRental)}
          button={lists.contractButton === 'fee' ? feeButton(row, rights) : previewButton(row, rights)}
        />
      )}
    />
  );
}

/**
 * The charging right and the role are read for each row as it is drawn; without a stored role an
 * empty text is passed on.
 */
function feeButton(row: ContractListRow, { contractModulescontractCharge }: Authenticate) {
  const collector = {
    mayCharge: Boolean(contractModulescontractCharge),
    roleNum: AppStorage.get('RoleNum') ?? '',
  };
  return isContractAgencyFee(row, collector) ? { text: '收代理费', onPress: () => openAgencyFee(row) } : undefined;
}

function previewButton({ contractId, contractUrl, isAllPay }: ContractListRow, rights: Authenticate) {
  // A row whose isAllPay is set gets no button even for a user with the right.
  if (!rights.contractModulescontractAuditPreowned || isAllPay) return undefined;
  const onPress = () => NavigationService.goPage({ id: contractId, ContractUrl: contractUrl }, 'PreviewContract');
  return { text: '审核', onPress };
}
