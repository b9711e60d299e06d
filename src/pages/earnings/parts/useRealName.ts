import { Loading } from '@/component/shared/overlays/Loading';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad, type Waiting } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { REAL_NAME } from '@/core/realNameStatus';
import { type PersonRecord, personalCenterApi } from '@/services/personalCenterService';

export const ownId = () => AppStorage.get('Id') ?? '';

export const loadPerson = () => personalCenterApi.getPersonDetail(ownId());

/** Where somebody proves who he is, or sees what he has proved. */
export const openRealName = (status: number | undefined, params: { callBack?: () => void } = {}) =>
  NavigationService.goPage(params, status === REAL_NAME.certified ? 'Certification' : 'PersonVerifiedWebView');

/**
 * Whether the user has proved who he is. `withPerson` hands his record on, for which it asks first where that has not come
 * or could not be loaded, or may have been decided about since: or a certified user would be sent to certify himself.
 */
export function useRealName(load: () => Promise<PersonRecord | null>, { isWaiting = false }: Waiting = {}) {
  const { data, status, reload } = useLoad(load, [], { isWaiting });
  /** Who has never begun to certify himself has no record. */
  const isKnown = data !== undefined || status === 'ready';
  const [, run] = useBusy();
  useEvent('RefreshAuthenticationStatus', () => {
    if (!isWaiting) reload();
  });
  const isUnderReview = data?.status === REAL_NAME.underReview;
  useNewLook(() => isUnderReview && reload());

  const withPerson = (go: (person: PersonRecord | null) => void) =>
    run(async () => {
      const person = isKnown && !isUnderReview ? (data ?? null) : await Loading.during(load()).catch(() => undefined);
      if (person !== undefined) go(person);
    });
  return {
    status: isKnown ? (data?.status ?? 0) : undefined,
    withPerson,
    open: () => withPerson((person) => openRealName(person?.status)),
  };
}

export type RealName = ReturnType<typeof useRealName>;
