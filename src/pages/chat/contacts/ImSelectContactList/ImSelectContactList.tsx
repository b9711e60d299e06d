/*
 * Lets the user tick contacts and then does one of two things: with a conversationId it invites
 * them into that group, without one it hands them to callBack and goes on to ImCreateGroup. Fixed
 * members count towards the limit and are shown as ticked, but are not part of what is sent. The
 * choice is kept apart from the loaded book, so people ticked under one search stay chosen under
 * the next. Row taps change it one person at a time, while the review sheet replaces it as a
 * whole.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { FAILURE_TEXT } from '@/component/PQComponent/PQBigList/ListFooter';
import { ContactBook } from '@/component/shared/lists/ContactBook';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { imGroupActions } from '@/im/imGroupActions';
import type { ImGroupMember } from '@/im/messageTypes';
import { type ContactUser, imService } from '@/services/imService';
import { useAppDispatch } from '@/store/appStore';
import { MEMBER_ROW_HEIGHT, MemberSelectRow } from '../MemberSelectRow';
import { LARGEST_GROUP, memberOf, ownMember } from '../people';
import { ReviewBox } from './ReviewBox';

interface Params {
  /** The group to invite into; without it the choice becomes a new group. */
  conversationId?: string;
  /** Who is in the group already. */
  fixedMembers?: ImGroupMember[];
  /** Chosen from the start. */
  memberList?: ContactUser[];
  /** Hears the choice before the new group's screen shows. */
  callBack?: (users: ContactUser[]) => void;
}

export default function ImSelectContactList({ params }: ScreenProps<Params>) {
  const { conversationId, callBack } = params;
  const { closeScreen } = useScreen();
  const dispatch = useAppDispatch();
  // The initializer runs once, so the array stays the same for the life of the screen. An empty
  // list falls back to the user as well, so at least one person is always fixed.
  const [fixedMembers] = useState(() => (params.fixedMembers?.length ? params.fixedMembers : [ownMember()]));
  const [selectedList, setSelectedList] = useState(params.memberList ?? []);
  const [isReviewing, setReviewing] = useState(false);
  const [searchInfo, setSearchInfo] = useState('');
  // A changed search text loads the book again.
  const { data, status, reload } = useLoad(() => imService.getAgenListForIM({ searchInfo }), [searchInfo], {
    keepsData: true,
  });

  // Accounts are compared with publicId below, which works because memberOf copies one into the
  // other. A set spares each row a walk through the list.
  const fixedAccounts = useMemo(() => new Set(fixedMembers.map(({ account }) => account)), [fixedMembers]);
  const selectedIds = useMemo(() => new Set(selectedList.map(({ publicId }) => publicId)), [selectedList]);
  // Fixed members are included, so the limit is that of the whole group: 1 fixed and 49 chosen
  // make 50.
  const count = selectedList.length + fixedMembers.length;

  // Setting the same text again would change no state and load nothing, so submitting it twice has
  // to reload explicitly.
  const search = (text: string) => {
    if (text === searchInfo) reload();
    else setSearchInfo(text);
  };

  // Taking somebody off is tried before the limit is tested; otherwise a full group could not be
  // reduced by a tap. At a count of 50, a tap on a chosen person gives 49 and a tap on anybody
  // else only shows the message.
  const selectUser = (user: ContactUser) => {
    if (selectedIds.has(user.publicId)) {
      setSelectedList(selectedList.filter(({ publicId }) => publicId !== user.publicId));
    } else if (count >= LARGEST_GROUP) {
      Toast.show('最多选择50个用户');
    } else {
      setSelectedList([...selectedList, user]);
    }
  };

  const addGroupMembers = async () => {
    if (!conversationId) {
      // The listener is told before the move to the next screen, and gets an array of its own.
      callBack?.([...selectedList]);
      return NavigationService.goPage({ editGroupType: 'create', members: selectedList }, 'ImCreateGroup');
    }
    const members = selectedList.map(memberOf);
    // The request carries accounts only; the full members go along as a second argument to the
    // action.
    const request = { conversationId, inviteMemberAccounts: members.map(({ account }) => account) };
    // Only a strict false stops here, leaving the screen open with the choice intact. Any other
    // result, undefined included, counts as success.
    if ((await dispatch(imGroupActions.imGroupInviteMember(request, members))) === false) return;
    Toast.show('邀请成功');
    closeScreen();
  };

  // A count below 2 means that the user would be alone. An existing group can pass that test with
  // nobody chosen, for example with 5 fixed members, so an invitation also needs at least one new
  // person.
  return (
    <Page
      title="选择联系人"
      footer={
        <Pressable onPress={() => setReviewing(true)} style={styles.count} accessibilityRole="button">
          <Text style={styles.countText}>{`已选择(${count}/${LARGEST_GROUP}）`}</Text>
          <ChevronUp size={scaleSize(32)} color={TEXT_COLOR.THEME} />
        </Pressable>
      }
      mainButton={{
        text: '完成',
        onPress: addGroupMembers,
        disabled: count < 2 || (Boolean(conversationId) && !selectedList.length),
      }}
    >
      <SearchBar onSearch={search} isSearched={searchInfo !== ''} />
      <ContactBook
        book={data ?? {}}
        empty={status === 'loading' ? null : <NobodyThere onRetry={status === 'failed' ? reload : undefined} />}
        keyOf={({ publicId }) => publicId}
        entryHeight={MEMBER_ROW_HEIGHT}
        renderEntry={(user) => {
          // A fixed person shows as ticked without being in selectedList, and the disabled row
          // keeps a tap from adding them there.
          const isFixed = fixedAccounts.has(user.publicId);
          return (
            <MemberSelectRow
              item={memberOf(user)}
              isSelected={isFixed || selectedIds.has(user.publicId)}
              isFixed={isFixed}
              reloadSelectStatus={() => selectUser(user)}
            />
          );
        }}
      />
      <ReviewBox
        isOpen={isReviewing}
        fixedMembers={fixedMembers}
        selectedList={selectedList}
        onClose={() => setReviewing(false)}
        onConfirm={setSelectedList}
      />
    </Page>
  );
}

/** The book could not be loaded, or the search found nobody. */
const NobodyThere = ({ onRetry }: { onRetry?: () => void }) =>
  onRetry ? (
    <Pressable onPress={onRetry} style={styles.retry} accessibilityRole="button">
      <EmptyStates Type="loadingFailed" StatesText={FAILURE_TEXT} _Flex />
    </Pressable>
  ) : (
    <EmptyStates Type="emptyData" _Flex />
  );

/**
 * Typed text stays in here until it is submitted, so typing alone sends no request. The cancel
 * button shows for either text, which keeps it available when the field has been emptied by hand
 * but the book is still filtered.
 */
function SearchBar({ onSearch, isSearched }: { onSearch: (text: string) => void; isSearched: boolean }) {
  const [searchText, setSearchText] = useState('');
  // Clears the field and the filter together. If no search was active, the empty text equals the
  // current one and the book is loaded again.
  const cancel = () => {
    setSearchText('');
    onSearch('');
  };
  return (
    <View style={styles.search}>
      <SearchInput
        value={searchText}
        onChangeText={setSearchText}
        onSubmit={() => onSearch(searchText)}
        placeholder="请输入姓名搜索"
      />
      {(searchText !== '' || isSearched) && (
        <Pressable onPress={cancel} hitSlop={10} accessibilityRole="button">
          <Text style={styles.cancel}>取消</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * With flex 1 on the retry style, the whole empty area takes the tap and not just its text.
 */
const styles = StyleSheet.create({
  retry: { flex: 1 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
  count: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(4), height: scaleSize(80) },
  countText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
