/*
 * Lists the commission policy, its disclaimer and its two dates over a faint icon. Only null and
 * undefined give way to a placeholder, so an empty text stays empty.
 */
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { StyleSheet } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { InfoRows } from '../InfoRows';

/**
 * Line limit for the two long texts, high enough that they are hardly ever cut.
 */
const LONG = 100;

/** What the project pays for a sale. */
export const CommissionPolicySection = ({ detailData }: { detailData: NewHouseDetailRecord }) => (
  <TitledCard title="佣金政策">
    <HandCoins size={scaleSize(96)} color="#FFD9C4" strokeWidth={1.25} style={styles.decoration} />
    <InfoRows
      rows={[
        ['佣金政策', detailData.commissionPolicy ?? '暂无数据', LONG],
        ['免责声明', detailData.commissionPolicyDisclaimers ?? '暂无数据', LONG],
        ['生效日期', detailData.commissionPolicyEffectiveTime ?? '-'],
        ['更新日期', detailData.commissionPolicyUpdateTime ?? '-'],
      ]}
    />
  </TitledCard>
);

/**
 * Taken out of the layout, so the icon moves no row; it is rendered before the rows and therefore
 * lies behind them.
 */
const styles = StyleSheet.create({ decoration: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(16) } });
