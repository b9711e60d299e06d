/*
 * Shows an existing take-look in two tabs, its information and the progress of the project, both
 * fed by the one load of `useTakeLook`. The page's foot comes from `footOf`, which weighs the
 * status against the role and the flags of the record. Passing and invalidating share a confirm
 * modal and are sent from here. Sending back, recording another visit and opening a subscription
 * lead to other screens.
 */
import { useState } from 'react';
import { ReportProgressTimeline } from '@/component/shared/newHomes/ReportProgressTimeline';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { TakeLookDetail } from '@/services/newHomeTakeLookRecords';
import { openReportTab } from '../parts/openReportTab';
import { RecordPages } from '../parts/RecordPages';
import { InvalidateButton, SideButton } from '../parts/recordButtons';
import { writeRecord } from '../parts/writeRecord';
import { TakeLookInformation } from './TakeLookInformation';
import { useTakeLook } from './useTakeLook';

/** A take-look as it stands, with what its agent or the staff of the project can do about it. */
export function TakeLook({ id }: { id: string }) {
  const [role] = useState(() => AppStorage.get('Role') ?? '');
  const [asked, setAsked] = useState<'invalidate' | 'pass'>();
  const { closeScreen } = useScreen();
  const load = useTakeLook(id);
  // Undefined until the load is done and also when no take-look was found; header button, foot and
  // invalidating all wait for it.
  const takeLook = load.data?.takeLook;
  const reportId = takeLook?.reportId;

  // Invalidating sends the visit's own data again with `isValid` false. The photos go along
  // unchanged, as an empty list if there are none.
  const postNewTake = ({ newHouseId, customId, takeLookTime, urlList = [], ...record }: TakeLookDetail) =>
    writeRecord({
      request: newHomeReportApi.editNewTake({
        takeLookId: id,
        reportId: record.reportId,
        isValid: false,
        newHouseId,
        customId,
        takeLookTime,
        fileList: urlList,
      }),
      doneText: '修改成功',
      lists: ['refreshReportList', 'refreshNewTakeList'],
      leave: openReportTab,
    });
  // Status 1 passes the take-look; `NewTakeInvalid` uses the same request with status 2 to send it
  // back.
  const pass = () =>
    writeRecord({
      request: newHomeReportApi.reviewNewTake({ id, status: 1 }),
      doneText: '审核完成',
      lists: ['refreshNewTakeList', 'refreshReportList'],
      leave: closeScreen,
    });

  return (
    <Page
      title="带看单"
      rightView={takeLook?.ableEditor && <InvalidateButton text="无效带看单" onPress={() => setAsked('invalidate')} />}
      {...(takeLook && footOf(takeLook, role, () => setAsked('pass')))}
    >
      <RecordPages
        reportId={reportId}
        pages={{
          带看信息: (
            <LoadedRecord load={load} skeleton="estateOperationDetail">
              {(loaded) => <TakeLookInformation {...loaded} role={role} />}
            </LoadedRecord>
          ),
          项目进度: (
            <LoadedRecord load={load} skeleton="estateProgressInfo">
              {(loaded) => <ReportProgressTimeline reportId={loaded.takeLook.reportId} />}
            </LoadedRecord>
          ),
        }}
      />
      <ConfirmModal
        modalVisible={asked !== undefined}
        type="confirm"
        content={asked === 'pass' ? '确认审核通过该带看单信息吗？' : '确认无效该条带看单？'}
        onClose={() => setAsked(undefined)}
        rightBtnClick={() => (asked === 'pass' ? pass() : takeLook && postNewTake(takeLook))}
      />
    </Page>
  );
}

/** The staff decides what waits; once it has passed, the customer may come again or buy, until the report has ended. */
function footOf(takeLook: TakeLookDetail, role: string, onPass: () => void) {
  // The flags `isSubscribe` and `ableSubscribe` matter only once the status is 1.
  const { takeLookId: id, reportId, subscribeId, status, isSubscribe, ableSubscribe } = takeLook;
  if (status === 0 && ['R', 'BD'].includes(role)) {
    const sendBack = () => NavigationService.goPage({ id }, 'NewTakeInvalid');
    return { footer: <SideButton text="驳回" onPress={sendBack} />, mainButton: { text: '通过', onPress: onPass } };
  }
  // Also reached by a waiting take-look whose viewer is neither R nor BD; such a viewer gets no
  // buttons.
  if (status !== 1) return undefined;
  const isAgent = role === 'A';
  const comeAgain = () => NavigationService.goPage({ id, reportData: takeLook }, 'NewTakeLookAgainAdd');
  // Takes the mode first and returns the press handler, so `subscribe(true)` in the markup does
  // not navigate while drawing. `add` and `edit` go together: both true for a new subscription,
  // both false for looking at one.
  const subscribe = (add: boolean) => () =>
    NavigationService.goPage({ add, edit: add, data: { reportId, takeLookId: id, subscribeId } }, 'DeclarationEdit');
  // For role A `isSubscribe` wins: with both flags set the main button records a subscription,
  // with `ableSubscribe` alone it opens the existing one. Another role with `ableSubscribe` may
  // open it too, but gets no button for a further visit.
  return {
    footer: isAgent && (isSubscribe || ableSubscribe) && <SideButton text="录复访" onPress={comeAgain} />,
    mainButton:
      isAgent && isSubscribe
        ? { text: '录认购', onPress: subscribe(true) }
        : ableSubscribe
          ? { text: '查看认购单', onPress: subscribe(false) }
          : undefined,
  };
}
