/*
 * Lists the unsigned rental contracts of a house, to go on with one or begin another. The rows
 * handed over by the route stand in until a load has brought newer ones, and an event from
 * elsewhere can ask for such a load. A tapped row is looked up afresh before it opens, because the
 * list on screen may be out of date.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { RefreshState } from '@/core/paging/RefreshState';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import { whileLoading } from '@/core/whileLoading';
import type { NotSignedContract } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { CARD_HEIGHT, DraftCard } from './DraftCard';

interface Params {
  houseId: string;
  houseCode?: string;
  /** What the house has of them already. */
  listData?: NotSignedContract[];
  /** Why the user can begin no other one at present. */
  refusal?: string;
}

/** Goes on with a rental contract of a house that nobody has signed, or begins a new one. */
export default function RentNotSignedContractList({ params }: ScreenProps<Params>) {
  const { houseId, houseCode, listData = [], refusal } = params;
  const { isOnTop } = useScreen();
  // The second argument tells the request whether this screen is covered at that moment, as it can
  // be when the refresh event arrives.
  const { data, status, reload } = useLoad(
    async () => (await rentOnlineSignApi.getNotSignedContractList(houseId, !isOnTop())) ?? [],
    [houseId],
    { isWaiting: true },
  );
  useEvent('refreshRentNotSignedContractList', () => void reload());

  /** It may have been sent since, from another phone or by a colleague. */
  const open = async ({ contractNo }: NotSignedContract) => {
    const answer = whileLoading(rentOnlineSignApi.getNotSignedContractList(houseId));
    // Keeps two outcomes apart: an empty answer becomes an empty list and means the contract is
    // gone, while a failure becomes undefined and says nothing about it.
    const drafts = await answer.then(
      (rows) => rows ?? [],
      () => undefined,
    );
    // After a failure, or when the user has moved on meanwhile, nothing opens and no message
    // appears.
    if (!drafts || !isOnTop()) return;
    const contract = drafts.find((each) => isSameId(each.contractNo, contractNo));
    if (contract) {
      // The fresh record is spread last, so its own fields win over the ids from the route.
      return NavigationService.goPage({ houseId, houseCode, ...contract }, 'EditRentOnlineSignContractCustomerInfo');
    }
    Toast.show('该合同已发送签署或已失效');
    reload();
  };

  return (
    <Page
      title="选择合同"
      mainButton={{
        text: '创建新的合同',
        // The button stays enabled with a refusal, so that a tap can tell the user the reason.
        onPress: () =>
          refusal
            ? Toast.show(refusal)
            : NavigationService.goPage({ houseId, houseCode }, 'RentOnlineSignContractVerify'),
      }}
    >
      <PagedList
        list={{
          rows: data ?? listData,
          refreshState: status === 'failed' ? RefreshState.Failure : RefreshState.NoMoreData,
          refresh: reload,
          loadNext: reload,
        }}
        keyExtractor={({ contractNo }, index) => contractNo || `${index}`}
        rowHeight={() => CARD_HEIGHT}
        contentStyle={{ paddingTop: scaleSize(16) }}
        failureText="加载失败, 点击重新加载"
        empty={<EmptyStates Type="emptyData" StatesText="暂无待签署的合同" _Flex />}
        renderItem={(contract) => <DraftCard contract={contract} onPress={() => open(contract)} />}
      />
    </Page>
  );
}
