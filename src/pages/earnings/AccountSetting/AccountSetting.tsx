/*
 * Offers the rows for real-name certification and for binding a payment account, the second only
 * to users with the right to it. The state of certification feeds usePayee, which supplies the
 * handler of the second row and the question shown in the modal. Each load also stores the
 * certification status under userAuthState.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { currentSession } from '@/core/session';
import { BoundText } from '../parts/BoundText';
import { RealNameBadge } from '../parts/StateBadge';
import { usePayee } from '../parts/usePayee';
import { loadPerson, useRealName } from '../parts/useRealName';

/** Other pages read how it stood last. */
async function loadAndKeepStatus() {
  // Taken before the request, so that it stands for the session that asked and not for the one
  // present when the answer arrives.
  const isCurrent = currentSession();
  const person = await loadPerson();
  // An answer that comes after its session has ended is not stored, so it can't overwrite the
  // status of whoever is signed in next. The person is returned either way.
  if (person && isCurrent()) AppStorage.save('userAuthState', person.status);
  return person;
}

/** Who the user is to the network, and where his earnings go. */
export default function AccountSetting() {
  // Read once when the page mounts; later changes in storage don't show until it is opened anew.
  // With nothing stored the empty object denies the optional row.
  const [rights] = useState(() => AppStorage.get('Authenticate') ?? {});
  const realName = useRealName(loadAndKeepStatus);
  const payee = usePayee(realName);

  return (
    <Page title="账户设置" scroll style={styles.rows}>
      <MenuRow title="实名认证" onPress={realName.open} isLast={!rights.bindingReceivingAccount}>
        <RealNameBadge status={realName.status} unproven="去认证" />
      </MenuRow>
      {rights.bindingReceivingAccount && (
        <MenuRow title="绑定收款账户" onPress={payee.open} isLast>
          <BoundText isBound={payee.isBound} />
        </MenuRow>
      )}
      <ConfirmModal {...payee.question} />
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: scaleSize(16) } });
