import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { codesOf } from '@/core/utils/labels';

export interface DocumentParams {
  /** The house. */
  id: string;
  type?: string;
  /** A new paper is entered; else the stored one is shown. */
  add?: boolean;
}

export const MOST_PHOTOS = 15;

interface WithPhotos {
  uploadImageIds?: string | null;
}

const differing = (values: object, opening: object) =>
  Object.fromEntries(
    Object.entries(values).filter(([key, value]) => value !== (opening as Record<string, unknown>)[key]),
  );

interface Options<Values> {
  add?: boolean;
  /** What a new form begins with. */
  empty: Values;
  /** The stored paper; tells the server that it was looked at. */
  read: () => Promise<Partial<Values> & WithPhotos>;
  /** Photos come from the screen of this title in place of the sheet. */
  photoTitle?: string;
}

/** The form of a paper of a house: its entries and photos, to be typed or only read. */
export function useDocument<Values extends object>({ add = false, empty, read, photoTitle }: Options<Values>) {
  const [, sendForm] = useSend();
  const [values, setValues] = useState(empty);
  const [opening, setOpening] = useState(empty);
  const photos = usePhotos({
    limit: MOST_PHOTOS,
    pageTitle: photoTitle,
    sheet: { asksForBoth: true, tellsLeftOut: true, takesSeveral: true },
  });
  const leaving = useFormLeaving(add ? { ...differing(values, opening), photos: photos.ids } : {});

  const load = useLoad(
    async () => {
      try {
        const { uploadImageIds, ...stored } = await read();
        setValues((held) => ({ ...held, ...stored }));
        photos.hold(codesOf(uploadImageIds));
        return true;
      } catch (error) {
        Toast.show('请求失败，请稍后重试');
        throw error;
      }
    },
    [],
    { isWaiting: add, isOnce: true },
  );

  return {
    add,
    values,
    /** Changes some entries and leaves all others as they are by then. */
    change: (entries: Partial<Values>) => setValues((held) => ({ ...held, ...entries })),
    /** Fills entries in that come late, unless the user has been there before. */
    offer(entries: Partial<Values>) {
      setOpening((held) => ({ ...held, ...entries }));
      const isUntouched = (held: Values) => Object.keys(differing(held, empty)).every((key) => !(key in entries));
      setValues((held) => (isUntouched(held) ? { ...held, ...entries } : held));
    },
    photos,
    load,
    leaving,
    /** Sends what has no fault; the client tells of failures, and every entry stays. */
    submit: async (fault: string | undefined, send: () => Promise<unknown>, pointsOf?: { isSale: boolean }) => {
      if (fault) return Toast.show(fault);
      return sendForm(send, {
        doneText: '新增成功',
        tell() {
          if (pointsOf) reportUpload(pointsOf.isSale);
          events.emit('refreshCertificateDetail', {});
        },
      });
    },
  };
}

export const reportUpload = (isSale: boolean) =>
  setPointParams({ action: isSale ? BURIED_API.PERDETAIL_ZJSC : BURIED_API.RENTDETAIL_ZJSC });

export type DocumentForm = Pick<ReturnType<typeof useDocument>, 'add' | 'photos' | 'load' | 'leaving'>;
