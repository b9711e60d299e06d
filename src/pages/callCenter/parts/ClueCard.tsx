/*
 * Draws a clue as a card whose height is known from its facts before anything is laid out. The
 * count of text lines feeds both the exported height function and the card's own style, so a list
 * that places rows by the one gets cards that fit the other. This holds only as long as the
 * constants, the styles and the one-line limit on each text agree.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export type CardFact = readonly [label: string, value: string | undefined, kind?: 'wide' | 'price'];

export interface CardAction {
  text: string;
  type?: ButtonProps['type'];
  line?: boolean;
  onPress: () => void;
}

interface Props {
  title?: string;
  /** At the right of the title. */
  state?: ReactNode;
  /** Two stand on a line, unless one is wide. */
  facts: readonly CardFact[];
  actions: readonly CardAction[];
  onPress?: () => void;
}

const LINE = scaleSize(38);
const GAP = scaleSize(16);
/** All but the facts, with the gap to the next row. */
const REST = scaleSize(182);

/**
 * A wide fact takes a line, and the others share lines in pairs, an odd one rounding up: five
 * facts with one wide give 1 + ceil(4 / 2) = 3. The count ignores order, so an even number of
 * narrow facts must stand before a wide one; narrow, wide, narrow would count as 2 but wrap onto
 * 3.
 */
const linesOf = (facts: readonly CardFact[]) => {
  const wide = facts.filter(([, , kind]) => kind === 'wide').length;
  return wide + Math.ceil((facts.length - wide) / 2);
};

/** Rows of a known height are placed without being measured. */
export const clueCardHeight = (facts: readonly CardFact[]) => REST + linesOf(facts) * LINE;

/** A row of the call centre: small enough for three on a screen. */
export function ClueCard({ title, state, facts, actions, onPress }: Props) {
  // Labels serve as keys and must differ within a card. An empty value shows as a dash, and a
  // price gets its colour only when it reads as a number above zero.
  const about = (
    <>
      <View style={styles.top}>
        <Text style={styles.title} numberOfLines={1}>
          {title || '-'}
        </Text>
        {state}
      </View>
      <View style={styles.facts}>
        {facts.map(([label, value, kind]) => (
          <Text key={label} style={[styles.fact, kind === 'wide' && styles.wide]} numberOfLines={1}>
            <Text style={styles.label}>{label.endsWith(':') ? `${label} ` : label}</Text>
            <Text style={kind === 'price' && Number(value) > 0 && styles.price}>{value || '-'}</Text>
          </Text>
        ))}
      </View>
    </>
  );
  // The computed height includes the gap below, which is the card's bottom margin, so it is taken
  // off here. The buttons stand outside the pressable part and keep their own presses.
  return (
    <View style={[styles.card, { height: clueCardHeight(facts) - GAP }]}>
      {onPress ? (
        <PressableCard style={({ pressed }) => pressed && styles.pressed} onPress={onPress}>
          {about}
        </PressableCard>
      ) : (
        about
      )}
      <View style={styles.actions}>
        {actions.map((action) => (
          <Button key={action.text} size="small" {...action} style={styles.action} textStyle={styles.actionText} />
        ))}
      </View>
    </View>
  );
}

/**
 * A changed height here must be carried into REST: 16 gap, 20 top padding, 48 title, 4 and 10
 * around the facts, 24 padding and 56 button make 178 of its 182, and the border comes out of the
 * rest. The auto margin takes up what is left.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(20),
    marginBottom: GAP,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(48) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: scaleSize(4), marginBottom: scaleSize(10) },
  fact: { width: '50%', fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: LINE, color: TEXT_COLOR.TITLE },
  wide: { width: '100%' },
  label: { color: TEXT_COLOR.T_999 },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  actions: {
    marginTop: 'auto',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: scaleSize(16),
    paddingVertical: scaleSize(12),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  action: { width: scaleSize(144), height: scaleSize(56) },
  actionText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
});
