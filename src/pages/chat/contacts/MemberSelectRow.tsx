/*
 * Draws one person as a checkbox row with a tick, a picture, a name and an optional second line.
 * The row keeps no state: a tap only calls the handler, and the tick changes when the parent
 * passes a new isSelected. A fixed row is disabled, faded and announced as disabled.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ImGroupMember } from '@/im/messageTypes';
import { MemberAvatar } from './MemberAvatar';

interface Props {
  /**
   * With extras empty or missing the second line is dropped and the name is centred alone.
   */
  item: ImGroupMember;
  /**
   * Not implied by isFixed, so a fixed row that should look ticked needs both.
   */
  isSelected: boolean;
  /**
   * Gets no argument; the caller binds the person. A fixed row can do without it, because its
   * press is disabled.
   */
  reloadSelectStatus?: () => void;
  /** Belongs to the group already: cannot be taken off the choice. */
  isFixed?: boolean;
}

/**
 * List positions are computed from this value, so the row must be exactly this high: a letter of
 * 64 with three people takes 64 + 3 * 144 = 496 design units.
 */
export const MEMBER_ROW_HEIGHT = scaleSize(144);

/** Somebody who can be chosen. */
export const MemberSelectRow = ({ item, isSelected, reloadSelectStatus, isFixed = false }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={reloadSelectStatus}
    disabled={isFixed}
    role="checkbox"
    aria-checked={isSelected}
    aria-disabled={isFixed}
    aria-label={item.name}
  >
    <View style={[styles.content, isFixed && styles.faded]}>
      <ChosenMark isChosen={isSelected} isFixed={isFixed} />
      <MemberAvatar avatar={item.avatar} size={80} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {item.name}
        </Text>
        {Boolean(item.extras) && (
          <Text style={styles.extras} numberOfLines={1}>
            {item.extras}
          </Text>
        )}
      </View>
    </View>
  </Pressable>
);

/**
 * Fading applies to the content and not to the row, which keeps the white background opaque.
 */
const styles = StyleSheet.create({
  row: {
    height: MEMBER_ROW_HEIGHT,
    paddingLeft: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  faded: { opacity: 0.5 },
  texts: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingRight: scaleSize(72),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  extras: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
