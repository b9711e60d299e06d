import { useCallback, useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { Authenticate } from '@/core/api/Authenticate';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { isExpiredSession } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';
import { currentSession } from '@/core/session';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { onForeground } from '@/device/foreground';
import { systemApi } from '@/services/systemService';
import { appActions } from '@/store/actions/appActions';
import { useAppDispatch } from '@/store/appStore';
import type { GateKind } from './RoleGate';

/** What the server's answer means for the user: the reason why the gate closes, or nothing. */
export function refusalOf(reply: Authenticate | null): GateKind | undefined {
  if (!reply) return 200;
  if (reply.RoleLoginDisabled) return undefined;
  return reply.tabbermine ? 100 : 300;
}

function areSameRights(one: Authenticate, other: Authenticate) {
  const flags = Object.keys({ ...one, ...other }) as (keyof Authenticate)[];
  return flags.every((flag) => flag in one && flag in other && one[flag] === other[flag]);
}

const ASK_AGAIN_AFTER = 5000;

/** Whether the server has spoken, and not merely been out of reach. */
const isAnswered = (error: unknown) => {
  const { code } = error as Partial<ReplyEnvelope>;
  return code !== undefined && code !== 408;
};

/** By the rights that signing in has just stored, since nothing is asked while it goes on. */
function storedRefusal() {
  const stored = AppStorage.get('Authenticate');
  return stored ? refusalOf(stored) : undefined;
}

/** Asks at the start, and each time the app comes back, whether the user may still do what he signed in for. While the
 * gate stands only because nobody answered, it goes on asking, without a word. */
export function usePermissionCheck() {
  const dispatch = useAppDispatch();
  const [errorKind, setErrorKind] = useState<GateKind | undefined>(storedRefusal);
  const isCheckAuthenticate = useRef(false);
  const [isUnanswered, setUnanswered] = useState(false);

  const compareAuthenticates = useCallback(
    async (isSilent = false) => {
      if (isCheckAuthenticate.current || !AppStorage.get('Token') || sessionFlagStore.getItem('isSigningIn')) return;
      isCheckAuthenticate.current = true;
      const isCurrent = currentSession();
      try {
        const reply = await systemApi.getAuthority(
          { server: 'App', resource: [...Authenticate.Detail] },
          undefined,
          isSilent,
        );
        if (!isCurrent()) return;
        const refusal = refusalOf(reply);
        if (!refusal) {
          const stored = AppStorage.get('Authenticate') ?? {};
          if (!areSameRights(reply, stored)) {
            Toast.show('权限变更，请重新登录');
            NavigationService.resetToLoginPage();
          }
          dispatch(appActions.updateUserAuthenticate(stored));
        }
        setErrorKind(refusal);
        setUnanswered(false);
      } catch (error) {
        // An expired session leads to the sign-in by itself.
        if (!isCurrent() || isExpiredSession(error)) return;
        setErrorKind(200);
        setUnanswered(!isAnswered(error));
      } finally {
        isCheckAuthenticate.current = false;
      }
    },
    [dispatch],
  );

  useEffect(() => {
    compareAuthenticates();
    return onForeground(() => compareAuthenticates());
  }, [compareAuthenticates]);

  useEffect(() => {
    if (!isUnanswered) return;
    const timer = setInterval(() => compareAuthenticates(true), ASK_AGAIN_AFTER);
    return () => clearInterval(timer);
  }, [isUnanswered, compareAuthenticates]);

  return errorKind;
}
