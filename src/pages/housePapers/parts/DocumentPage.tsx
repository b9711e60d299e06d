import type { ReactNode } from 'react';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PaperPhotos } from '@/component/shared/papers/PaperPhotos';
import type { DocumentForm } from './useDocument';

interface Props {
  title: string;
  form: DocumentForm;
  onSubmit: () => unknown;
  /** The entries, in cards; the photos stand below them. */
  children: ReactNode;
}

/** The page of `useDocument`: a form to fill in, or the stored paper to read. */
export function DocumentPage({ title, form, onSubmit, children }: Props) {
  const { add, photos, load, leaving } = form;
  const content = (
    <>
      {children}
      <FormCard>
        <PaperPhotos title="照片协议" block={photos.block} isEditable={add} />
      </FormCard>
    </>
  );
  return (
    <Page
      title={title}
      scroll
      backClick={leaving.leave}
      mainButton={add ? { text: '提交', onPress: onSubmit } : undefined}
    >
      {add ? (
        content
      ) : (
        <LoadedRecord load={load} skeleton="certificateDetail">
          {() => content}
        </LoadedRecord>
      )}
      <ConfirmModal {...leaving.question} />
    </Page>
  );
}
