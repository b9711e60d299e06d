/*
 * Shows the take-look rows of the report tab as order cards. The rows come from the slice, while
 * StoredList filters and pages them under the name NewTake and hands each row back with its
 * finished lines. The card carries the take-look's own status and, beside it, a chip for the
 * subscription stage.
 */
import { OrderCard } from '@/component/shared/newHomes/OrderCard';
import { NavigationService } from '@/core/NavigationService';
import { showTakeLookStatus, takeLookStatusColor } from '@/core/utils/statusDictionaries';
import { useAppSelector } from '@/store/appStore';
import { StageChip } from '../parts/StageChip';
import { subscriptionStage } from '../parts/stage';
import { StoredList } from './StoredList';

export function NewTakeList() {
  // Must be the rows of the same list that the name below selects, because StoredList looks up the
  // filters and loading state by that name alone.
  const rows = useAppSelector(({ reportTab }) => reportTab.listDataNewTake);
  return (
    <StoredList
      name="NewTake"
      rows={rows}
      linesOf={(row) => [
        ['客源姓名', row.customName],
        ['楼盘名称', row.houseName],
        ['楼盘地址', row.houseAddress],
        ['带看时间', row.takeLookTime],
      ]}
      renderItem={(row, lines) => (
        <OrderCard
          reportNum={row.reportNum}
          status={showTakeLookStatus(row.status)}
          color={takeLookStatusColor(row.status)}
          beside={<StageChip stage={subscriptionStage(row)} />}
          lines={lines}
          onPress={() => NavigationService.goPage({ add: false, edit: false, data: row }, 'NewTakeEdit')}
        />
      )}
    />
  );
}
