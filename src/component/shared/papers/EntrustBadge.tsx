/*
 * Shows the name of an entrust's type as a small coloured badge. It renders nothing unless the
 * entrust is signed on paper, its examination status is 1 and the dictionary has a name for its
 * type. The status is compared strictly, so a "1" that came as text would show no badge.
 */
import { StyleSheet, Text } from 'react-native';
import { delegateTypeEnum, nameOf, SIGNED_ON_PAPER } from '@/core/entrustDictionaries';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WrittenEntrustState } from '@/services/entrustRecords';

const REVIEWED = 1;
/**
 * Affects the colours alone: this type is orange, any other named one has the theme's colour.
 */
const FIDELITY = 1;

/** What a reviewed entrust on paper promises the owner; stands beside its title. */
export function EntrustBadge({ entrust }: { entrust: WrittenEntrustState }) {
  const { delegateType, examinationStatus, type } = entrust;
  const name = nameOf(delegateTypeEnum, type);
  if (delegateType !== SIGNED_ON_PAPER || examinationStatus !== REVIEWED || !name) return null;
  return <Text style={[styles.badge, type === FIDELITY ? styles.fidelity : styles.insured]}>{name}</Text>;
}

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
  },
  fidelity: { color: TEXT_COLOR.TEXT_ORANGE_COLOR, backgroundColor: '#FFF1EA' },
  insured: { color: TEXT_COLOR.THEME, backgroundColor: '#EAF2FC' },
});
