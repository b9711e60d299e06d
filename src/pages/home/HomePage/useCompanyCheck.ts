import { useEffect, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { companyConfirmationApi } from '@/services/companyConfirmationService';

const hasToConfirm = async () =>
  AppStorage.get('Role') === 'S' && Boolean((await companyConfirmationApi.getCompanyAuditState()).isWaiting);

/** Whether a store owner has not confirmed yet what was entered about a company of his; undefined until that is known. */
export function useCompanyCheck() {
  const [isAsked, setAsked] = useState<boolean>();
  useEffect(() => {
    // Where that fails he is asked when the page next opens.
    hasToConfirm().then(setAsked, () => setAsked(false));
  }, []);
  return { isAsked, close: () => setAsked(false) };
}
