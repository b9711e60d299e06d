/*
 * Lists partner invitations under two tabs and lets the user answer the received ones. The tab's
 * number is also the `type` of the request, so switching tabs loads the other list. An answer is
 * sent first, then announced, and then the list is renewed, so the card shows the status the
 * server returns.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';
import { InvitationCard } from './InvitationCard';

/**
 * These numbers go to the server as `type`, while the tabs count from 0. That is why the index is
 * shifted by one in both directions: RECEIVED is 2 here and caption 1 there.
 */
const SENT = 1;
const RECEIVED = 2;

const tellSeen = () => events.emit('refreshInviteCustomerNotReadNumListener');

/** Invitations to work for a customer together: those that the user sent, and those that wait for his answer. */
export default function CustomerInviteList() {
  const [tabIndex, setTabIndex] = useState(SENT);
  const [, run] = useBusy();
  const list = usePagedList((page) => customerApi.getCustomerPartner({ page, size: 10, type: tabIndex }), [tabIndex]);
  // The effect does nothing on mount. It returns `tellSeen` as its cleanup, so the event is sent
  // when the screen is left.
  useEffect(() => tellSeen, []);

  const showTab = (tab: number) => {
    // Not awaited, so the tab opens without delay. The event follows only a successful call, and a
    // failure is swallowed here instead of becoming an unhandled rejection.
    if (tab === RECEIVED) customerApi.recordReceived().then(tellSeen, () => undefined);
    // Setting the same tab again would change no state and load nothing, so a tap on the open tab
    // refreshes explicitly.
    if (tab === tabIndex) list.refresh();
    else setTabIndex(tab);
  };
  const answer = (id: string, status: 1 | 2) =>
    run(async () => {
      try {
        await customerApi.acceptOrRejectInvitation({ status, id });
      } catch {
        // After a failure there is no success message, and the list stays as it is.
        return;
      }
      Toast.show(status === 1 ? '您已接受邀请' : '您已拒绝邀请');
      // A rejection leaves the user's customers as they were, so only acceptance asks for their
      // list anew.
      if (status === 1) events.emit('refreshCustomerList');
      // Awaited so that the task given to `run` ends only once the list has been renewed.
      await list.renew();
    });

  return (
    <Page title="客源合作邀请">
      <CaptionTabs
        captions={['我发出的', '我收到的']}
        index={tabIndex - 1}
        onChange={(index) => showTab(index + 1)}
        style={styles.tabs}
      />
      <PagedList
        list={list}
        skeleton="renderCustomerList"
        onEndReachedThreshold={0.1}
        renderItem={(invitation) => (
          <InvitationCard invitation={invitation} onAnswer={tabIndex === RECEIVED ? answer : undefined} />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
