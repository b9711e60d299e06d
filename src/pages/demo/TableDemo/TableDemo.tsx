/*
 * Shows a sortable, paged table over made-up agents. The loader sorts all of them and cuts out one
 * page, so the order holds across pages. Sort and list live above the choice of layout and survive
 * the switch between the upright and the wide face.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { WideFace } from '@/component/shared/page/WideFace';
import { FigureTable, type TableSort } from '@/component/shared/tables/FigureTable';

const titles = ['房', '客', '带', '签约', '维护', '委托', '钥匙'];
const SIZE = 20;
/**
 * Figures stand in the order of titles. Agent index 8 has (56 + 0) % 50 = 6 under 房.
 */
const agents = Array.from({ length: 45 }, (_, index) => ({
  id: String(index),
  name: `经纪人${index + 1}`,
  figures: titles.map((_, place) => (index * 7 + place * 13) % 50),
}));

/** Names and titles stay, figures move in both directions; the wide face shows more of them. */
export default function TableDemo() {
  const [sort, setSort] = useState<TableSort>({ column: '房', isRising: false });
  const list = usePagedList(
    async (page) => {
      const place = titles.indexOf(sort.column);
      // toSorted works on a copy, so agents keeps its order.
      const sorted = agents.toSorted((a, b) => (a.figures[place] - b.figures[place]) * (sort.isRising ? 1 : -1));
      const totalPages = Math.ceil(agents.length / SIZE);
      // Pages count from 1: page 3 of 3 asks for 40 to 60 and gets the last 5 of 45 rows.
      return { data: sorted.slice((page - 1) * SIZE, page * SIZE), page, totalPages, totalRecords: agents.length };
    },
    [sort],
  );

  const [isWide, setWide] = useState(false);
  const table = (
    <FigureTable
      list={list}
      sort={sort}
      onSort={setSort}
      onOpen={({ name }) => Toast.show(name)}
      columns={[
        { title: '经纪人', width: 200, cell: ({ name }) => name },
        ...titles.map((title, place) => ({
          title,
          width: isWide ? 260 : 130,
          canSort: true,
          cell: ({ figures }: (typeof agents)[number]) => figures[place],
        })),
      ]}
    />
  );

  if (isWide) return <WideFace onTurnBack={() => setWide(false)}>{table}</WideFace>;
  return (
    <Page title="行程" rightTitle="横屏" rightClick={() => setWide(true)}>
      {table}
    </Page>
  );
}
