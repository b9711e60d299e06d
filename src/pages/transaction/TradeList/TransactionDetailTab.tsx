/*
 * Shows the loaded order as a column of cards with a few facts each. The parent owns the request,
 * so this tab only reads its result and can ask for a retry. Each "more" link passes a heading and
 * the order's id to the `TradeDetail` page, which loads the order again by that id and shows the
 * section of that name.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { WarrantDetail } from '@/services/warrantRecords';
import { sumText } from '../parts/amounts';
import { CapitalOptionRow } from '../parts/CapitalOptionRow';
import { HouseFacts, PartyFacts } from '../parts/Facts';
import { TradeFacts } from '../parts/TradeFacts';
import { BuyerCard } from './BuyerCard';
import { CollectionCard } from './CollectionCard';

interface Props {
  load: Load<WarrantDetail>;
  warrantId: string;
  typeIndex?: number;
}

/** The order in cards, each with all there is behind "查看更多". */
export function TransactionDetailTab({ load: { data, status, reload }, warrantId, typeIndex }: Props) {
  // Must run before the early returns below, as a hook may not be skipped on some renders.
  const roomBelow = useRoomBelow({ footer: true }, true);
  // Data comes first in both checks: once there is an order it stays on screen even while `status`
  // is "loading" again. The skeleton is for a first load, and the retry view for every other state
  // without data.
  if (!data && status === 'loading') return <CardShapes />;
  if (!data) return <LoadFailed onRetry={reload} />;

  const { warrantInfo, capital, buyInfo = [], saleInfo, houseInfo, payInfo } = data;
  // Returns a handler rather than navigating at once, so `more('资金信息')` can be given directly to
  // `onMore`. The heading must match a case in `TradeSection`, which shows nothing for an unknown
  // one.
  const more = (title: string) => () => NavigationService.goPage({ title, warrantId, typeIndex }, 'TradeDetail');

  // The fee card appears when `typeIndex` is 0 or undefined and is left out for 1. The money card
  // shows the first four of the rows that the full section has, and the house card the first
  // three.
  return (
    <ScrollView bounces={false} contentContainerStyle={[styles.cards, { paddingBottom: roomBelow }]}>
      {!typeIndex && <CollectionCard fee={payInfo} />}
      <TitledCard title="交易信息" onMore={more('交易信息')}>
        <TradeFacts info={warrantInfo} houseId={houseInfo?.houseId} typeIndex={typeIndex} />
      </TitledCard>
      <TitledCard title="资金信息" onMore={more('资金信息')}>
        <CapitalOptionRow label="成交总价" value={sumText(capital?.realPrice)} />
        <CapitalOptionRow label="网签价" value={sumText(capital?.salePrice)} />
        <CapitalOptionRow label="首期款总额" value={sumText(capital?.firstPay)} />
        <CapitalOptionRow label="定金总额" value={sumText(capital?.deposit)} />
      </TitledCard>
      <BuyerCard buyers={buyInfo} onMore={more('买方信息')} />
      <TitledCard title="卖方信息" onMore={more('卖方信息')}>
        <PartyFacts party={saleInfo} />
      </TitledCard>
      <TitledCard title="房源信息" onMore={more('房源信息')}>
        <HouseFacts
          house={houseInfo}
          rows={[
            ['建成年代', houseInfo?.buildYear],
            ['房本类型', houseInfo?.houseBookType],
            ['是否有抵押', houseInfo?.isMortgage],
          ]}
        />
      </TitledCard>
    </ScrollView>
  );
}

/**
 * Scrolling is off while the placeholder shapes stand in for the cards.
 */
const CardShapes = () => (
  <ScrollView scrollEnabled={false}>
    <SkeletonScreen _Type="feeList" />
    <SkeletonScreen _Type="smallList" listNum={2} />
    <SkeletonScreen _Type="bigList" listNum={2} isHorizontal={false} />
  </ScrollView>
);

const styles = StyleSheet.create({ cards: { gap: scaleSize(16), paddingTop: scaleSize(16) } });
