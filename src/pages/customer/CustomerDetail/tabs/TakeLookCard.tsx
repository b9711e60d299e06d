/*
 * Sums up one take-look: its time and number of houses, the first houses with the feedback on
 * each, and the conclusion. The card only displays; asking for confirmation and sending are left
 * to the handler it is given. A record with ledBy set names that person and says that only they
 * may change it, and so gets no button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Text } from '@/component/PQComponent/Text';
import { TakeLookHouseCard } from '@/component/shared/customers/TakeLookHouseCard';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { feedbackName } from '@/core/takeLookFeedback';
import type { TakeLookRecord } from '@/services/customerRecords';

interface Props {
  /**
   * houseResourceVOList and takeLookEnd are read without a check, so both must be present; an
   * empty list of houses is fine and shows as 共0套.
   */
  look: TakeLookRecord;
  /**
   * Left out for those who may only read. Even when it is given, the button is withheld if ledBy
   * is set.
   */
  onInvalidate?: () => void;
}

/**
 * Limits the house cards but not the count: a take-look of five houses says 共5套 above two cards.
 */
const SHOWN_HOUSES = 2;

/** A take-look in short: its first houses stand for all. */
export function TakeLookCard({ look, onInvalidate }: Props) {
  const houses = look.houseResourceVOList;
  // The end keeps only its last five characters, which relies on it closing with hours and
  // minutes: "2024-05-01 10:00" and "2024-05-01 11:30" read "2024-05-01 10:00-11:30".
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.time}>{`${look.takeLookStart}-${look.takeLookEnd.slice(-5)}`}</Text>
        <Text style={styles.count}>{`共${houses.length}套`}</Text>
      </View>
      {houses.slice(0, SHOWN_HOUSES).map((house) => (
        <View key={house.houseId} style={styles.house}>
          <TakeLookHouseCard
            house={house}
            isForSale={look.takeLookType === 0}
            right={<Text style={styles.count}>{feedbackName(house.feedback)}</Text>}
          />
        </View>
      ))}
      <View style={styles.line}>
        <Text style={styles.conclusion} numberOfLines={2}>
          {look.conclusion}
        </Text>
        {onInvalidate && !look.ledBy && <Button size="small" type="default" line text="无效" onPress={onInvalidate} />}
      </View>
      {look.ledBy && <Text style={styles.count}>{`带看人：${look.ledBy}，仅本人可修改`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: scaleSize(20) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  time: { fontSize: setSpText(28), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  count: { fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
  house: { minHeight: scaleSize(164) },
  conclusion: { flex: 1, fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
});
