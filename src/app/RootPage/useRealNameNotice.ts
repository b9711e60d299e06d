import { useEffect } from 'react';
import { RealNameNotice } from '@/component/shared/overlays/RealNameNotice';
import { AppStorage } from '@/core/AppStorage';
import { personalCenterApi } from '@/services/personalCenterService';

/** Whoever has not proved who he is reads so when the main page opens, unless there is nothing to open there. */
export function useRealNameNotice(isPageShown: boolean, hasTabs: boolean) {
  useEffect(() => {
    if (!isPageShown) return;
    let isOpen = true;
    const getNewPersonSMRZ = async () => {
      const person = await personalCenterApi.getPersonDetail(AppStorage.get('Id') ?? '');
      if (isOpen && (!person || (person.status === 0 && hasTabs))) RealNameNotice.show();
    };
    getNewPersonSMRZ().catch(() => undefined);
    return () => {
      isOpen = false;
      RealNameNotice.clear();
    };
  }, [isPageShown, hasTabs]);
}
