/*
 * Shows one account of a company: its kind and badges at the top, a dashed line, then bank, holder
 * and number. The number in `houseType` picks the badge and also decides whether the bank's branch
 * is listed. The kind is named through `accountEnum`, where `accountType` is the index.
 */
import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import type { CompanyAccount } from '@/services/expansionService';
import { FactList, FactRow } from '../details/FactRow';
import { accountEnum } from './accountKinds';

const NO_DATA = '暂无数据';
/**
 * Both the key of a badge and the test for the branch row, so the two cannot drift apart.
 */
const FOR_NEW_HOMES = 2;

/**
 * Other numbers have no entry and get no badge. The `Record` type does not show that a lookup can
 * fail, so the check where `marks` is built has to stay.
 */
const badges: Record<number, { text: string; color: string; ground: string }> = {
  1: { text: '二手/租赁', color: TEXT_COLOR.THEME, ground: '#EAF2FD' },
  [FOR_NEW_HOMES]: { text: '新房', color: '#1F9A80', ground: '#E6F5F0' },
};
const chosen = { text: '默认', color: '#E0782F', ground: '#FDF1E8' };

/**
 * Type 2 gives "对公账号", and an unknown type "暂无数据". With a label the name is appended to it, and an
 * unknown type leaves the label alone. An empty label still counts as given.
 */
const kindOf = ({ accountType }: CompanyAccount, label?: string) =>
  label === undefined ? (accountEnum[accountType] ?? NO_DATA) : label + (accountEnum[accountType] ?? '');

/** Where a company is paid, and for what. */
export function AccountCard({ account, kindLabel }: { account: CompanyAccount; kindLabel?: string }) {
  const { houseType } = account;
  // Holds at most one badge of each sort, the default one first, so the texts differ and can serve
  // as keys.
  const marks = [...(account.isDefault ? [chosen] : []), ...(badges[houseType] ? [badges[houseType]] : [])];
  // The labels are the keys of the rows and must differ. An empty value is replaced by `NO_DATA`
  // only when the row is drawn.
  const facts = [
    ['开户行', account.openBank],
    ...(isCode(houseType, FOR_NEW_HOMES) ? [['开户支行', account.bankSubName]] : []),
    ['开户名', account.name],
    ['开户账号', account.account],
  ];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Landmark size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        <Text style={styles.kind}>{kindOf(account, kindLabel)}</Text>
        {marks.map(({ text, color, ground }) => (
          <Text key={text} style={[styles.badge, { color, backgroundColor: ground }]}>
            {text}
          </Text>
        ))}
      </View>
      <View style={styles.strip} />
      <FactList>
        {facts.map(([label, value]) => (
          <FactRow key={label} label={label} value={value || NO_DATA} style={styles.fact} />
        ))}
      </FactList>
    </View>
  );
}

/**
 * `overflow: 'hidden'` on `badge` is there for iOS, where a `Text` does not otherwise clip its
 * background to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(28), backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), paddingBottom: scaleSize(24) },
  kind: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  badge: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
  },
  fact: { marginVertical: scaleSize(12) },
  strip: {
    marginBottom: scaleSize(8),
    borderTopWidth: pixelRatio(1),
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
});
