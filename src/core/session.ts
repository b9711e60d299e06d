import { AppStorage } from './AppStorage';
import { LoginPermissions } from './LoginPermissions';

/** Whether somebody is signed in whose role works with this app. */
export const hasOpenSession = () => Boolean(AppStorage.get('Token')) && LoginPermissions(AppStorage.get('RoleNum'));

/** For replies that come late: tells whether the session is still the one that asked. */
export function currentSession() {
  const token = AppStorage.get('Token');
  return () => AppStorage.get('Token') === token;
}
