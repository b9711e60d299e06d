import { useCallback, useEffect, useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { qualificationApi } from '@/services/qualificationService';

/** Opens the alert for a user who has to give a practice number and has not; `check` asks again. */
export function useQualificationCheck({ qualificationModal, qualificationModalNotShowSelect }: Authenticate) {
  const alert = useRef<{ open: () => void }>(null);

  const check = useCallback(async () => {
    if (!qualificationModal) return;
    if (qualificationModalNotShowSelect && AppStorage.get('QualificationAlertNeverShow')) return;
    const record = await qualificationApi.getQualificationDetail().catch(() => undefined);
    if (record?.status === 0) alert.current?.open();
  }, [qualificationModal, qualificationModalNotShowSelect]);

  useEffect(() => {
    check();
  }, [check]);
  useEvent('qualificationUnmount', check);

  return { alert, check };
}
