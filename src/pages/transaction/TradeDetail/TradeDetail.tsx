import { ScrollView, StyleSheet } from 'react-native';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { warrantApi } from '@/services/warrantService';
import { TradeSection } from './TradeSection';

interface Params {
  /** The section to show, such as "资金信息". */
  title: string;
  warrantId: string;
  /** 0 when the order was opened among those in progress. */
  typeIndex?: number;
  /** The buyer comes from the all-staff linkage programme. */
  hasQyldTag?: boolean;
}

/** One section of an order with all there is. */
export default function TradeDetail({ params }: ScreenProps<Params>) {
  const { title, warrantId, typeIndex, hasQyldTag } = params;
  const detail = useLoad(() => warrantApi.warrantDetailList(warrantId), [warrantId]);
  useEvent('refreshTransactionDetail', detail.reload);

  return (
    <Page title="交易详情">
      <LoadedRecord load={detail} skeleton="CapitalInfoOption">
        {(order) => (
          <ScrollView contentContainerStyle={styles.cards}>
            <TradeSection title={title} order={order} typeIndex={typeIndex} isLinked={hasQyldTag} />
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({ cards: { gap: scaleSize(16), paddingVertical: scaleSize(16) } });
