/*
 * Shows the subscriptions of the report tab as order cards, with commission and deal prize
 * formatted by yuan. StoredList does the loading, filtering and paging under the name Subscribe.
 * Unlike the other two lists, its cards carry no chip beside the status. A press opens
 * DeclarationEdit with the whole row.
 */
import { OrderCard, yuan } from '@/component/shared/newHomes/OrderCard';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { reportDeclarationColor, showDeclarationStatus } from '@/core/utils/statusDictionaries';
import type { SubscriptionRow } from '@/services/newHomeReportRecords';
import { useAppSelector } from '@/store/appStore';
import { StoredList } from './StoredList';

/** The amounts of what has passed are corrected by those who deal with the developer. */
const mayCorrect = ({ status }: SubscriptionRow) => Number(status) === 2 && AppStorage.get('Role') === 'BD';

/**
 * The right to correct is checked at the press, with the role stored at that moment: status 2, as
 * a number or as text, gives true for role BD, while status 1 or another role gives false.
 */
export function SubscribeList() {
  const rows = useAppSelector(({ reportTab }) => reportTab.listDataSubscribe);
  return (
    <StoredList
      name="Subscribe"
      rows={rows}
      linesOf={(row) => [
        ['客源姓名', row.customName],
        ['楼盘名称', row.houseName],
        ['楼盘地址', row.houseAddress],
        ['认购时间', row.subscribeTime],
        ['成交佣金', yuan(row.commission)],
        ['成交奖', yuan(row.dealPrize)],
      ]}
      renderItem={(row, lines) => (
        <OrderCard
          reportNum={row.reportNum}
          status={showDeclarationStatus(row.status)}
          color={reportDeclarationColor(row.status)}
          lines={lines}
          onPress={() =>
            NavigationService.goPage({ add: false, edit: false, rEdit: mayCorrect(row), data: row }, 'DeclarationEdit')
          }
        />
      )}
    />
  );
}
