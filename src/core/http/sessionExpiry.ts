import { AppStorage } from '../AppStorage';
import { surroundings } from '../surroundings';

/** True from the first expired-session reply until the next sign-in. */
export const sessionExpiry = { resetLoginState: false };

/** Called by the navigation service, which knows how to leave the session. */
let signOut = () => {};
export const onSessionExpired = (leave: () => void) => {
  signOut = leave;
};

/**
 * Leaves an expired session once. A late reply of an earlier session must not end the new one: the token it was
 * asked with has to be the stored one, now and when the message has been read.
 */
export function expireSession(askedWithToken: string | null, message: string) {
  const isCurrent = () => AppStorage.get('UserToken') === askedWithToken;
  if (sessionExpiry.resetLoginState || !isCurrent()) return;
  sessionExpiry.resetLoginState = true;
  if (message) surroundings.showError(message);
  setTimeout(() => {
    if (isCurrent()) signOut();
    else sessionExpiry.resetLoginState = false;
  }, 1000);
}
