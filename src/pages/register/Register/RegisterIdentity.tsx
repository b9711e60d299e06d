/*
 * The wizard's first step, with one card for talents and one for agents. A tap reports the role
 * through onPress, and Register stores it and opens the next page, so the step needs neither a
 * main button nor a state of its own.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Frame, RegisterFrame } from './RegisterFrame';
import type { RegisterRole } from './useRegisterForm';

interface Props {
  frame: Frame;
  onPress: (role: RegisterRole) => void;
}

/**
 * The roles passed here also pick the step labels and later the endpoints. The pictures are
 * required here by literal path, because the bundler has to find them at build time; a path put
 * together in IdentityCard would not work.
 */
export const RegisterIdentity = ({ frame, onPress }: Props) => (
  <RegisterFrame frame={frame}>
    <IdentityCard
      title="我是达人"
      text="新媒体房产销售的另辟蹊径"
      picture={require('@/images/register/talent.png')}
      onPress={() => onPress('sage')}
    />
    <IdentityCard
      title="我是经纪人"
      text="让房产买卖更方便"
      picture={require('@/images/register/agent.png')}
      onPress={() => onPress('agent')}
    />
  </RegisterFrame>
);

interface CardProps {
  title: string;
  text: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The whole card is the button, and it fades slightly while pressed.
 */
const IdentityCard = ({ title, text, picture, onPress }: CardProps) => (
  <Pressable
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <View style={styles.words}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
    <Image source={picture} style={styles.picture} />
  </Pressable>
);

/**
 * The picture is as high as the card and touches its right edge, so overflow: 'hidden' is what
 * rounds its corners there.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(240),
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    paddingLeft: scaleSize(40),
    borderRadius: scaleSize(20),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  words: { flex: 1, gap: scaleSize(16) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  picture: { width: scaleSize(240), height: scaleSize(240) },
});
