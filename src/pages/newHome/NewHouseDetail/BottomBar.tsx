import MessageCircle from 'lucide-react-native/icons/message-circle';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** Nothing can be done before the project is there. */
  isReady: boolean;
  /** Left out where there is nobody to ask. */
  onChat?: () => void;
  /** Left out where the project takes no reports, or the user makes none. */
  onReport?: () => void;
  /** Left out for those who have no web shop. */
  onJoinShop?: () => Promise<unknown>;
}

/** Left of "分享" at the bottom of a project's page. */
export function BottomBar({ isReady, onChat, onReport, onJoinShop }: Props) {
  const [busy, run] = useBusy();
  return (
    <>
      {onChat && <SmallButton text="咨询" icon={MessageCircle} onPress={onChat} />}
      {onReport && <SmallButton text="报备客户" icon={UserPlus} onPress={onReport} />}
      {onJoinShop && (
        <Button
          text="加入网店"
          disabled={!isReady || busy}
          onPress={() => void run(onJoinShop).catch(() => undefined)}
          style={styles.join}
          textStyle={styles.joinText}
        />
      )}
    </>
  );
}

interface SmallButtonProps {
  text: string;
  icon: typeof MessageCircle;
  onPress: () => void;
}

const SmallButton = ({ text, icon: Icon, onPress }: SmallButtonProps) => (
  <Pressable
    style={({ pressed }) => [styles.small, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Icon size={scaleSize(40)} color={TEXT_COLOR.T_666} strokeWidth={1.75} />
    <Text style={styles.smallText}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  small: { alignItems: 'center', gap: scaleSize(4), width: scaleSize(96) },
  pressed: { opacity: 0.6 },
  smallText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
  join: { flex: 1, backgroundColor: '#EAF2FD' },
  joinText: { color: TEXT_COLOR.THEME },
});
