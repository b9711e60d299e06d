/*
 * Draws a card for each group of clauses in clauseGroups, with the sentences broken into letters
 * and number inputs that wrap together. The inputs show what the contract value holds under the
 * key of their part, and a change goes out under that same key. Text that WHOLE refuses is not
 * reported, so the value stays as it was. Each card also bears its title as a slanted stamp.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FormCard } from '@/component/shared/forms/FormCard';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractValue } from '../parts/rentDraft';
import { clauseGroups } from './leaseFields';

interface Props {
  /**
   * All values of the contract; a number not entered yet shows as empty.
   */
  value: ContractValue;
  /**
   * Gets one key at a time, to be merged into the others.
   */
  onChange: (values: ContractValue) => void;
}

/**
 * Lets the empty text through, or the last digit could not be erased. 12 passes; 0, 05 and 1.5 do
 * not.
 */
const WHOLE = /^([1-9]\d*)?$/;

/** What follows from ending or breaking the lease: sentences with numbers to fill in. */
export const BreachClauses = ({ value, onChange }: Props) =>
  clauseGroups.map(({ title, clauses }) => (
    <FormCard key={title} title={title} required>
      {clauses.map(({ party, parts }) => (
        <View key={party} style={styles.clause}>
          <Text style={styles.party}>{party}</Text>
          <View style={styles.sentence}>
            {parts.map((part) =>
              typeof part === 'string' ? (
                // Each letter for itself, so that the sentence breaks like a text.
                [...part].map((letter, index) => (
                  <Text key={part + index} style={styles.text}>
                    {letter}
                  </Text>
                ))
              ) : (
                <TextInput
                  key={part.key}
                  style={styles.number}
                  value={String(value[part.key] ?? '')}
                  onChangeText={(text) => WHOLE.test(text) && onChange({ [part.key]: text })}
                  keyboardType="number-pad"
                  maxLength={5}
                  accessibilityLabel={part.missing}
                />
              ),
            )}
          </View>
        </View>
      ))}
      <View style={styles.stamp}>
        <Text style={styles.stampText}>{title}</Text>
      </View>
    </FormCard>
  ));

/**
 * Higher than the 52 of a number input, so that wrapped lines are equally tall with and without
 * one.
 */
const LINE = scaleSize(60);

/**
 * The stamp lies over the card, outside its layout, and lets touches through to the inputs below
 * it.
 */
const styles = StyleSheet.create({
  clause: {
    gap: scaleSize(8),
    paddingVertical: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  party: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.T_666 },
  number: {
    width: scaleSize(96),
    height: scaleSize(52),
    marginHorizontal: scaleSize(12),
    padding: 0,
    borderRadius: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  stamp: {
    position: 'absolute',
    right: scaleSize(24),
    top: scaleSize(20),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(2),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(8),
    borderColor: TEXT_COLOR.TEXT_E64340_COLOR,
    opacity: 0.35,
    transform: [{ rotate: '-12deg' }],
    pointerEvents: 'none',
  },
  stampText: { fontSize: setSpText(22), color: TEXT_COLOR.TEXT_E64340_COLOR },
});
