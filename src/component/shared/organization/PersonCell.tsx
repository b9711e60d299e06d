import Check from 'lucide-react-native/icons/check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  person: {
    name?: string;
    userCode?: string;
    /** The id of a picture, or its address. */
    avatar?: string;
  };
  /** Blue in the name. */
  keyword?: string;
  isChosen?: boolean;
  onPress?: () => void;
  /** Shows a button that takes the person out. */
  onDelete?: () => void;
  /** A button over the lower edge of the photo. */
  badge?: ReactNode;
  /** Right of the name. */
  labels?: ReactNode;
  /** Buttons at the right. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Somebody in a level of the organisation, or found there. */
export const PersonCell = ({
  person,
  keyword = '',
  isChosen = false,
  onPress,
  onDelete,
  badge,
  labels,
  children,
  style,
}: Props) => (
  <PressableCard
    style={[styles.cell, style]}
    onPress={onPress}
    disabled={!onPress}
    aria-selected={isChosen}
    holdsButton={Boolean(onDelete || badge || children)}
  >
    {onDelete && (
      <IconButton
        icon={CircleMinus}
        label={`删除${person.name ?? ''}`}
        color={TEXT_COLOR.TEXT_E64340_COLOR}
        onPress={onDelete}
      />
    )}
    <View>
      <Avatar onePhotoId={person.avatar} style={styles.avatar} />
      {badge && <View style={styles.badge}>{badge}</View>}
    </View>
    <View style={styles.texts}>
      <View style={styles.line}>
        <HighlightedText text={person.name || '-'} keyword={keyword} style={styles.name} />
        {labels}
      </View>
      <Text style={styles.code}>{`系统号：${person.userCode || '-'}`}</Text>
    </View>
    {children}
    {isChosen && <Check size={scaleSize(40)} color={TEXT_COLOR.THEME} />}
  </PressableCard>
);

const AVATAR = scaleSize(80);

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(128),
    marginLeft: scaleSize(32),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  badge: { position: 'absolute', left: 0, right: 0, bottom: -scaleSize(12), alignItems: 'center' },
  texts: { flex: 1, gap: scaleSize(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
