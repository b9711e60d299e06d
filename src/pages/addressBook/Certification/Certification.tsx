/*
 * Loads the record of the signed-in user once and picks the page by its status. A certified person
 * gets the read-only card; everybody else, also somebody without a record, gets the form.
 */
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { REAL_NAME } from '@/core/realNameStatus';
import type { ScreenProps } from '@/core/routes';
import { personalCenterApi } from '@/services/personalCenterService';
import { CertifiedPage } from './CertifiedPage';
import { IdentityForm } from './IdentityForm';

interface Params {
  /** Hears that the papers are handed in. */
  callBack?: () => unknown;
}

/** Who the user has proved to be, or the papers with which he does. */
export default function Certification({ params: { callBack } }: ScreenProps<Params>) {
  const userId = AppStorage.get('Id') ?? '';
  // The record is wrapped in an object, so that the loaded value exists even when `person` is
  // null. The form then starts with empty fields.
  const detail = useLoad(async () => ({ person: await personalCenterApi.getPersonDetail(userId) }), [userId], {
    isOnce: true,
  });
  return (
    <LoadedPage title="实名认证" load={detail} skeleton="smallList">
      {({ person }) =>
        person?.status === REAL_NAME.certified ? (
          <CertifiedPage person={person} />
        ) : (
          <IdentityForm before={person} onSent={callBack} />
        )
      }
    </LoadedPage>
  );
}
