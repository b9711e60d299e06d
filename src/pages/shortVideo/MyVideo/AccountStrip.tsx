/*
 * Draws a sideways scrolling strip of accounts, each with its picture, platform label and name. It
 * keeps no state: the parent says which id is chosen, a tap only reports an id through onChoose,
 * and the ring moves when the parent passes the new one back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { platformOf } from '@/component/shared/media/videoPlatforms';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { BoundAccount } from '@/services/shortVideoRecords';

interface Props {
  accountList: BoundAccount[];
  /**
   * Compared through isSameId rather than ===, both for the ring and for the selected state that
   * screen readers get, so the two cannot disagree.
   */
  chosenId: string;
  onChoose: (id: string) => void;
}

/** The accounts side by side; the chosen one stands in a ring. */
export function AccountStrip({ accountList, chosenId, onChoose }: Props) {
  // An account without an image gives Avatar undefined instead of an object with an empty uri.
  return (
    <SideScroller style={styles.strip} contentContainerStyle={styles.accounts}>
      {accountList.map(({ id, name, image, accountType }) => (
        <Pressable
          key={id}
          style={styles.account}
          onPress={() => onChoose(id)}
          role="tab"
          aria-selected={isSameId(id, chosenId)}
          accessibilityLabel={name}
        >
          <View style={[styles.ring, isSameId(id, chosenId) && styles.chosen]}>
            <Avatar onePhotoId={image ? { uri: image } : undefined} style={styles.avatar} />
          </View>
          <Text style={styles.platform}>{platformOf(accountType).name}</Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </Pressable>
      ))}
    </SideScroller>
  );
}

/**
 * Used for the picture's size and as the ring's radius. The ring is wider than the picture by its
 * padding and border, but this radius is still more than half of its width, so it stays round.
 */
const AVATAR = scaleSize(104);

/**
 * The ring has its border at all times, transparent until chosen, so choosing an account changes a
 * colour and moves nothing. The platform label is absolute and lies over the account's top left
 * corner without taking room.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: '#FFFFFF' },
  accounts: { gap: scaleSize(24), padding: scaleSize(24) },
  account: { width: scaleSize(140), alignItems: 'center', gap: scaleSize(12) },
  ring: { padding: scaleSize(6), borderRadius: AVATAR, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: TEXT_COLOR.THEME },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  platform: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(14),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
    backgroundColor: '#222222',
  },
  name: { maxWidth: '100%', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
