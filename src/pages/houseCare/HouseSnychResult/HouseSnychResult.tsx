/*
 * Shows how a house fared on each portal, and can have the portals queried before the records are
 * read. Both the header action and a card's button go through ask, which leaves a question in a
 * ref and refreshes the list. The loader takes the question, sends it, waits for it and only then
 * reads the records, so the list shows what is stored after the query.
 */
import { useRef } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { onlyPage } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';
import type { HouseSyncRecord } from '@/services/houseUpkeepService';
import { CARD_HEIGHT, PortalCard } from './PortalCard';

interface Params {
  houseId: string;
  /** The house is for sale. */
  houseType: boolean;
}

/**
 * Goes with a null thirdType, as no single portal is meant.
 */
const ALL = 1;
const ONE = 2;

/** What became of a house on the portals it was sent to. */
export default function HouseSnychResult({ params: { houseId, houseType } }: ScreenProps<Params>) {
  const { businessType } = houseKindCodes(houseType);
  /** What the next load asks the portals first. */
  const question = useRef<{ queryType: 1 | 2; thirdType: number | null }>(undefined);

  const list = usePagedList<HouseSyncRecord>(async () => {
    const asked = question.current;
    // Taken out before the request is awaited, so each question is sent once: a later refresh or a
    // retry after a failure only reads the records.
    question.current = undefined;
    if (asked) await houseApi.getHouseSnychResult({ ...asked, houseId, businessType }, true);
    return onlyPage(await houseApi.getHouseSnychThirdRecordList(houseId, businessType));
  }, [houseId, businessType]);

  const ask = (queryType: 1 | 2, thirdType: number | null = null) => {
    // Must be set before refresh, since the loader reads it when it runs. A ref does this without
    // a render in between.
    question.current = { queryType, thirdType };
    return list.refresh();
  };

  return (
    <Page title="房源同步结果" rightTitle="一键查询" rightClick={() => ask(ALL)}>
      <PagedList
        list={list}
        skeleton="companyList"
        rowHeight={() => CARD_HEIGHT}
        failureText="加载失败, 点击重新加载"
        renderItem={(record) => <PortalCard record={record} onAsk={() => ask(ONE, record.platformType ?? null)} />}
      />
    </Page>
  );
}
