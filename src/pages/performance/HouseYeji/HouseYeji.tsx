/*
 * Shows a sortable table of trips or data for the chosen level, days, kind and condition. Two
 * states drive it, scope and view, and a change of either gives usePagedList new keys for asking
 * getXingChen. TripScope edits the scope and hosts the tabs and the condition filter, which
 * replace the view.
 */
import { useState } from 'react';
import { PickPanel } from '@/component/shared/filters/PickPanel';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { FigureTable, type TableColumn } from '@/component/shared/tables/FigureTable';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { levelName } from '../parts/levelName';
import { firstScope } from '../parts/scope';
import { TripScope } from '../parts/TripScope';
import { getXingChen, kinds, type TripRow } from './tripTable';

interface Params {
  roleLevel?: RoleLevelEntry[];
  title?: string;
}

/** Of a condition the first column sorts, its greatest figures first. */
function viewOf(kind: number, condition = '二手') {
  // The default condition 二手 exists in both kinds, so changing the kind can leave the condition
  // out. For kind 1 with 新房 the columns are 项目, 带看 and 报单, sorted by 项目 with the greatest first.
  const columns = kinds[kind].conditions[condition];
  return { kind, condition, columns, sort: { column: Object.keys(columns)[0], isRising: false } };
}

/** How much every agent, group or store has done. */
export default function HouseYeji({ params: { roleLevel = [], title } }: ScreenProps<Params>) {
  useWholeScreen();
  const [scope, setScope] = useState(() => firstScope(roleLevel));
  // Kind, condition, columns and sort are one state because they depend on each other: set apart,
  // a request could pair new columns with a sort column they don't have.
  const [view, setView] = useState(() => viewOf(0));
  const { kind, condition, columns, sort } = view;
  const list = usePagedList((page) => getXingChen({ scope, condition, columns, sort, page }), [scope, view]);

  const tableColumns: TableColumn<TripRow>[] = [
    { title: levelName(scope.level), cell: ({ name }) => name, width: 236 },
    ...Object.keys(columns).map((column, index) => ({
      title: column,
      // Relies on getXingChen filling figures in the order of the same columns object.
      cell: ({ figures }: TripRow) => figures[index],
      canSort: true,
      isAligned: true,
    })),
  ];

  return (
    <Page title={title}>
      <TripScope
        roleLevel={roleLevel}
        scope={scope}
        setScope={setScope}
        kind={{ kinds, index: kind, onChange: (next) => setView(viewOf(next)) }}
        filter={{
          label: condition,
          // The options are the conditions of the current kind. A pick goes through viewOf, so it
          // also resets the sort.
          panel: (panel) => (
            <PickPanel
              {...panel}
              animationDuration={200}
              options={Object.keys(kinds[kind].conditions).map((name) => ({ label: name, value: name }))}
              value={condition}
              onPick={(next) => setView(viewOf(kind, next))}
            />
          ),
        }}
      >
        <FigureTable
          list={list}
          columns={tableColumns}
          sort={sort}
          rowHeight={88}
          onSort={(next) => setView({ ...view, sort: next })}
          keyExtractor={(_row, index) => String(index)}
        />
      </TripScope>
    </Page>
  );
}
