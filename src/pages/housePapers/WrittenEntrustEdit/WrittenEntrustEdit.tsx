/*
 * Lets the user choose how the owner's mandate is signed and shows the matching fields. The form
 * hook holds the house, the allowed modes and both agreements; this screen draws them and decides
 * what submitting does. A paper mandate is stored from here, while an online one is carried to the
 * signatory page. Both pass the same check first, and leaving goes through the hook's question.
 */
import Copy from 'lucide-react-native/icons/copy';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChoiceRow, InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { OnlineEntrustFields } from '@/component/shared/papers/OnlineEntrustFields';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { nameOf, SIGNED_ON_PAPER, SIGNED_ONLINE } from '@/core/entrustDictionaries';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { entrustApi } from '@/services/entrustService';
import { reportUpload } from '../parts/useDocument';
import { usePeriod } from '../parts/usePeriod';
import { faultOf } from './faultOf';
import { PaperFields } from './PaperFields';
import { useWrittenEntrust, type WrittenEntrustParams } from './useWrittenEntrust';

/** The owner's mandate: signed on paper and filed here, or entered here and signed on his phone. */
export default function WrittenEntrustEdit({ params }: ScreenProps<WrittenEntrustParams>) {
  const form = useWrittenEntrust(params);
  const { houseId, isSale, add, modes, mode, canChooseType, paper, online, photos, leaving } = form;
  // Empty until the house has loaded; the code then shows as "-" and can't be copied.
  const { houseCode, name, noChooseReson } = form.house.data ?? {};
  const [, send] = useSend();
  const { pick } = usePickers();
  const pickPeriod = usePeriod();

  // The picker shows modes, which the hook has already narrowed for this house, and the returned
  // index points into that same array.
  const chooseMode = async () => {
    const data = modes.map((one) => one.name);
    const choice = await pick({ title: '选择委托签署方式', data, selected: [nameOf(modes, mode)] });
    if (choice) form.setMode(modes[choice.indexes[0]].key);
  };

  const submit = () => {
    // Photos are held apart from the typed entries, so their ids are joined here, as in "a,b",
    // before the check; no photos give '', which counts as missing.
    const signed = { ...paper, uploadImageIds: photos.ids.join(',') };
    const isOnline = mode === SIGNED_ONLINE;
    // Just the agreement of the current mode is checked; entries left in the other one don't stand
    // in the way.
    const fault = faultOf({ mode, isSale, canChooseType, agreement: isOnline ? online : signed });
    // The first fault is shown and nothing is sent.
    if (fault) return Toast.show(fault);
    if (isOnline) {
      // Nothing is stored at this point: the whole agreement travels as a param to the next page.
      const sending = { onlineEntrustmentData: online, sourcePage: 'houseCertificate' } as const;
      return NavigationService.goPage(sending, 'WrittenEntrustSignatory');
    }
    // isSale goes beside the body and not in it.
    return send(() => entrustApi.addDelegate({ houseId, ...signed }, isSale), {
      doneText: '新增成功',
      // Reports the upload and lets listeners of the certificate detail refresh; both belong to
      // the paper way and don't run for the online one.
      tell() {
        reportUpload(isSale);
        events.emit('refreshCertificateDetail', {});
      },
    });
  };

  // Built once for both cases of the page below.
  const content = (
    <>
      {noChooseReson && <NoticeBar text={noChooseReson} />}
      <FormCard>
        <InputRow
          title="房源编号"
          editable={false}
          value={houseCode || '-'}
          icon={Copy}
          onIconPress={() => houseCode && copyText(houseCode)}
        />
        <InputRow title="房源名称" editable={false} value={name} />
        <ChoiceRow
          title="委托签署方式"
          required={add}
          value={nameOf(modes, mode)}
          onPress={add ? chooseMode : undefined}
        />
      </FormCard>
      {mode === SIGNED_ON_PAPER && <PaperFields form={form} pickPeriod={pickPeriod} />}
      {mode === SIGNED_ONLINE && (
        <OnlineEntrustFields value={online} onChange={form.changeOnline} pickPeriod={pickPeriod} isEditable={add} />
      )}
    </>
  );
  // A new mandate shows its fields at once, even before the house has loaded; a stored one waits
  // for its record, as there is nothing to show without it. Submitting stays disabled until a mode
  // is known.
  return (
    <Page
      title="书面委托协议"
      scroll
      backClick={leaving.leave}
      mainButton={add ? { text: '提交', disabled: !mode, onPress: submit } : undefined}
    >
      {add ? (
        content
      ) : (
        <LoadedRecord load={form.house} skeleton="certificateDetail">
          {() => content}
        </LoadedRecord>
      )}
      <ConfirmModal {...leaving.question} />
    </Page>
  );
}
