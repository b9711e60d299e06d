/*
 * Shows the shop's houses as one swipeable page per kind, with tabs above and a button for adding
 * a house. The chosen kind is not stored here: tabs and pager both report an index through
 * `change`, and the parent's `houseTypeIndex` then sets both, which keeps them in step.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import QrCode from 'lucide-react-native/icons/qr-code';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ShopHouseKind } from '@/services/onlineShopService';
import { houseKinds } from '../parts/houseKinds';
import { ShopHouseList } from './ShopHouseList';

interface Props {
  /**
   * Governs the row for the shop's code alone; the lists and the add button stay while the shop is
   * closed.
   */
  isOpen: boolean;
  /**
   * Serves as a kind and also as the index of the tab and the page.
   */
  houseTypeIndex: ShopHouseKind;
  onHouseType: (kind: ShopHouseKind) => void;
}

/**
 * Each value must equal its position, because `change` turns a position into a kind while
 * `houseTypeIndex` goes back as a position. The captions in `houseKinds` have to follow the same
 * order.
 */
const kinds: ShopHouseKind[] = [0, 1, 2];

/** The houses of the shop, and the way to its code. */
export function ShopHouses({ isOpen, houseTypeIndex, onHouseType }: Props) {
  const change = (index: number) => onHouseType(kinds[index]);
  // Takes the kind as an argument because there are two callers: the button in the strip adds to
  // the chosen kind, an empty list to its own.
  const add = (houseType: ShopHouseKind) => NavigationService.goPage({ houseType }, 'AddHouse');
  return (
    <View style={styles.all}>
      {isOpen && (
        <MenuRow title="网店二维码" icon={QrCode} onPress={() => NavigationService.goPage({}, 'ShopQRcode')} />
      )}
      <View style={styles.strip}>
        <CaptionTabs captions={houseKinds} index={houseTypeIndex} onChange={change} style={styles.kinds} />
        <Pressable
          style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          onPress={() => add(houseTypeIndex)}
          accessibilityRole="button"
        >
          <CirclePlus size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
          <Text style={styles.addText}>添加房源</Text>
        </Pressable>
      </View>
      <SwipePager
        index={houseTypeIndex}
        onChange={change}
        pages={kinds.map((each) => ({
          key: each,
          content: <ShopHouseList kind={each} onAdd={() => add(each)} />,
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  kinds: { flex: 1, marginRight: scaleSize(40) },
  add: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), paddingVertical: scaleSize(12) },
  pressed: { opacity: 0.6 },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
