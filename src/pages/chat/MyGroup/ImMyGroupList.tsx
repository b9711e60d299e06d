/*
 * Shows the user's groups as a paged list and opens a group's conversation when its row is tapped.
 * Pages come from loadMyGroups, are held by usePagedList and are drawn by PagedList as one
 * GroupRow each. A tap travels the other way: the row calls its handler, which dispatches the
 * session action with the conversationId of that group, inside the run function of useBusy.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { imGroupActions } from '@/im/imGroupActions';
import type { MyGroup } from '@/services/imService';
import { useAppDispatch } from '@/store/appStore';
import { ImLoginStatusBar } from '../login/ImLoginStatusBar';
import { loadMyGroups } from './loadMyGroups';

/** "我的群聊": the groups the user belongs to, as the message server knows them. */
export default function ImMyGroupList() {
  const dispatch = useAppDispatch();
  // Nothing on this screen draws the first item of the pair, so only the runner is taken.
  const [, run] = useBusy();
  // The loader is a module-level function that uses nothing from this component, so the list of
  // dependencies is empty.
  const list = usePagedList(loadMyGroups, []);

  // Passing only the id addresses a group that exists; ImCreateGroup sends a name and accounts
  // through the same action to make one.
  const createImGroup = ({ conversationInfo: { conversationId } }: MyGroup) =>
    run(() => dispatch(imGroupActions.createImGroupSession({ conversationId })));

  return (
    <Page title="我的群聊">
      <ImLoginStatusBar />
      <PagedList
        list={list}
        skeleton="messageList"
        keyExtractor={({ conversationInfo }) => conversationInfo.conversationId}
        rowHeight={() => ROW_HEIGHT}
        renderItem={(group) => <GroupRow {...group.conversationInfo} onPress={() => createImGroup(group)} />}
      />
    </Page>
  );
}

/**
 * The fields of conversationInfo lie flat beside the handler, which is why the list can spread
 * that object into the row.
 */
type GroupRowProps = MyGroup['conversationInfo'] & { onPress: () => void };

/**
 * A missing avatar becomes null, since adding the suffix to undefined would give an address that
 * starts with "undefined". Boolean() keeps an empty extras from being rendered as a bare string
 * inside a View, which React Native does not allow.
 */
const GroupRow = ({ avatar, name, extras, onPress }: GroupRowProps) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Avatar onePhotoId={avatar ? { uri: avatar + watermark.default.s } : null} style={styles.avatar} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      {Boolean(extras) && (
        <Text style={styles.extras} numberOfLines={1}>
          {extras}
        </Text>
      )}
    </View>
  </Pressable>
);

/**
 * The list is told this height and the row is styled with it, so both must go on using the one
 * constant.
 */
const ROW_HEIGHT = scaleSize(144);

/**
 * The line belongs to the texts and not to the row, so it starts 24 + 96 + 24 = 144 design units
 * from the left, clear of the avatar. Stretching the texts to the full row height puts that line
 * at the bottom edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingLeft: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  avatar: { width: scaleSize(96), height: scaleSize(96), borderRadius: scaleSize(48) },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: scaleSize(8),
    marginLeft: scaleSize(24),
    paddingRight: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.TEXT_425987_COLOR,
  },
  extras: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
});
