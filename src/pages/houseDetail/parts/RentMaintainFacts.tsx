/*
 * Shows what a home to let offers: a row for furniture, a row for appliances, then the terms as
 * labelled facts. Both rows run through their whole dictionary and not through the record, so what
 * is lacking is listed as well, with a cross and in another colour. codesOf turns the fields of
 * the record into lists of codes, and an entry whose key is among them gets a tick.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnmfitment, returnWatchTime } from '@/core/utils/houseDictionaries';
import { codesOf } from '@/core/utils/labels';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';
import { Fact, Facts } from './Facts';

/** What a home to let comes with, and on which terms. */
export const RentMaintainFacts = ({ record }: { record: KeyMaintenanceRecord }) => (
  <>
    <Furnishing label="家具：" entries={MULSELECTLIST.furnitures} present={codesOf(record.furnitures)} />
    <Furnishing label="家电：" entries={MULSELECTLIST.appliances} present={codesOf(record.appliances)} />
    <Facts>
      <Fact label="装修情况" value={returnmfitment(record.decorationState)} />
      <Fact label="装修年份" value={record.decorationTime} />
      <Fact label="租期要求" value={record.rentPeriodF} />
      <Fact label="付款方式" value={record.paymentF} />
      <Fact isWide label="可入住时间" value={record.rentTime} />
      <Fact isWide label="可看时间" value={returnWatchTime(record.inspectType)} />
    </Facts>
  </>
);

interface FurnishingProps {
  label: string;
  /**
   * Typed after the furnitures but used for the appliances too, so entries of both dictionaries
   * need the same shape.
   */
  entries: typeof MULSELECTLIST.furnitures;
  /**
   * Codes as strings. One that has no entry in the dictionary is not shown.
   */
  present: string[];
}

const Furnishing = ({ label, entries, present }: FurnishingProps) => (
  <View style={styles.furnishing}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.entries}>
      {entries.map(({ key, value }) => {
        // includes compares strictly, so the key is made a string first: the number 3 would not be
        // found in ['3'], while '3' is.
        const isHave = present.includes(String(key));
        // Needs its capital letter, since JSX takes a lower-case name for a built-in element.
        const Mark = isHave ? Check : X;
        return (
          <View key={key} style={styles.entry} accessibilityLabel={`${isHave ? '有' : '无'}${value}`}>
            <Mark
              size={scaleSize(28)}
              color={isHave ? TEXT_COLOR.T_3CB298 : TEXT_COLOR.TEXT_X_COLOR}
              strokeWidth={2.5}
            />
            <Text style={[styles.name, !isHave && styles.missing]}>{value}</Text>
          </View>
        );
      })}
    </View>
  </View>
);

/**
 * The fixed width of an entry makes wrapped lines stand in columns, whatever the length of the
 * names. missing follows name in the style array and so overrides its colour.
 */
const styles = StyleSheet.create({
  furnishing: { flexDirection: 'row' },
  label: { width: scaleSize(100), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  entries: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(14) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6), width: scaleSize(144) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_BLACK_COLOR },
  missing: { color: TEXT_COLOR.TEXT_X_COLOR },
});
