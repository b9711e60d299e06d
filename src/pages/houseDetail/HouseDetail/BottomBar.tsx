/*
 * Lays out the actions at the foot of the house page: narrow columns with an icon, then two wide
 * buttons. More and share are called directly, while the shop, address and contact actions return
 * promises and go through one shared busy runner. BarColumn is exported so that other bars can use
 * the same column.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Share2 from 'lucide-react-native/icons/share-2';
import Store from 'lucide-react-native/icons/store';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  clickMore: () => void;
  clickShare: () => void;
  /** Left out for those who have no web shop. */
  clickJoinShop?: () => Promise<unknown>;
  clickAddress: () => Promise<unknown>;
  clickContact: () => Promise<unknown>;
}

/** What is done with a house most. */
export function BottomBar({ clickMore, clickShare, clickJoinShop, clickAddress, clickContact }: Props) {
  const [, run] = useBusy();
  // Gives back a press handler, so nothing starts while rendering. A rejection ends here and shows
  // nothing; an action that wants its failure seen must report it itself.
  const once = (routine: () => Promise<unknown>) => () => void run(routine).catch(() => undefined);
  return (
    <View style={styles.bar}>
      <BarColumn icon={Ellipsis} text="更多" onPress={clickMore} />
      <BarColumn icon={Share2} text="分享" onPress={clickShare} />
      {clickJoinShop && <BarColumn icon={Store} text="加入网店" onPress={once(clickJoinShop)} />}
      <Button text="物业地址" onPress={once(clickAddress)} style={[styles.main, styles.pale]} textStyle={styles.blue} />
      <Button type="primary" text="联系业主" onPress={once(clickContact)} style={styles.main} />
    </View>
  );
}

/** An action of a page's bottom bar that stands beside its buttons. */
export const BarColumn = ({ icon, text, onPress }: { icon: PictureSource; text: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.column, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.T_666} />
    <Text style={styles.columnText}>{text}</Text>
  </Pressable>
);

/**
 * Shared by the bar and its columns, so that a column can be pressed over the bar's full height.
 */
const HEIGHT = scaleSize(98);

/**
 * The columns have a fixed width and the two main buttons share the rest evenly. Without the shop
 * column 116 units come free, its 100 and one gap of 16, so each button grows by 58.
 */
const styles = StyleSheet.create({
  // Fills the page's bar nearly from edge to edge.
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: HEIGHT,
    margin: scaleSize(-15),
  },
  column: { width: scaleSize(100), height: HEIGHT, alignItems: 'center', justifyContent: 'center', gap: scaleSize(4) },
  pressed: { opacity: 0.7 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  columnText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  main: { flex: 1, height: scaleSize(82) },
  pale: { backgroundColor: '#EAF2FD' },
  blue: { color: TEXT_COLOR.THEME },
});
