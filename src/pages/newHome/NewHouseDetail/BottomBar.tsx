import MessageCircle from 'lucide-react-native/icons/message-circle';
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
  /** Left out for those who have no web shop. */
  onJoinShop?: () => Promise<unknown>;
}

/** Left of "分享" at the bottom of a project's page. */
export function BottomBar({ isReady, onChat, onJoinShop }: Props) {
  const [busy, run] = useBusy();
  return (
    <>
      {onChat && (
        <Pressable
          style={({ pressed }) => [styles.chat, pressed && styles.pressed]}
          disabled={!isReady}
          onPress={onChat}
          accessibilityRole="button"
        >
          <MessageCircle size={scaleSize(40)} color={TEXT_COLOR.T_666} strokeWidth={1.75} />
          <Text style={styles.chatText}>咨询</Text>
        </Pressable>
      )}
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

const styles = StyleSheet.create({
  chat: { alignItems: 'center', gap: scaleSize(4), width: scaleSize(96) },
  pressed: { opacity: 0.6 },
  chatText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
  join: { flex: 1, borderWidth: 0, borderRadius: scaleSize(16), backgroundColor: '#EAF2FD' },
  joinText: { color: TEXT_COLOR.THEME },
});
