/*
 * Shows the user's tools in a titled card, as a grid of tiles or, in care mode, as a list of rows
 * with larger texts. Both forms draw the same MineTool with its icon, name, optional count and
 * open action, and share one spoken label. Which tools there are is decided by the caller; an
 * empty list draws nothing at all, not even the title.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MineTool } from './mineTools';
import { useCareMode } from './useCareMode';

/** Tiles, or rows with large texts. */
export function MineToolsGrid({ tools }: { tools: MineTool[] }) {
  // Switches the card's padding, the wrapping container and the kind of item together. The name
  // serves as key in both forms, so two tools in one list must not share a name.
  const isCare = useCareMode();
  if (!tools.length) return null;
  return (
    <TitledCard title="我的工具" style={[styles.card, isCare && styles.rows]}>
      <View style={!isCare && styles.tiles}>
        {tools.map((tool) => (isCare ? <Row key={tool.name} {...tool} /> : <Tile key={tool.name} {...tool} />))}
      </View>
    </TitledCard>
  );
}

/**
 * The accessibility label replaces the texts inside the button, so the count has to be part of it.
 * A tool "合同" with a count of 3 reads "合同，3"; with 0 or no count it reads "合同".
 */
const labelOf = ({ name, count }: MineTool) => (count ? `${name}，${count}` : name);

/**
 * The comparison with null matters: a bare tool.count && … would yield the number 0, which React
 * Native cannot render outside a Text.
 */
const Tile = (tool: MineTool) => (
  <Pressable
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    onPress={tool.open}
    accessibilityRole="button"
    accessibilityLabel={labelOf(tool)}
  >
    <Picture source={tool.icon} style={styles.icon} color={tool.color} />
    <Text style={styles.name} numberOfLines={1}>
      {tool.name}
    </Text>
    {tool.count ? <UnreadBadge value={tool.count} containerStyle={styles.tileBadge} textStyle={styles.count} /> : null}
  </Pressable>
);

/**
 * The name has no line limit here, unlike in a tile, so a long one wraps instead of being cut.
 */
const Row = (tool: MineTool) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={tool.open}
    accessibilityRole="button"
    accessibilityLabel={labelOf(tool)}
  >
    <Picture source={tool.icon} style={styles.icon} color={tool.color} />
    <Text style={styles.largeName}>{tool.name}</Text>
    {tool.count ? <UnreadBadge value={tool.count} containerStyle={styles.rowBadge} textStyle={styles.count} /> : null}
    <ChevronRight size={scaleSize(48)} color={TEXT_COLOR.T_CCC} />
  </Pressable>
);

/**
 * At 25% width four tiles fill a line and a fifth starts the next. Both badges are positioned
 * absolutely and so do not shift the icon or the name. In a row the badge stands 72 from the
 * right, which leaves 72 - 48 = 24 between it and the arrow.
 */
const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(16) },
  rows: { paddingBottom: 0 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(24) },
  tile: { width: '25%', height: scaleSize(101), alignItems: 'center', justifyContent: 'space-between' },
  pressed: { opacity: 0.6 },
  icon: { width: scaleSize(56), height: scaleSize(56) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TITLE },
  tileBadge: { position: 'absolute', top: -scaleSize(8), left: '58%' },
  count: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(112),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  largeName: { flex: 1, marginLeft: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, color: TEXT_COLOR.TITLE },
  rowBadge: { position: 'absolute', right: scaleSize(72) },
});
