import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Avatar } from './Avatar';
import { type CallQuestion, callNumber } from './callNumber';

interface Props {
  /** Id or address: `onePhotoId || photoId`. */
  photo?: string | null;
  /** With what the person is, as in "经纪人：陆远". */
  name: string;
  /** Under the name, as the store. */
  detail?: string;
  /** Can be called. */
  phone?: string | null;
  /** The number itself stands there too. */
  showsPhone?: boolean;
  /** Asked before that number is called. */
  question?: CallQuestion;
  onPress?: () => void;
  /** Right of all that, as a button. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A person with photo and name, who can be called with one tap. */
export const PersonLine = ({
  photo,
  name,
  detail,
  phone,
  showsPhone = false,
  question,
  onPress,
  children,
  style,
}: Props) => (
  <View style={[styles.line, style]}>
    <Pressable style={styles.person} disabled={!onPress} onPress={onPress}>
      <Avatar onePhotoId={photo} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {Boolean(detail) && (
          <Text style={styles.detail} numberOfLines={1}>
            {detail}
          </Text>
        )}
      </View>
    </Pressable>
    {Boolean(phone) && (
      <Pressable
        style={({ pressed }) => [styles.call, pressed && styles.pressed]}
        hitSlop={10}
        onPress={() => callNumber(phone, question)}
        accessibilityRole="button"
        accessibilityLabel={`拨打${phone}`}
      >
        {showsPhone && <Text style={styles.number}>{phone}</Text>}
        <Phone size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      </Pressable>
    )}
    {children}
  </View>
);

const PHOTO = scaleSize(64);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  call: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  pressed: { opacity: 0.6 },
  number: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
