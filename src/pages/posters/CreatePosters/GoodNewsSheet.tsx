/*
 * Lays a deal's date, agent, store, estate, kind and amount over a background picture, in one View
 * that the caller's ref can reach. The background fills the sheet and is drawn first, so the logos
 * and texts lie on top of it; the texts follow one another in a centred column whose margins fix
 * where they land. The colours come with the background, and the date has one of its own.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import { numberFormat } from '@/core/utils/money';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ContractDetailRecord } from '@/services/contractRecords';
import type { CommissionSplitEntry, PosterBackground } from '@/services/postersService';

interface Props {
  ground: PosterBackground;
  logos: ReactNode;
  contract?: Partial<ContractDetailRecord>;
  /** Who looks after the house. */
  maintainer?: CommissionSplitEntry;
  ref?: Ref<View>;
}

/**
 * Second-hand is tested first, so a text naming both kinds gives 二手房源. Whatever names neither, an
 * undefined business included, gives 租赁房源.
 */
function kindOf(business = '') {
  if (business.includes('二手')) return '二手房源';
  return business.includes('新房') ? '新房房源' : '租赁房源';
}

/** A deal with who made it, over a festive picture. */
export function GoodNewsSheet({ ground, logos, contract = {}, maintainer, ref }: Props) {
  const { imageUrl, dateColor, textColor } = ground;
  // Without a textColor this is undefined, which React Native skips in a style array, leaving the
  // default text colour.
  const colour = textColor ? { color: textColor } : undefined;
  // collapsable={false} keeps a native view behind the ref on Android, where views may otherwise
  // be flattened away. The maintainer's line is left out whole when there is no name to print.
  return (
    <View ref={ref} collapsable={false} style={styles.poster}>
      <NetworkPicture uri={imageUrl + watermark.default.m} style={StyleSheet.absoluteFill} />
      {logos}
      <Text style={[styles.date, dateColor ? { color: dateColor } : undefined]}>
        {splitStrings(contract.createTime)}
      </Text>
      <Text style={[styles.agent, colour]}>{contract.createBy}</Text>
      <Text style={[styles.line, colour]}>{`-${contract.storeName ?? ''}-`}</Text>
      <Text style={[styles.rule, colour]}>{'-'.repeat(42)}</Text>
      <Text style={[styles.line, styles.bold, colour]}>{contract.estateName}</Text>
      <Text style={[styles.line, colour]}>{`「${kindOf(contract.business)}」`}</Text>
      <Text style={[styles.amount, colour]}>{`GMV：${numberFormat(contract.salePrice)}元`}</Text>
      {Boolean(maintainer?.userName) && (
        <Text style={[styles.maintainer, colour]}>
          {`「维护人」${maintainer?.userName} -${maintainer?.storeName ?? ''}`}
        </Text>
      )}
    </View>
  );
}

/**
 * The poster keeps the ratio 750 to 1410: a width of 562 gives a height of 562 × 1410 / 750, about
 * 1057, before scaling.
 */
const WIDTH = scaleSize(562);
const large = { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, lineHeight: scaleSize(52), fontWeight: FONT_WEIGHT } as const;

const styles = StyleSheet.create({
  poster: { alignItems: 'center', width: WIDTH, height: (WIDTH * 1410) / 750, overflow: 'hidden' },
  // Both keep their room when the contract does not name them.
  date: {
    minHeight: scaleSize(42),
    marginTop: scaleSize(280),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(42),
  },
  agent: { ...large, minHeight: scaleSize(52), marginTop: scaleSize(290) },
  line: { marginTop: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, lineHeight: scaleSize(42) },
  bold: { fontWeight: FONT_WEIGHT },
  rule: { marginTop: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: scaleSize(26) },
  amount: { ...large, marginTop: scaleSize(8) },
  maintainer: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    lineHeight: scaleSize(28),
    fontWeight: FONT_WEIGHT,
    textDecorationLine: 'underline',
  },
});
