/*
 * Puts chats, notices and approvals behind one header, whose tabs and right-hand controls follow
 * the page that shows. Everything about a page sits in one entry of an array, and the index held
 * in the store picks the entry. Unread numbers come from the store and from hooks, while the
 * search text stays here and reaches the approvals as a settled keyword. Changing the page runs
 * through one function, which first clears what floats over the old page. The hints about push
 * notices and the report dialog lie outside the pages and work on any of them.
 */
import CheckCheck from 'lucide-react-native/icons/check-check';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Search from 'lucide-react-native/icons/search';
import Siren from 'lucide-react-native/icons/siren';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUnreadCount } from '@/component/shared/details/useUnreadCount';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { ReportQuestion } from '@/component/shared/overlays/ReportQuestion';
import { PageHeader, type PageHeaderProps } from '@/component/shared/page/PageHeader';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { allRead } from '../MessageCategory/allRead';
import { MessageNotificationList } from '../MessageCategory/MessageNotificationList';
import { MessageNoticeAlert } from '../pushNotice/MessageNoticeAlert';
import { PushHintBar } from '../pushNotice/PushHintBar';
import { usePushNotice } from '../pushNotice/usePushNotice';
import { AddPanel } from './AddPanel';
import { useApprovalCount } from './useApprovalCount';

/**
 * The chat list and the approval list are handed in as components, so this page does not import
 * either.
 */
interface Props {
  /** The list of chats. */
  conversations: ComponentType;
  /**
   * Gets an empty keyword while the search field is closed.
   */
  approvals: ComponentType<{ keyword: string }>;
  /** As a bottom tab there is nothing to go back to. */
  isTab: boolean;
}

/**
 * One entry drives the tab, the header and the body, so they cannot drift apart.
 */
interface MessageCentrePage {
  /**
   * Also the key of the page in TabPages and the test for the search field, so titles must differ.
   */
  title: string;
  /** What is new there. */
  count: number;
  /** The header's controls at the right. */
  controls: PageHeaderProps;
  /**
   * An element made anew on each render, which is how a changed keyword reaches the approvals.
   */
  content: ReactNode;
}

/** Chats, system messages and approvals, one of them at a time. */
export function MessagePage({ conversations: Conversations, approvals: Approvals, isTab }: Props) {
  const { closeScreen } = useScreen();
  const { bottom } = useSafeAreaInsets();
  // Index into the pages array below, so reordering that array changes what a stored index means.
  const [tabViewIndex, messageCategorySwitchTab] = useShownPage();
  const [isAdding, setAdding] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const [searchText, changeSearchText] = useState('');
  // Closing the field passes on an empty text, which lifts the filter, while searchText itself
  // stays and is there again when the field reopens. Trimming keeps blanks alone from counting as
  // a search.
  const [keyword, search] = useSettled(isSearching ? searchText.trim() : '');
  const [showPhoneDialog, setShowPhoneDialog] = useState(false);
  // The fallback covers a store that has no number yet.
  const imTotalUnreadNum = useAppSelector(({ im }) => im.imTotalUnreadNum) ?? 0;
  const unreadCount = useUnreadCount();
  const approvalCount = useApprovalCount();
  const push = usePushNotice();
  const [, run] = useBusy();

  // Asks open modals of the message centre to hide before the field appears or goes, as a change
  // of page does.
  const toggleSearch = () => {
    events.emit('messageCenterHideModal');
    setSearching(!isSearching);
  };
  // The order counts: index 0 is the page shown after useShownPage resets the store.
  const pages: MessageCentrePage[] = [
    {
      title: '聊天',
      count: imTotalUnreadNum,
      controls: {
        rightIcon: CirclePlus,
        rightIconLabel: '添加',
        // Toggles, because the panel opens below the header and the plus sign can still be tapped
        // while it is open.
        rightClick: () => setAdding(!isAdding),
        rightIconExtro: Siren,
        rightIconExtroLabel: '举报',
        // Only opens the dialog; the choice to go on is made in ReportQuestion.
        rightExtroClick: () => setShowPhoneDialog(true),
      },
      content: <Conversations />,
    },
    {
      title: '通知',
      count: unreadCount,
      controls: { rightIcon: CheckCheck, rightIconLabel: '全部已读', rightClick: () => run(allRead) },
      content: <MessageNotificationList />,
    },
    {
      title: '审批',
      count: approvalCount,
      controls: { rightIcon: Search, rightIconLabel: '搜索', rightClick: toggleSearch },
      content: <Approvals keyword={keyword} />,
    },
  ];

  // The add panel belongs to the chats page and would otherwise stay open over the next one.
  // isSearching is left alone: the field is drawn on the approvals page only, so coming back there
  // finds it open with its text and keyword.
  const showPage = (index: number) => {
    setAdding(false);
    events.emit('messageCenterHideModal');
    messageCategorySwitchTab(index);
  };

  // The bottom inset is added only when the page stands alone and not as a tab. The header takes
  // the shown entry's controls last, so they win over the props before them. Submitting the search
  // hands over the text trimmed in the same way as the settled one, so both lead to the same
  // keyword.
  return (
    <View style={[styles.screen, !isTab && { paddingBottom: bottom }]}>
      <PageHeader
        showLeftIcon={!isTab}
        backClick={closeScreen}
        midView={<HeaderTabs tabs={pages} index={tabViewIndex} onChange={showPage} />}
        {...pages[tabViewIndex].controls}
      />
      <WatermarkContainer>
        {isAdding && <AddPanel onClose={() => setAdding(false)} />}
        {push.isShowTips && <PushHintBar pushToOpen={push.pushToOpen} onClose={push.hideTips} />}
        {isSearching && pages[tabViewIndex].title === '审批' && (
          <View style={styles.search}>
            <SearchInput
              value={searchText}
              onChangeText={changeSearchText}
              onSubmit={() => search(searchText.trim())}
              placeholder="搜索审批内容、类型或申请人"
            />
          </View>
        )}
        <TabPages index={tabViewIndex} pages={pages.map(({ title, content }) => ({ key: title, content }))} />
      </WatermarkContainer>
      {push.isAsking && <MessageNoticeAlert pushToOpen={push.pushToOpen} onClose={push.stopAsking} />}
      <ReportQuestion modalVisible={showPhoneDialog} onClose={() => setShowPhoneDialog(false)} />
    </View>
  );
}

/** The store keeps which page shows, so that a screen above finds it unchanged; leaving starts over. */
function useShownPage() {
  const dispatch = useAppDispatch();
  const tabViewIndex = useAppSelector(({ messageCategory }) => messageCategory.tabViewIndex);
  const messageCategorySwitchTab = (index: number) =>
    dispatch(messageCategoryActions.messageCategorySwitchTab({ tabViewIndex: index }));

  // Only the cleanup does anything, and it runs when the page unmounts. A screen pushed above does
  // not unmount it, so the index survives that. Setting the index in the effect's body instead
  // would undo a choice made before the page was mounted.
  useEffect(
    () => () => {
      dispatch(messageCategoryActions.messageCategorySwitchTab({ tabViewIndex: 0 }));
    },
    [dispatch],
  );
  // The const assertion keeps this a pair; without it both members would have the union type.
  return [tabViewIndex, messageCategorySwitchTab] as const;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  search: { flexDirection: 'row', alignItems: 'center', height: scaleSize(100), paddingHorizontal: scaleSize(24) },
});
