import { useEffect } from 'react';
import { RealNameNotice } from '@/component/shared/RealNameNotice';
import { AppStorage } from '@/core/AppStorage';
import { personalCenterApi } from '@/services/personalCenterService';

/** Whoever has not proved who he is reads so when the main page opens. */
export function useRealNameNotice() {
  useEffect(() => {
    let isOpen = true;
    personalCenterApi.getPersonDetail(AppStorage.get('Id') ?? '').then(
      (person) => {
        if (isOpen && !person?.status) RealNameNotice.show();
      },
      () => undefined,
    );
    return () => {
      isOpen = false;
      RealNameNotice.clear();
    };
  }, []);
}
