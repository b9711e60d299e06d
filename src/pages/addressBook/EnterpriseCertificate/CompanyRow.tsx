/*
 * Draws one company as a card that can be pressed and whose look follows its certification.
 * Wording and colours come from `tagOf`, so the row settles only the form: a dot and plain text
 * where something is to be done, a bordered tag otherwise. A refused company gets the reason
 * beneath its name.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CompanyCertificate } from '@/services/certificationService';
import { REFUSED, tagOf } from '../parts/companyStates';
import { FailureReason } from '../parts/FailureReason';

interface Props {
  company: CompanyCertificate;
  onPress: () => void;
}

/**
 * `more` is nested in the text of the tag, so it runs on in the same line and inherits the font
 * size, but takes a colour of its own.
 */
export function CompanyRow({ company, onPress }: Props) {
  // A tag without a border colour is outlined in the colour of its text. The default can read
  // `color` only because that name is bound earlier in the same pattern, so keep `border` behind
  // it.
  const { text, color, isToDo, more, moreColor, border = color } = tagOf(company);
  return (
    <PressableCard style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {company.companyName}
        </Text>
        {isToDo && <View style={styles.dot} />}
        <Text style={[isToDo ? styles.toDo : [styles.tag, { borderColor: border }], { color }]}>
          {text}
          {more && <Text style={{ color: moreColor }}>{more}</Text>}
        </Text>
        <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
      </View>
      {company.certStatus === REFUSED && <FailureReason reason={company.failReson} style={styles.reason} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: scaleSize(108) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  toDo: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  tag: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(6),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
  },
  reason: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
