/*
 * Shows the customer reports of the report tab as order cards, with the report's own status and a
 * chip for its take-look. StoredList does the loading, filtering and paging under the name Report.
 * A press opens ReportDetail by id, with the row's right to edit and a flag that says whether
 * another take-look may be entered.
 */
import { OrderCard } from '@/component/shared/newHomes/OrderCard';
import { NavigationService } from '@/core/NavigationService';
import { codeOf } from '@/core/utils/labels';
import { reportStatusColor, showReportStatus } from '@/core/utils/statusDictionaries';
import type { ReportRow } from '@/services/newHomeReportRecords';
import { useAppSelector } from '@/store/appStore';
import { StageChip } from '../parts/StageChip';
import { takeLookStage } from '../parts/stage';
import { StoredList } from './StoredList';

/** While a take-look waits or has passed, that one is opened; another is entered as long as the customer is protected. */
const isTakeLook = ({ takeLookStatus, isOverTime }: ReportRow) =>
  !isOverTime && ![0, 1].includes(codeOf(takeLookStatus) ?? -1);

/**
 * The flag is worked out at the press: take-look status 2 within the protection gives true, status
 * 0 or 1 gives false, and an expired report gives false whatever its status. A row without a
 * status code counts as -1 and so gives true while it is protected.
 */
export function ReportList() {
  const rows = useAppSelector(({ reportTab }) => reportTab.listDataReport);
  return (
    <StoredList
      name="Report"
      rows={rows}
      linesOf={(row) => [
        ['客源姓名', row.customName],
        ['楼盘名称', row.houseName],
        ['楼盘地址', row.houseAddress],
        ['报备单创建时间', row.createTime],
        ['预计到访时间', row.expectArriveTime],
        ['报备保护期', row.protectEndTime],
      ]}
      renderItem={(row, lines) => (
        <OrderCard
          reportNum={row.reportNum}
          status={showReportStatus(row.status)}
          color={reportStatusColor(row.status)}
          beside={<StageChip stage={takeLookStage(row)} />}
          lines={lines}
          onPress={() =>
            NavigationService.goPage({ id: row.id, edit: row.ableEditor, isTakeLook: isTakeLook(row) }, 'ReportDetail')
          }
        />
      )}
    />
  );
}
