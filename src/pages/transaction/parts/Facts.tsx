import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { callNumber } from '@/component/shared/contact/callNumber';
import { LinkageBadge } from '@/component/shared/details/LinkageBadge';
import { isByLinkage } from '@/core/customerOrigins';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WarrantHouse, WarrantParty } from '@/services/warrantRecords';

export type FactRow = [label: string, value?: string | number | null, lines?: number];

/** What is known of something, line by line; "-" stands for the rest. */
const Facts = ({ rows }: { rows: FactRow[] }) => (
  <View>
    {rows.map(([label, value, lines]) => (
      <Cell key={label} title={`${label}:`} content={value || '-'} numberOfLines={lines} style={styles.row} />
    ))}
  </View>
);

/** Stands for a number that is not known. */
const NO_NUMBER = '——';

interface PartyProps {
  party?: WarrantParty;
  /** Who buys with the buyer has fewer facts. */
  isJoint?: boolean;
  isLinked?: boolean;
  /** Further facts that nobody has noted yet. */
  more?: string[];
}

/** Buyer or seller, who can be called. */
export function PartyFacts({ party, isJoint = false, isLinked = false, more = [] }: PartyProps) {
  const { name, tel, realTel } = party ?? {};
  const hasNumber = Boolean(tel) && tel !== NO_NUMBER;
  return (
    <View>
      <Cell title="姓名:" contentComponent={<Marked text={name} isLinked={isLinked} />} style={styles.row} />
      <Facts
        rows={[
          ...(isJoint ? [] : ([['性质'], ['性别', party?.sex]] as FactRow[])),
          ['国籍', party?.nationality],
          ['证件类型', party?.cardType],
          ['证件号码', party?.cardValue],
        ]}
      />
      <Cell
        title="联系电话:"
        content={tel || '-'}
        icon={hasNumber ? Phone : undefined}
        iconLabel={`拨打${name ?? ''}`}
        onIconPress={() => callNumber(realTel, { confirmText: '确认' })}
        style={styles.row}
      />
      <Facts rows={more.map((label) => [label])} />
    </View>
  );
}

/** A house by its number, and whether it belongs to the all-staff linkage programme. */
export const HouseFacts = ({ house, rows }: { house?: WarrantHouse; rows: FactRow[] }) => (
  <View>
    <Cell
      title="房源编号:"
      contentComponent={<Marked text={house?.houseCode} isLinked={isByLinkage(house?.refId)} />}
      style={styles.row}
    />
    <Facts rows={rows} />
  </View>
);

const Marked = ({ text, isLinked }: { text?: string; isLinked: boolean }) => (
  <View style={styles.marked}>
    <Text style={styles.value} numberOfLines={1}>
      {text || '-'}
    </Text>
    {isLinked && <LinkageBadge />}
  </View>
);

const styles = StyleSheet.create({
  row: { marginVertical: scaleSize(6) },
  marked: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
