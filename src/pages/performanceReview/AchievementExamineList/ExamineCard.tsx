/*
 * Draws one row of the list of splits: the head of the contract, a few facts and who handed the
 * split in. Pressing it opens the detail of that split. The exported height is shared with the
 * list, which must know it without measuring a row.
 */
import { StyleSheet, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { PersonCell } from '@/component/shared/contracts/ContractCard';
import { ContractHead } from '@/component/shared/contracts/ContractHead';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ExamineRow } from '@/services/commissionExamineService';

/** Design units. */
export const EXAMINE_ROW = 560;

/** A contract whose split is to be judged. */
export function ExamineCard({ row }: { row: ExamineRow }) {
  const { contractId, examineId } = row;
  // The detail loads by contractId and sends the examineId with a decision, so both have to go
  // along.
  const open = () => NavigationService.goPage({ contractId, examineId }, 'AchievementExamineDetail');
  // The fallback text also replaces an empty string, not just null or undefined.
  return (
    <PressableCard holdsButton style={styles.place} onPress={open}>
      <View style={styles.card}>
        <ContractHead contract={row} />
        <View>
          <Cell title="楼盘名称：" content={row.estateName || '暂无数据'} />
          <Cell title="签约日期：" content={row.signTime || '暂无数据'} />
          <Cell title="店组：" content={row.groupName || '暂无数据'} />
          <PersonCell title="业绩提交人：" name={row.examineCreateBy} phone={row.submitterCellPhone} />
        </View>
      </View>
    </PressableCard>
  );
}

/**
 * The height includes the gap above the card: of 560 units 16 are padding and 544 are left for the
 * card. Changing the gap therefore needs no change in the list.
 */
const styles = StyleSheet.create({
  place: { height: scaleSize(EXAMINE_ROW), paddingTop: scaleSize(16) },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(28),
    paddingBottom: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
});
