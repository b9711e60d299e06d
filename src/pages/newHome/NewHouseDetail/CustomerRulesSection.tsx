import { TitledCard } from '@/component/shared/details/TitledCard';
import { returndeveloperCheck } from '@/core/utils/newHomeDictionaries';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { InfoRows } from '../InfoRows';
import { revisitRule, takeLookHours } from './rules';

/** 0 and nothing at all both mean that there is no rule. */
const ruled = (value: string | number | undefined, unit = '') => (value ? `${value}${unit}` : '暂无数据');

/** On which terms the project takes customers, and how long they stay the agent's. */
export const CustomerRulesSection = ({ detailData: rules }: { detailData: NewHouseDetailRecord }) => (
  <TitledCard title="客户规则">
    <InfoRows
      rows={[
        ['可带看时间', takeLookHours(rules), 2],
        ['提前报备时间', ruled(rules.advanceReportedTime, '分钟')],
        ['报备完整号码', ruled(rules.reportedNumber)],
        ['开发商查重', returndeveloperCheck(rules.developerCheck)],
        ['报备保护时间', ruled(rules.reportedProtectTime, '小时')],
        ['带看保护时间', ruled(rules.takeLookTime, '天')],
        Boolean(rules.takeLookAgain) && ['复访保护期规则', revisitRule(rules.takeLookAgainInfo), 2],
        ['团购保护时间(天)', ruled(rules.takeLookProtectTime, '天')],
        ['客户确认规则', ruled(rules.confirmRole), 100],
      ]}
    />
  </TitledCard>
);
