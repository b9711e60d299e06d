/*
 * Decides whether to ask for the practice number, from the user's rights, a stored wish for
 * silence and the record on the server. It runs on mounting, when those rights change and on the
 * event `qualificationUnmount`.
 */
import { useCallback, useEffect, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { qualificationApi } from '@/services/qualificationService';

/** Whether the user has to give a practice number and has not, undefined until that is known; `check` asks again. */
export function useQualificationCheck({ qualificationModal, qualificationModalNotShowSelect }: Authenticate) {
  const [isAsked, setAsked] = useState<boolean>();

  const check = useCallback(async () => {
    // The stored wish counts only while the rights allow it.
    const isSilenced = qualificationModalNotShowSelect && AppStorage.get('QualificationAlertNeverShow');
    if (!qualificationModal || isSilenced) return setAsked(false);
    setAsked(undefined);
    // A failed request leaves no record, so the user isn't asked.
    const record = await qualificationApi.getQualificationDetail().catch(() => undefined);
    setAsked(record?.status === 0);
  }, [qualificationModal, qualificationModalNotShowSelect]);

  useEffect(() => {
    check();
  }, [check]);
  useEvent('qualificationUnmount', check);

  return { isAsked, close: () => setAsked(false), check };
}
