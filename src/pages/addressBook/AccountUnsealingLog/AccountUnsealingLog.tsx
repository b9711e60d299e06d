/*
 * Loads the unsealing log of one account page by page and shows it as a timeline. The loaded rows
 * pass through `byDays` before they reach the list, so that entries of the same day are
 * neighbours.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { accountUnsealingApi, type SealedAccount } from '@/services/accountUnsealingService';
import { byDays } from './byDays';

/** Who has let an agent in again, by the days on which it happened. */
export default function AccountUnsealingLog({ params }: ScreenProps<{ accountDetails?: SealedAccount }>) {
  const userId = params.accountDetails?.id ?? '';
  const list = usePagedList((page) => accountUnsealingApi.getBlockedAccountLog({ size: 10, page, userId }), [userId]);
  // Regrouped from all loaded rows on each render, so an entry of a later page can move up to its
  // day. `renderItem` must look up neighbours and the last row in this array, since its indexes
  // don't fit `list.rows`.
  const rows = byDays(list.rows);
  return (
    <Page title="操作日志">
      <PagedList
        list={{ ...list, rows }}
        skeleton="smallList"
        onEndReachedThreshold={0.5}
        renderItem={({ createTime, createBy, roleName }, index) => (
          <TimelineRow
            time={createTime}
            previousTime={rows[index - 1]?.createTime}
            isLast={index === rows.length - 1}
            dayFormat="YYYY-MM-DD"
            timeFormat="HH:mm:ss"
            name={createBy}
            role={roleName}
            text="解封账号"
          />
        )}
      />
    </Page>
  );
}
