/*
 * Draws the card of one agent: the name with a call button, the five counts, and in the sixth cell
 * of the grid a link to the single orders. The link passes on the agent, the store, the days and
 * the search text, so that the order lists start from the same selection as the figures on the
 * card.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationAgentRow, OperationStoreRow } from '@/services/operationsRecords';
import { CallPhoneButton } from '../parts/CallPhoneButton';
import { CountGrid } from '../parts/CountGrid';
import { LabelValueRow } from '../parts/LabelValueRow';

interface Props {
  /**
   * An empty agentName is replaced by a space, which LabelValueRow prints as it is; an empty
   * string would bring up its text for missing data.
   */
  agent: OperationAgentRow;
  storeInfo: OperationStoreRow;
  /** Of the figures, which the orders behind them keep to. */
  days: string[];
  searchText: string;
}

/** What an agent has brought, with the way to the single orders. */
export const AgentRow = ({ agent, storeInfo, days, searchText }: Props) => (
  <View style={styles.card}>
    <View style={styles.mark} />
    <LabelValueRow
      title="经纪人"
      content={agent.agentName || ' '}
      rightView={agent.agentPhone && <CallPhoneButton cellPhone={agent.agentPhone} />}
      contain={styles.name}
    />
    <CountGrid counts={agent} color={TEXT_COLOR.THEME}>
      <Pressable
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        onPress={() => NavigationService.goPage({ item: agent, storeInfo, days, searchText }, 'SingleAgentDetails')}
        accessibilityRole="button"
      >
        <Text style={styles.linkText}>查看明细</Text>
        <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      </Pressable>
    </CountGrid>
  </View>
);

/**
 * Counted once in AGENT_ROW and taken off the card's height again: 311 units for the row are 20 of
 * margin and 291 of card.
 */
const GAP = scaleSize(20);

/** With the gap above it. */
export const AGENT_ROW = scaleSize(311);

/**
 * The list is told AGENT_ROW as the height of a row, so a change of the card's height or top
 * margin has to be made there as well. The name sets marginTop to 0 to undo the margin that
 * LabelValueRow gives its rows.
 */
const styles = StyleSheet.create({
  card: {
    height: AGENT_ROW - GAP,
    marginTop: GAP,
    marginHorizontal: scaleSize(24),
    paddingTop: scaleSize(28),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  mark: {
    position: 'absolute',
    top: scaleSize(34),
    left: 0,
    width: scaleSize(6),
    height: scaleSize(28),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
  name: { marginTop: 0, marginBottom: scaleSize(24) },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%', height: '100%' },
  pressed: { opacity: 0.6 },
  linkText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
