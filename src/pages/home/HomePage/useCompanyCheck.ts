import { useEffect, useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { companyConfirmationApi } from '@/services/companyConfirmationService';
import type { AlertHandle } from './ShopOwnerAuditAlert';

/** Opens the notice for a store owner who has not confirmed yet what was entered about a company of his. */
export function useCompanyCheck() {
  const alert = useRef<AlertHandle>(null);
  useEffect(() => {
    if (AppStorage.get('Role') !== 'S') return;
    companyConfirmationApi
      .getCompanyAuditState()
      .then(({ isWaiting }) => isWaiting && alert.current?.open())
      // He is asked again when the page next opens.
      .catch(() => {});
  }, []);
  return alert;
}
