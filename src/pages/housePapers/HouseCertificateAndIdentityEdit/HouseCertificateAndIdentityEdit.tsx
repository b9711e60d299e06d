/*
 * Loads the stored certificate and identity of a house into a form and, where the reply permits
 * it, lets the user submit changes. The load fills the form through form.hold and yields just the
 * right to edit, while the values live in useCertificateAndIdentity. Leaving and submitting both
 * work on form.records.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CertificateAndIdentityFields } from '@/component/shared/papers/CertificateAndIdentityFields';
import { missingEntry } from '@/component/shared/papers/missingEntry';
import { useCertificateAndIdentity } from '@/component/shared/papers/useCertificateAndIdentity';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { reportUpload } from '../parts/useDocument';

interface Params {
  /** The house. */
  id: string;
  /**
   * 'preOwned' means for sale; anything else, a missing type included, counts as not for sale.
   */
  type?: string;
}

/** The certificate of a house with the identity of its owner: filed, or read by those who may not change them. */
export default function HouseCertificateAndIdentityEdit({ params: { id: houseId, type } }: ScreenProps<Params>) {
  const { isForSale, businessType } = houseKindCodes(type === 'preOwned');
  const [, send] = useSend();
  const form = useCertificateAndIdentity();
  const load = useLoad(
    async () => {
      const stored = await entrustApi.getHouseCertificateAndIdentity(businessType, { houseId });
      const { noShow, roomInputVO, identityInfoInputVO } = stored ?? {};
      // houseId is written last into both records, so they carry it even when nothing is stored
      // yet.
      form.hold({ roomInputVO: { ...roomInputVO, houseId }, identityInfoInputVO: { ...identityInfoInputVO, houseId } });
      // noShow has to be exactly 0 to allow editing. Without a stored record it is undefined, and
      // the page can just be read.
      return { isEdit: noShow === 0 };
    },
    [],
    { isOnce: true },
  );
  const isEdit = load.data?.isEdit ?? false;
  // Nothing is passed until the load is done, so the blank records from before it are not handed
  // over as a starting point.
  const { leave, question, isChanged } = useFormLeaving(load.data && form.records);

  const submit = () => {
    // The result is already the text to show, and a gap stops the submission before any request.
    const missing = missingEntry(form.records);
    if (missing) return Toast.show(missing);
    return send(() => entrustApi.uploadHouseCertificateAndIdentity(businessType, form.records), {
      tell() {
        Toast.success();
        events.emit('refreshCertificateDetail', {});
        reportUpload(isForSale);
      },
    });
  };

  return (
    <Page
      title="房产证/身份证明"
      scroll
      backClick={leave}
      mainButton={isEdit ? { text: '提交', disabled: !isChanged, onPress: submit } : undefined}
    >
      <LoadedRecord load={load} skeleton="certificateDetail">
        {() => <CertificateAndIdentityFields form={form} isEditable={isEdit} />}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}
