import { TitledCard } from '@/component/shared/details/TitledCard';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { InfoRows } from '../InfoRows';

/** What an agent earns beside the commission. */
export const IncentivePolicySection = ({ detailData }: { detailData: NewHouseDetailRecord }) => (
  <TitledCard title="激励政策">
    <InfoRows
      rows={[
        ['激励政策', detailData.incentivePolicy || '暂无数据', 100],
        ['生效日期', detailData.incentivePolicyEffectiveTime || '-'],
        ['更新日期', detailData.incentivePolicyUpdateTime || '-'],
      ]}
    />
  </TitledCard>
);
