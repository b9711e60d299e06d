/*
 * Fills the space under an empty search field with two blocks of chips: past searches of one house
 * kind, and popular estates loaded from the server. A tap on a past search hands over plain text,
 * a tap on a popular estate the whole row, so that its id is not lost. A block without entries is
 * left out. The history is read from searchHistory at each render and not held in state, so a
 * change to it shows once something makes the component render again.
 */
import Flame from 'lucide-react-native/icons/flame';
import Trash from 'lucide-react-native/icons/trash-2';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { houseApi } from '@/services/houseService';
import { searchHistory } from './searchHistory';
import { type HouseKindNumber, nameOf, type Suggestion } from './suggestions';

interface Props {
  kind: HouseKindNumber;
  onSearch: (text: string) => void;
  onChoose: (row: Suggestion) => void;
}

/** What stands under an empty search field. */
export function HistoryAndHot({ kind, onSearch, onChoose }: Props) {
  // The number itself is not used. Raising it forces a render, because React does not notice that
  // the stored history was cleared.
  const [, redraw] = useState(0);
  // Read anew on the way back from the results, which have added an entry.
  useIsShown();
  const history = searchHistory.of(kind);
  // An empty list stands in until there is data, so the block stays away instead of showing a
  // title with nothing under it.
  const { data: hot = [] } = useLoad(() => houseApi.getHotEstates(kind), [kind]);

  const clearKeywordsDeviceStorage = () => {
    searchHistory.clear(kind);
    redraw((count) => count + 1);
  };

  // With "handled", a tap on a chip works at once while the keyboard is open; by default the first
  // tap would just close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {history.length > 0 && (
        <Block
          title="搜索历史"
          right={<IconButton icon={Trash} label="清空搜索历史" size={32} onPress={clearKeywordsDeviceStorage} />}
        >
          {history.map((text) => (
            <Chip key={text} text={text} onPress={() => onSearch(text)} />
          ))}
        </Block>
      )}
      {hot.length > 0 && (
        <Block
          title={kind === 3 ? '热门楼盘' : '热门小区'}
          icon={<Flame size={scaleSize(32)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} />}
        >
          {hot.map((row) => (
            <Chip key={row.id} text={nameOf(row)} onPress={() => onChoose(row)} />
          ))}
        </Block>
      )}
    </ScrollView>
  );
}

interface BlockProps {
  title: string;
  icon?: ReactNode;
  right?: ReactNode;
  children: ReactNode;
}

/**
 * The title takes the free width, which pushes `right` to the far edge.
 */
const Block = ({ title, icon, right, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.head}>
      {icon}
      <Text style={styles.title}>{title}</Text>
      {right}
    </View>
    <View style={styles.chips}>{children}</View>
  </View>
);

const Chip = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable style={styles.chip} onPress={onPress} accessibilityRole="button">
    <Text style={styles.text} numberOfLines={1}>
      {text}
    </Text>
  </Pressable>
);

/**
 * Also the measure for the width of a chip: 8 * SMALL has room for about eight Chinese characters,
 * and longer text ends in an ellipsis on its one line.
 */
const SMALL = setSpText(24);

const styles = StyleSheet.create({
  page: { paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(48) },
  block: { gap: scaleSize(24), paddingTop: scaleSize(36) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: { flex: 1, fontSize: setSpText(28), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(20) },
  chip: {
    justifyContent: 'center',
    height: scaleSize(60),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(30),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  text: { maxWidth: 8 * SMALL, fontSize: SMALL, color: TEXT_COLOR.T_666 },
});
