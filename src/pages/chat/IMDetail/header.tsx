/*
 * Draws the two parts of a chat's header: the name with an optional second line, and the button at
 * the side. Both hold no state and work from their props alone; what a press does is left to the
 * caller.
 */
import Siren from 'lucide-react-native/icons/siren';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Customers are told from colleagues by their colours. */
export function ChatTitle({ name, extras }: { name: string; extras?: string }) {
  // Undefined without extras, which a style array skips just like false.
  const isCustomer = extras?.includes('客户');
  // The text 'null' counts as no extras, as does an empty one; otherwise the word itself would
  // stand under the name.
  const hasExtras = Boolean(extras) && extras !== 'null';
  return (
    <View style={styles.title}>
      <Text
        style={[styles.name, isCustomer && styles.customerName]}
        numberOfLines={1}
        ellipsizeMode="middle"
        accessibilityRole="header"
      >
        {name}
      </Text>
      {hasExtras && (
        <Text style={[styles.extras, isCustomer && styles.customerExtras]} numberOfLines={1}>
          {extras}
        </Text>
      )}
    </View>
  );
}

/** A group has settings; a person can be reported. */
export function ChatActionButton({ isGroup, onPress }: { isGroup: boolean; onPress: () => void }) {
  // The icon has no text to be read aloud, so it gets a label; the group's button is read by its
  // own text.
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={isGroup ? undefined : '举报'}
    >
      {isGroup ? (
        <Text style={styles.settings}>设置</Text>
      ) : (
        <Siren size={ICON} color={TEXT_COLOR.TITLE} strokeWidth={1.75} />
      )}
    </Pressable>
  );
}

/**
 * Stands below its use, which works because the component reads it when it renders, after the
 * module has loaded.
 */
const ICON = scaleSize(48);

const styles = StyleSheet.create({
  title: { maxWidth: '100%', alignItems: 'center' },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_425987_COLOR,
  },
  customerName: { color: '#191F25' },
  extras: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: scaleSize(28), color: TEXT_COLOR.T_999 },
  customerExtras: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
  action: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  pressed: { opacity: 0.6 },
  settings: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.THEME },
});
