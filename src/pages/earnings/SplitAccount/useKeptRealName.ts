import { type DependencyList, useState } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { REAL_NAME } from '@/core/realNameStatus';
import { currentSession } from '@/core/session';
import { loadPerson } from '../parts/useRealName';

async function loadStatus() {
  const isCurrent = currentSession();
  const status = (await loadPerson())?.status ?? 0;
  if (isCurrent()) AppStorage.save('userAuthState', status);
  return status;
}

/** How far the user has proved who he is: as it was known last, until the answer is there. Not everybody may ask. */
export function useKeptRealName(deps: DependencyList) {
  const [known] = useState(() => AppStorage.get('userAuthState') ?? 0);
  const [mayAsk] = useState(() => Boolean(AppStorage.get('Authenticate')?.personAuthentication));
  const { data, reload } = useLoad(loadStatus, deps, { isWaiting: !mayAsk, keepsData: true });
  useNewLook(() => data === REAL_NAME.underReview && reload());
  return {
    status: data ?? known,
    reload() {
      if (mayAsk) reload();
    },
  };
}
