/*
 * Shows a sortable table of earnings or GMV for the chosen level and days. The states scope, kind
 * and sort are the keys of the paged list, so changing one of them asks getGmvReport anew. The
 * columns are built from the fields of the current kind, and PerformanceScope edits the scope and
 * switches the kind.
 */
import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { stretchRange } from '@/component/shared/pickers/range';
import { FigureTable, type TableColumn } from '@/component/shared/tables/FigureTable';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { fixTwo } from '@/core/utils/money';
import { homeApi } from '@/services/homeService';
import type { PerformanceFigures, PerformanceRow, RoleLevelEntry } from '@/services/performanceRecords';
import { levelName } from '../parts/levelName';
import { PerformanceScope } from '../parts/PerformanceScope';
import { firstScope, LEVEL, performanceScope } from '../parts/scope';

interface Params {
  roleLevel?: RoleLevelEntry[];
  title?: string;
}

type Fields = Record<string, keyof PerformanceFigures>;

/**
 * Both kinds must have the same column titles, because the sort survives a change of kind.
 */
const kinds: { title: string; fields: Fields }[] = [
  {
    title: '业绩',
    fields: { 总业绩: 'commission', 二手: 'tradeCommission', 租赁: 'rentCommission', 新房: 'xfCommission' },
  },
  { title: 'GMV', fields: { 总业绩: 'gmv', 二手: 'tradeGmv', 租赁: 'rentGmv', 新房: 'xfGmv' } },
];

const SIZE = 20;

/** How much every agent, group or store has earned, in 万元. */
export default function PersonYeji({ params: { roleLevel = [], title } }: ScreenProps<Params>) {
  useWholeScreen();
  const [scope, setScope] = useState(() => firstScope(roleLevel));
  const [kind, setKind] = useState(0);
  // Holds a title, not a field. Sorted by 二手, the request asks for tradeCommission under 业绩 and
  // for tradeGmv under GMV. The first value must be a title found in kinds[0].
  const [sort, setSort] = useState({ column: '总业绩', isRising: false });
  const { fields } = kinds[kind];
  const list = usePagedList(
    (page) =>
      homeApi.getGmvReport({
        ...performanceScope(scope),
        orderField: fields[sort.column],
        orderType: sort.isRising ? 1 : 2,
        page,
        size: SIZE,
      }),
    [scope, kind, sort],
  );

  // Levels other than store and group show the userName. The cell below puts '-' in place of an
  // empty or missing name.
  const nameField = ({ [LEVEL.store]: 'storeName', [LEVEL.group]: 'groupName' } as const)[scope.level] ?? 'userName';
  const columns: TableColumn<PerformanceRow>[] = [
    { title: levelName(scope.level), cell: (row) => row[nameField] || '-', width: 220 },
    ...Object.entries(fields).map(([column, field]) => ({
      title: column,
      // Each cell closes over its own field, so the order of the columns is free of the order in
      // the reply.
      cell: (row: PerformanceRow) => fixTwo(row[field]),
      canSort: true,
      isAligned: true,
    })),
  ];

  // The Set in rangeText drops a repeated day: a range that begins and ends on the same day reads
  // as that one day, and two different days are joined by 至.
  return (
    <Page title={title}>
      <PerformanceScope
        roleLevel={roleLevel}
        scope={scope}
        setScope={setScope}
        rangeText={[...new Set(scope.period.range)].join(' 至 ')}
        tapRule={stretchRange}
        kind={{ kinds, index: kind, onChange: setKind }}
      >
        <FigureTable
          list={list}
          columns={columns}
          sort={sort}
          rowHeight={88}
          onSort={setSort}
          keyExtractor={(_row, index) => String(index)}
        />
      </PerformanceScope>
    </Page>
  );
}
