/*
 * Lists a customer's take-looks page by page and, unless the user may only read, lets him add,
 * change or invalidate them. Adding and changing both open CustomerLook with the same customer
 * data and a callback that brings this list up to date after saving. Invalidating goes through a
 * confirmation first, and then tells the rest of the app that the customer has changed.
 */
import { useState } from 'react';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { TakeLookRecord } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { TakeLookRow } from './TakeLookRow';

interface Params {
  /** The customer. */
  id: string;
  /** Whether he looks for a home to buy, to rent. */
  isTradeDetail: boolean;
  isRentDetail: boolean;
  /** All his demand types joined by ",". */
  requirementType: string;
  /** A linkage partner has brought him. */
  ifQYLD: boolean;
  /** The user reads what colleagues have recorded. */
  isReadOnly?: boolean;
}

/**
 * Compared with the whole joined text: "3" alone hides the button for adding, while "1,3" leaves
 * it.
 */
const ONLY_NEW_HOMES = '3';
const SIZE = 10;

/** What was shown to a customer. */
export default function CustomerTakeList({ params }: ScreenProps<Params>) {
  const { id, isTradeDetail, isRentDetail, requirementType, ifQYLD, isReadOnly = false } = params;
  // The customer's id is the list's dependency, and each page asks for ten take-looks.
  const list = usePagedList((page) => customerApi.getLookFollowUp({ cid: id, page, size: SIZE }), [id]);
  // Doubles as the switch of the confirmation, which is visible while an id is held.
  const [invalidId, setInvalidId] = useState<string>();

  // What both ways into CustomerLook share; `refresh` is the callback for adding.
  const customer = { id, isTradeDetail, isRentDetail, ifQYLD, callBack: list.refresh };
  const add = () => NavigationService.goPage({ ...customer, edit: true }, 'CustomerLook');
  // `callBack` has to come after the spread, so that `renew` replaces the `refresh` held in
  // `customer`. `lookId` names the record that saving will update.
  const modify = (lookData: TakeLookRecord) =>
    NavigationService.goPage(
      { ...customer, callBack: list.renew, edit: false, lookData, lookId: lookData.id },
      'CustomerLook',
    );

  const invalidate = async (lookId: string) => {
    // Linkage customers have their own service for this, as they have for adding and changing.
    const send = ifQYLD ? customerApi.deleteLookFollowUpQYLD : customerApi.deleteLookFollowUp;
    try {
      // The list is renewed and the event sent only after the service has succeeded; a failure
      // skips both and leaves the rows as they were.
      await send(lookId, true);
      Toast.show('删除成功');
      list.renew();
      events.emit('refreshCustomerDetail');
    } catch {
      Toast.show('获取基本信息失败,请稍后重试');
    }
  };

  return (
    <Page
      title="带看详情"
      {...(!isReadOnly && String(requirementType) !== ONLY_NEW_HOMES && { rightTitle: '录带看', rightClick: add })}
    >
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        onEndReachedThreshold={0.2}
        failureText={list.rows.length ? undefined : '没有带看信息'}
        renderItem={(look) => (
          <TakeLookRow look={look}>
            {!isReadOnly && !look.ledBy && (
              <>
                <Button size="small" line text="无效" onPress={() => setInvalidId(look.id)} />
                <Button size="small" type="primary" line text="修改" onPress={() => modify(look)} />
              </>
            )}
          </TakeLookRow>
        )}
      />
      <ConfirmModal
        modalVisible={invalidId !== undefined}
        type="confirm"
        content="无效后，带看数据将被清空，确认无效吗？"
        onClose={() => setInvalidId(undefined)}
        rightBtnClick={() => invalidId && invalidate(invalidId)}
      />
    </Page>
  );
}
