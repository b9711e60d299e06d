/*
 * Loads one subscription by id and shows it in three tabs: its information, the progress of the
 * project and its follow-ups. The stored role, the record's status and `rEdit` together settle
 * which buttons appear and whether the two amounts can be typed. Typed amounts are kept apart from
 * the loaded record and laid over it whenever they are shown or sent. Passing and invalidating
 * first go through one shared confirm modal, while saving corrected amounts and sending back do
 * not. The writes go through `writeRecord`, which is given the request, the text, the lists and
 * the way out.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { ReportProgressTimeline } from '@/component/shared/newHomes/ReportProgressTimeline';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { SubscriptionDetail } from '@/services/newHomeTakeLookRecords';
import { openReportTab } from '../parts/openReportTab';
import { RecordPages } from '../parts/RecordPages';
import { InvalidateButton, SideButton } from '../parts/recordButtons';
import { allLists, writeRecord } from '../parts/writeRecord';
import { SubscriptionFollowUps } from './SubscriptionFollowUps';
import { type Amounts, SubscriptionInformation } from './SubscriptionInformation';
import { amountText, formOf, missingToPass } from './subscriptionForm';

interface Props {
  id: string;
  rEdit: boolean;
}

const WAITING = 0;

/** A subscription as it stands; the staff decides it and sets what is earned. */
export function Subscription({ id, rEdit }: Props) {
  const [role] = useState(() => AppStorage.get('Role') ?? '');
  const [asked, setAsked] = useState<'invalidate' | 'pass'>();
  // Holds just the amounts that were touched, so a reload still brings new values for the
  // untouched ones.
  const [typed, setTyped] = useState<Partial<Amounts>>({});
  const { closeScreen } = useScreen();
  const load = useLoad(() => newHomeReportApi.getSubscriptionDetail(id), [id]);
  useEvent('refreshSubscribeList', load.reload);
  const record = load.data;
  // With status 0 and role BD both this and `corrects` can hold; the main button then offers
  // passing, as `decides` is tested first.
  const decides = record?.status === WAITING && ['BD', 'XF'].includes(role);
  const corrects = record !== undefined && role === 'BD' && rEdit;

  // `typed` is spread last and wins over the record: stored 60000 and 18000 with a typed
  // commission of '65000' give '65000' and '18000'. A field that was emptied stays '' and does not
  // fall back to the stored amount, because its key is present.
  const amountsOf = ({ commission, companyIncome }: SubscriptionDetail): Amounts => ({
    commission: amountText(commission),
    companyIncome: amountText(companyIncome),
    ...typed,
  });
  const change = (changed: Partial<Amounts>) => setTyped((held) => ({ ...held, ...changed }));

  // Sends the whole stored subscription again with `isValid` false; amounts typed on this page are
  // not part of it, since `formOf` reads the record.
  const invalidate = (subscription: SubscriptionDetail) => {
    const { reportId, takeLookId } = subscription;
    return writeRecord({
      request: newHomeReportApi.addSubscription({
        id,
        isValid: false,
        reportId,
        takeLookId,
        ...formOf(subscription),
      }),
      doneText: '修改成功',
      lists: allLists,
      leave: openReportTab,
    });
  };
  const passDeclaration = async (subscription: SubscriptionDetail) => {
    const { commission, companyIncome } = amountsOf(subscription);
    const form = { ...formOf(subscription), commission };
    const missing = missingToPass(form, companyIncome, role);
    // The check has to come before `writeRecord`, because the request already starts while its
    // argument is built.
    if (missing) return Toast.show(missing);
    // The time is demanded by `missingToPass` but taken out of what is sent.
    const { subscribeTime: _, ...passed } = form;
    await writeRecord({
      request: newHomeReportApi.passSubscription({ id, ...passed, companyIncome }),
      doneText: '审核完成',
      lists: allLists,
      leave: closeScreen,
    });
  };
  const saveDeclarationByR = (subscription: SubscriptionDetail) => {
    const { commission, companyIncome } = amountsOf(subscription);
    // A stored amount of 0 counts as missing too, as `amountText` turns it into ''.
    if (!commission) return Toast.show('请选择佣金');
    if (!companyIncome) return Toast.show('请填写公司收入');
    return writeRecord({
      request: newHomeReportApi.editSubscription({ subscribeId: id, commission, companyIncome }),
      doneText: '修改成功',
      lists: allLists,
      leave: () => NavigationService.goPage({}, 'RootPage'),
    });
  };

  // `asked` both opens the modal and tells which action its right button runs. `amounts` is handed
  // down just for those who may type; without it the amounts are plain rows.
  return (
    <Page
      title="认购单"
      rightView={
        role === 'A' &&
        record?.ableEditor && <InvalidateButton text="无效认购单" onPress={() => setAsked('invalidate')} />
      }
      footer={
        decides && <SideButton text="驳回" onPress={() => NavigationService.goPage({ id }, 'SubscribeInvalid')} />
      }
      mainButton={
        decides
          ? { text: '通过', onPress: () => setAsked('pass') }
          : corrects
            ? { text: '保存', onPress: () => saveDeclarationByR(record) }
            : undefined
      }
    >
      <RecordPages
        reportId={record?.reportId}
        pages={{
          认购信息: (
            <LoadedRecord load={load} skeleton="renderDeclarationDetail">
              {(loaded) => (
                <SubscriptionInformation
                  record={loaded}
                  role={role}
                  showsNumber={!loaded.ableEditor && !rEdit}
                  amounts={decides || corrects ? amountsOf(loaded) : undefined}
                  onChange={change}
                />
              )}
            </LoadedRecord>
          ),
          项目进度: (
            <LoadedRecord load={load} skeleton="estateProgressInfo">
              {({ reportId }) => <ReportProgressTimeline reportId={reportId} subscribeId={id} />}
            </LoadedRecord>
          ),
          跟进信息: <SubscriptionFollowUps sourceId={id} />,
        }}
      />
      <ConfirmModal
        modalVisible={asked !== undefined}
        type="confirm"
        content={asked === 'pass' ? '确认审核通过该认购单信息吗？' : '确认无效该条认购单？'}
        onClose={() => setAsked(undefined)}
        rightBtnClick={() => record && (asked === 'pass' ? passDeclaration(record) : invalidate(record))}
      />
    </Page>
  );
}
