/*
 * Shows the record it is handed and loads nothing itself. `factsOf` sorts the record into titled
 * groups; each group becomes a card and each fact a cell. An undefined or empty value reads 暂无数据,
 * while a 0 is shown as it is. Titles and fact names double as React keys, so they must differ
 * within their list.
 */
import { Cell } from '@/component/PQComponent';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { factsOf } from './factsOf';

interface Params {
  data: HouseDetailRecord;
  /** True, or 1, for a house for sale. */
  detailKind?: boolean | number;
  maintainerName?: string;
}

/** Every fact of a house. */
export default function BaseHouseView({ params: { data, detailKind, maintainerName } }: ScreenProps<Params>) {
  return (
    <Page title="房源信息" scroll style={{ gap: scaleSize(16) }}>
      {factsOf(data, Boolean(detailKind), maintainerName).map(({ title, facts }) => (
        <TitledCard key={title} title={title}>
          {facts.map(([name, value]) => (
            <Cell
              key={name}
              title={name}
              content={value === undefined || value === '' ? '暂无数据' : value}
              numberOfLines={4}
              titleStyle={{ width: scaleSize(180) }}
            />
          ))}
        </TitledCard>
      ))}
    </Page>
  );
}
