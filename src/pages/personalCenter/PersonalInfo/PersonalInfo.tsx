/*
 * Loads the user together with the settings that say which entries may be changed, and hands both
 * to the editor.
 */
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { accountService } from '@/services/accountService';
import { baseApi } from '@/services/baseService';
import { ProfileEditor } from './ProfileEditor';

/** The user's own data and portraits, as far as the network lets him change them. */
export default function PersonalInfo() {
  const load = useLoad(
    async () => {
      // Both requests start together. Only the settings have a fallback: its empty object has no
      // `available`, so nothing can be edited, yet the data can still be read.
      const [user, settings] = await Promise.all([
        accountService.getUserInfo(),
        orElse(baseApi.getConfigByKeys(['app_user_info']), { app_user_info: {} }),
      ]);
      // A missing user is passed on as it is, without being wrapped.
      return user && { user, editable: settings.app_user_info };
    },
    [],
    { isOnce: true },
  );
  return (
    <LoadedPage title="个人信息" load={load} skeleton="singleLine">
      {({ user, editable }) => <ProfileEditor user={user} editable={editable} />}
    </LoadedPage>
  );
}
