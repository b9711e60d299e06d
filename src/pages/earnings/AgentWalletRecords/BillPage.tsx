/*
 * Shows the bills of one category and one month, under a bar with the month and the sum. One
 * request brings both the rows and the sum, so the two belong to the same answer. It depends on
 * month and code, and waits while the page is not shown. A pull, the list's call for more and the
 * return hook are all given the same reload; the pull alone marks itself first, so that the
 * request can tell it apart.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { scaleSize } from '@/core/metrics';
import { RefreshState } from '@/core/paging/RefreshState';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatAmountThousand } from '@/core/utils/money';
import { walletApi } from '@/services/earningsService';
import { BillRow } from './BillRow';

interface Props {
  /** "YYYYMM" */
  month: string;
  code: number | '';
  onMonthPress: () => void;
}

/**
 * An answer holds the whole month, so a finished load maps to NoMoreData and not to a state that
 * invites a next page. A finished load without rows is turned into EmptyData further down.
 */
const states = {
  loading: RefreshState.HeaderRefreshing,
  ready: RefreshState.NoMoreData,
  failed: RefreshState.Failure,
};

/** The bills of one category, all that the month has, with their sum. */
export function BillPage({ month, code, onMonthPress }: Props) {
  const isShown = useIsShown();
  /** Who pulls the list sees that it loads. */
  const isPulled = useRef(false);
  const { data, status, reload } = useLoad(
    () => walletApi.getAgentWalletRecordsList({ billDateStr: month, operateCode: code }, !isPulled.current),
    [month, code],
    { isWaiting: !isShown },
  );
  useReturn(isShown, reload);

  const pull = async () => {
    // The mark must stand before reload begins, since the request reads it when it is sent. It is
    // a ref because a changed state would first be seen by the next render.
    isPulled.current = true;
    await reload();
    isPulled.current = false;
  };
  const rows = data?.details ?? [];
  // A failed reload that still has earlier data goes on showing its sum. The dash is for a failure
  // with nothing loaded, where 0 would read as a real amount.
  const isUnknown = status === 'failed' && !data;
  return (
    <>
      <View style={styles.bar}>
        <Pressable style={styles.month} onPress={onMonthPress} hitSlop={8} accessibilityRole="button">
          <Text style={styles.text}>{`${month.slice(0, 4)}.${month.slice(4)}`}</Text>
          <ChevronDown size={scaleSize(28)} color={TEXT_COLOR.T_666} />
        </Pressable>
        <Text style={styles.text}>
          收入¥{isUnknown ? '-' : formatAmountThousand(data?.totalLedgerAmount ?? 0, true) || 0}
        </Text>
      </View>
      <PagedList
        list={{
          rows,
          refreshState: status === 'ready' && !rows.length ? RefreshState.EmptyData : states[status],
          refresh: pull,
          loadNext: reload,
        }}
        skeleton="singleImgeLine"
        empty={<EmptyStates Type="emptyData" reduceHeight={400} />}
        renderItem={(bill) => <BillRow bill={bill} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(80),
    paddingHorizontal: scaleSize(32),
  },
  month: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(4) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
