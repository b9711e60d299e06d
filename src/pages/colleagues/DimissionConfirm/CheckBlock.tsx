/*
 * Draws one item of the leave check as a title with result lines below it. Parts of the item get a
 * line each, with the count set apart by resultPieces; an item without parts gets a single line
 * from its own result. Result draws both kinds, so icon and colours stay alike.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { QuitCheckItem } from '@/services/rosterService';
import { resultPieces } from './quitChecks';

const PASSED = '#009A78';
/**
 * Colours the count of a failed part as well as its icon.
 */
const FAILED = '#EA1E1B';

/** One sort of work, with what is left of it. */
export const CheckBlock = ({
  item: { pendingInfo, roles, adopt, result, agentResult = [] },
}: {
  /**
   * agentResult may be missing or empty; in both cases the item's own adopt and result make the
   * line.
   */
  item: QuitCheckItem;
}) => (
  <View style={styles.block}>
    <Text style={styles.title}>
      {`${pendingInfo}：`}
      <Text style={styles.roles}>{roles}</Text>
    </Text>
    {agentResult.map((part, index) => {
      // With num 3, '还有%n%套房源' gives '还有', '3' and '套房源'. A text without "%" comes back whole in
      // before, with count and after empty.
      const { before, count, after } = resultPieces(part);
      return (
        <Result key={index} isPassed={Boolean(part.adopt)}>
          {before}
          <Text style={{ color: part.adopt ? TEXT_COLOR.TITLE : FAILED }}>{count}</Text>
          {after}
        </Result>
      );
    })}
    {!agentResult.length && <Result isPassed={Boolean(adopt)}>{result}</Result>}
  </View>
);

/**
 * Takes children rather than a string, because a part's text holds a nested Text with a colour of
 * its own.
 */
function Result({ isPassed, children }: { isPassed: boolean; children: ReactNode }) {
  const Icon = isPassed ? CircleCheck : CircleX;
  return (
    <View style={styles.line}>
      <Icon size={scaleSize(32)} color={isPassed ? PASSED : FAILED} />
      <Text style={styles.result}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  roles: { fontWeight: FONT_WEIGHT },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  result: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
