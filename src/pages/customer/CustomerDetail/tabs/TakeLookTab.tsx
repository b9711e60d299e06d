/*
 * Shows the customer's last take-look and lets those who may record add one or invalidate it.
 * mayRecord settles that right from the customer's main data; it governs the add link, the button
 * on the card and the empty state, and its outcome is passed on to the page with the whole list.
 * Invalidating asks first, then sends, then emits refreshCustomerDetail, on which useCustomer
 * reloads the data this tab draws.
 */
import { Dialog } from '@/component/PQComponent/Dialog';
import { Toast } from '@/component/PQComponent/Toast';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { AppStorage } from '@/core/AppStorage';
import { isByLinkage, ORIGIN } from '@/core/customerOrigins';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { codesOf } from '@/core/utils/labels';
import type { CustomerDetailRecord } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import type { CustomerLoads } from '../useCustomer';
import { AddRecord } from './AddRecord';
import { RecordLinks } from './RecordLinks';
import { TakeLookCard } from './TakeLookCard';

interface Props {
  id: string;
  mainData: CustomerDetailRecord;
  load: CustomerLoads['takeLooks'];
}

const EMPTY = scaleSize(500);

/** His agent and the partner record what he was shown; their colleagues only read it. */
const mayRecord = ({ maintainId, customPartner = [] }: CustomerDetailRecord) =>
  [maintainId, ...customPartner.map(({ id }) => id)].some((id) => isSameId(id, AppStorage.get('Id')));

function askToInvalidate(lookId: string, refId: number) {
  // Customers of one's own go to one endpoint and those of every other origin to the second. The
  // comparison is strict, so refId has to be a number, which is why the caller converts it.
  const send = refId === ORIGIN.own ? customerApi.deleteLookFollowUp : customerApi.deleteLookFollowUpQYLD;
  const invalidate = async () => {
    // Only the request sits inside the try. When it fails, the early return skips both the success
    // message and the event, so the card stays as it was.
    try {
      await send(lookId, true);
    } catch {
      return Toast.show('获取基本信息失败,请稍后重试');
    }
    Toast.show('删除成功');
    // Reloads the customer and his follow-up notes too, not just the take-looks.
    events.emit('refreshCustomerDetail');
  };
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: '无效后，带看数据将被清空，确认无效吗？',
    confirmAfterClose: true,
    onConfirm: invalidate,
  });
}

/** What the customer was shown last. */
export function TakeLookTab({ id, mainData, load }: Props) {
  const { custom, refId } = mainData;
  // Codes are compared as strings, and one customer can have both, so the two flags below do not
  // exclude each other.
  const kinds = codesOf(custom.requirementType);
  const customer = {
    id,
    isTradeDetail: kinds.includes('1'),
    isRentDetail: kinds.includes('2'),
    ifQYLD: isByLinkage(refId),
  };
  const isReadOnly = !mayRecord(mainData);
  // Adding needs the right to record and a demand of code 1 or 2. With neither code, even his own
  // agent gets no way to add here.
  const isShown = !isReadOnly && (customer.isTradeDetail || customer.isRentDetail);
  // The customer's kinds and origin travel with the id, so the page that opens gets them as
  // parameters.
  const add = () => NavigationService.goPage({ ...customer, edit: true }, 'CustomerLook');
  const openAll = () =>
    NavigationService.goPage({ ...customer, requirementType: custom.requirementType, isReadOnly }, 'CustomerTakeList');

  return (
    <LoadedCard
      title="带看详情"
      load={load}
      beside={
        <RecordLinks
          addText="录带看"
          onAdd={isShown ? add : undefined}
          onMore={load.data?.data?.length ? openAll : undefined}
        />
      }
    >
      {({ data }) => {
        // Without a handler the card draws no button, which is how read-only users are kept from
        // invalidating.
        if (data?.length)
          return data.map((look) => (
            <TakeLookCard
              key={look.id}
              look={look}
              onInvalidate={isReadOnly ? undefined : () => askToInvalidate(look.id, Number(refId))}
            />
          ));
        // Those who may add see a button in place of the empty picture, the same action as the
        // link in the heading.
        return isShown ? (
          <AddRecord text="添加带看信息" onPress={add} />
        ) : (
          <EmptyStates Type="emptyData" _Height={EMPTY} reduceHeight={0} />
        );
      }}
    </LoadedCard>
  );
}
