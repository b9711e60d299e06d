/*
 * Shows the entries to the user's web shop and to his wallet in one card, each present only with
 * its right. With both, they share the width and a divider stands between them; a single one fills
 * the card and has room for more. ShopAndWallet works out what goes below and beside each title,
 * and Entry lays it out without knowing which of the two it draws.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Store from 'lucide-react-native/icons/store';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import type { Authenticate } from '@/core/api/Authenticate';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useCareMode } from './useCareMode';

interface Props {
  rights: Authenticate;
  isShopOpen: boolean;
}

/** The user's shop on the web and what he has earned, side by side where he has both. */
export function ShopAndWallet({ rights, isShopOpen }: Props) {
  const isCare = useCareMode();
  const { onlineShop: hasShop, mineModulesAgentwallet: hasWallet } = rights;
  // Without this an empty white card would remain, and it would also take up a gap among the cards
  // around it.
  if (!hasShop && !hasWallet) return null;

  // Decides the layout. With both rights the shop has its state below the title and nothing beside
  // it, and the wallet loses its arrow. With the shop alone the slogan goes below and the state
  // beside. With the wallet alone the arrow is shown.
  const areBoth = hasShop && hasWallet;
  // Made once and placed either below or beside the title, never in both places.
  const state = <ColorLabel text={isShopOpen ? '已开启' : '已关闭'} tone={isShopOpen ? 'green' : 'grey'} />;
  const promise = <Text style={[styles.note, isCare && styles.largeNote]}>开启Pelqo网店，打造客源流量池</Text>;
  return (
    <View style={styles.card}>
      {hasShop && (
        <Entry
          icon={Store}
          tone="blue"
          title="Pelqo网店"
          below={areBoth ? state : promise}
          beside={!areBoth && state}
          onPress={() => NavigationService.goPage({}, 'OnlineShop')}
        />
      )}
      {areBoth && <View style={[PublicStyles.columnSeparator, styles.divider]} />}
      {hasWallet && (
        <Entry
          icon={Wallet}
          tone="orange"
          title="钱包"
          beside={!areBoth && <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />}
          onPress={() => NavigationService.goPage({}, 'AgentWallet')}
        />
      )}
    </View>
  );
}

interface EntryProps {
  icon: PictureSource;
  tone: Tone;
  title: string;
  /**
   * Left out by the wallet, whose title then stands alone in the middle of the row's height.
   */
  below?: ReactNode;
  /**
   * May be false, as it is when both entries are shown; React draws nothing for it.
   */
  beside: ReactNode;
  onPress: () => void;
}

/**
 * Reads care mode itself for the title; whatever is passed in as below must bring its own larger
 * style, as the slogan does.
 */
function Entry({ icon, tone, title, below, beside, onPress }: EntryProps) {
  const isCare = useCareMode();
  return (
    <Pressable
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
    >
      <SoftIcon icon={icon} tone={tone} />
      <View style={styles.texts}>
        <Text style={[styles.title, isCare && styles.largeTitle]}>{title}</Text>
        {below}
      </View>
      {beside}
    </Pressable>
  );
}

/**
 * flex: 1 on the entries gives two of them equal halves and a single one the full width. The
 * margins of the divider keep it off the upper and lower edges of the card. minHeight lets an
 * entry grow when its texts need more lines.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  divider: { marginVertical: scaleSize(28) },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(128),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, alignItems: 'flex-start', gap: scaleSize(6) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  largeNote: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
