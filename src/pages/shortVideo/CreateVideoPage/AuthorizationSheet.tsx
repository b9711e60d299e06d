/*
 * Offers one row per platform in a bottom sheet and starts the binding for the row that is
 * pressed. The sheet keeps no record of the choice: the key goes straight to bindAccount, together
 * with the callbacks for a bound account and for closing. Whether it is open is the parent's
 * state.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { PlatformIcon } from '@/component/shared/media/PlatformIcon';
import { platformOf } from '@/component/shared/media/videoPlatforms';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { bindAccount } from '../parts/bindAccount';

/**
 * The key picks the icon and is what bindAccount receives, so a new platform must be known to
 * both. The const assertion keeps the keys as literals instead of plain strings.
 */
const authorizationList = [
  { key: 'dy', text: '一键授权抖音' },
  { key: 'ks', text: '一键授权快手' },
] as const;

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** The user has one more account. */
  onBound: () => unknown;
}

/** Asks at which platform the user has the account that he wants to bind. */
export function AuthorizationSheet({ isOpen, onClose, onBound }: Props) {
  // One run serves all rows, so the bindings of both platforms go through the same busy state.
  const [, run] = useBusy();
  return (
    <TitledSheet isOpen={isOpen} title="授权平台" onClose={onClose}>
      {authorizationList.map(({ key, text }) => (
        <Pressable
          key={key}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() => run(() => bindAccount(key, onBound, onClose))}
          accessibilityRole="button"
        >
          <PlatformIcon platform={platformOf(key)} size={52} />
          <Text style={styles.text}>{text}</Text>
        </Pressable>
      ))}
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    height: scaleSize(100),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});
