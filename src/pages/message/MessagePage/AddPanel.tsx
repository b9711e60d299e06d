/*
 * Draws a small menu over the page with two ways into group chats. Each entry of a fixed table
 * supplies its own label, icon and target route, so the drawing code knows no entry by name. The
 * panel keeps no state: the owner mounts it to open it, and every way out, whether the back key, a
 * tap beside it or a choice, goes through onClose.
 */
import MessageCirclePlus from 'lucide-react-native/icons/message-circle-plus';
import UsersRound from 'lucide-react-native/icons/users-round';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

/**
 * The route doubles as the React key, so no two entries may share one.
 */
const entries = [
  { label: '发起群聊', icon: MessageCirclePlus, route: 'ImSelectContactList' },
  { label: '我的群聊', icon: UsersRound, route: 'ImMyGroupList' },
];

/** Opens below the plus sign; a tap beside it closes it. */
export function AddPanel({ onClose }: { onClose: () => void }) {
  // Under the convention of React Native's BackHandler, true means the press has been used, so the
  // panel closes and the page stays.
  useBackKey(() => {
    onClose();
    return true;
  });
  // The backdrop comes before the panel, so the panel lies over it and a tap on an entry does not
  // land on the backdrop. It is also kept out of keyboard focus and the accessibility tree.
  return (
    <View style={styles.layer}>
      <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} accessible={false} />
      <View style={styles.panel} role="menu">
        {entries.map(({ label, icon: Icon, route }) => (
          <Pressable
            key={route}
            role="menuitem"
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
            onPress={() => {
              // Closing comes first, so the panel is not still open when the user returns from the
              // route.
              onClose();
              NavigationService.goPage({}, route);
            }}
          >
            <Icon size={scaleSize(40)} color={TEXT_COLOR.TITLE} strokeWidth={1.75} />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The layer needs its zIndex because MessagePage renders it ahead of the tab pages, which would
 * otherwise cover it. The entries share the fixed height evenly: 190 over two gives 95 each, and a
 * third would leave about 63, so the height has to grow with the table.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, zIndex: 2 },
  panel: {
    position: 'absolute',
    top: scaleSize(8),
    right: scaleSize(12),
    width: scaleSize(252),
    height: scaleSize(190),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px rgba(0,0,0,0.12)',
    overflow: 'hidden',
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingHorizontal: scaleSize(28) },
  pressed: { backgroundColor: '#F5F6F8' },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
