/*
 * Enters a store in two steps and sends it to the server, as a new one or, with a `storeId`, as an
 * update of one that exists. `StoreForm` holds the single draft; the two step pages show it and
 * report changes back, so nothing entered is lost on the way between them. Photos are uploaded as
 * soon as they are picked, and the draft keeps just their ids. Sending is possible once the draft
 * is complete and no upload is running.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { Page } from '@/component/shared/page/Page';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import type { Photo } from '@/device/photos';
import { expansionApi } from '@/services/expansionService';
import { StoreInformation } from './StoreInformation';
import { StorePhotos } from './StorePhotos';
import { attachmentsOf, draftOf, hasAllFacts, idsOf, isComplete, type StoreDraft, withPhotos } from './storeDraft';
import { uploadInTurn } from './uploadInTurn';

const TITLE = '新增门店';
/**
 * These are positions in the `pages` of TabPages and in the steps of the header, so their order
 * must match both.
 */
const [INFORMATION, PHOTOS] = [0, 1];

interface Params {
  companyId: string;
  /** Of a store that was sent back and is handed in again. */
  storeId?: string;
}

/** A new store of a company, first its facts, then its photos. */
export default function EditStore({ params: { companyId, storeId } }: ScreenProps<Params>) {
  // A new store begins with an empty draft, without a request.
  const load = useLoad(async () => (storeId ? draftOf(await expansionApi.getStoreDetails(storeId)) : {}), [storeId], {
    isOnce: true,
  });
  return (
    <LoadedPage title={TITLE} load={load} skeleton="LcertificateDetail">
      {(draft) => <StoreForm stored={draft} companyId={companyId} storeId={storeId} />}
    </LoadedPage>
  );
}

function StoreForm({ stored, companyId, storeId }: Params & { stored: StoreDraft }) {
  // `stored` is merely the starting value: a later change of the prop would not replace what the
  // user has entered.
  const [draft, setDraft] = useState(stored);
  const [step, setStep] = useState(INFORMATION);
  const [isSending, send] = useSend();
  const [isUploading, runUpload] = useBusy();
  const isOpen = useIsOpen();
  const { leave, question } = useFormLeaving(draft, { alwaysAsks: true });

  /** An upload ends later than what was entered meanwhile. */
  const change = (kind: number, idsAfter: (ids: string[]) => string[]) =>
    setDraft((held) => withPhotos(held, kind, idsAfter(idsOf(held, kind))));
  // `room` is what the photo page counted as free when the photos were picked. Ids that arrive
  // after the form has closed are not added.
  const upload = (kind: number, room: number, photos: Photo[]) =>
    runUpload(() =>
      uploadInTurn({ photos, room, isWanted: isOpen, onArrived: (id) => change(kind, (ids) => [...ids, id]) }),
    );

  // The button that calls this is disabled during an upload, since an id that arrives after the
  // draft was read here would be missing from the submission.
  const submit = () => {
    const store = { ...draft, ogzCompanyId: companyId, attachmentList: attachmentsOf(draft) };
    if (storeId) {
      return send(() => expansionApi.updateStore({ ...store, storeId }, true), {
        doneText: '更新成功',
        // StoreDetails reloads on this event and so shows the store as it was handed in again.
        tell: () => events.emit('refreshOrgStoreDetails'),
      });
    }
    return send(() => expansionApi.createStore(store, true), {
      doneText: '新增成功',
      // A new store belongs in the list of stores, and the list of companies is told as well.
      tell: () => {
        events.emit('refreshOrgStoreList');
        events.emit('refreshOrgCompanyList');
      },
    });
  };

  return (
    <Page
      title={TITLE}
      backClick={leave}
      {...(step === INFORMATION
        ? { mainButton: { text: '下一步', onPress: () => setStep(PHOTOS), disabled: !hasAllFacts(draft) } }
        : {
            footer: (
              <Button type="primary" line text="上一步" onPress={() => setStep(INFORMATION)} style={styles.back} />
            ),
            mainButton: { text: '提交', onPress: submit, disabled: !isComplete(draft) || isUploading || isSending },
          })}
    >
      <StepsHeader steps={['门店信息', '门店照片']} currentSteps={step} />
      <TabPages
        index={step}
        pages={[
          {
            key: 'information',
            content: <StoreInformation draft={draft} onChange={(part) => setDraft((held) => ({ ...held, ...part }))} />,
          },
          {
            key: 'photos',
            content: (
              <StorePhotos
                draft={draft}
                onPicked={upload}
                onRemove={(kind, removed) => change(kind, (ids) => ids.filter((id) => !isSameId(id, removed)))}
              />
            ),
          },
        ]}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({ back: { flex: 1 } });
