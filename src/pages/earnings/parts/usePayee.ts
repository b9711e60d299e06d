/*
 * Loads the bound accounts on mount and again on each refreshBindAccountList event, and guards the
 * way to the account screen. Opening goes through withPerson: a certified person is sent on with
 * his name, anybody else, also one without a record, raises the question. Its confirm button leads
 * to the real-name screen.
 */
import { useState } from 'react';
import type { ConfirmModalProps } from '@/component/shared/overlays/ConfirmModal';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { REAL_NAME } from '@/core/realNameStatus';
import { personalCenterApi } from '@/services/personalCenterService';
import { openRealName, type RealName } from './useRealName';

/**
 * Whether there is an account that the user's earnings go to, and the way there, which only somebody certified may go.
 * `const payee = usePayee(realName); … <ConfirmModal {...payee.question} />`
 */
export function usePayee({ withPerson }: RealName) {
  const { data, status, reload } = useLoad(() => personalCenterApi.getBindAccountList({ page: 1, size: 10 }), []);
  useEvent('refreshBindAccountList', reload);
  const [isRefused, setRefused] = useState(false);

  const question: ConfirmModalProps = {
    modalVisible: isRefused,
    type: 'confirm',
    content: '请先进行实名认证！',
    onClose: () => setRefused(false),
    rightBtnClick: () => openRealName(undefined),
  };
  // isBound has three values: undefined until a load has given an answer, then true or false by
  // whether the list has entries.
  return {
    isBound: data || status === 'ready' ? Boolean(data?.data?.length) : undefined,
    open: () =>
      withPerson((person) => {
        if (person?.status === REAL_NAME.certified)
          NavigationService.goPage({ realName: person.userName }, 'AccountInfo');
        else setRefused(true);
      }),
    question,
  };
}
