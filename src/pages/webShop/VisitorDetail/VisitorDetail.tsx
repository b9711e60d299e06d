/*
 * Shows one visitor and, on three swiped pages, the houses of each kind that he has looked at.
 * `load` brings him; the footer and the main button act on him or, while he is missing, load him
 * again. `KindButtons` and `SwipePager` share `index`, so a tap turns the page and a swipe moves
 * the filled button. Entering and calling are left to the visitor steps, which get `load.reload`
 * to renew the page afterwards.
 */
import ContactRound from 'lucide-react-native/icons/contact-round';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { Page } from '@/component/shared/page/Page';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CountedKind, onlineShopApi } from '@/services/onlineShopService';
import { callVisitor, enterVisitor } from '../parts/visitorSteps';
import { BrowsedHouses } from './BrowsedHouses';
import { FooterIcon } from './FooterIcon';
import { KindButtons } from './KindButtons';
import { VisitorCard } from './VisitorCard';

interface Params {
  VisitorData: { id: string };
  /** 1 for a customer of the user. */
  visitorType?: number;
  /** The user's shop is open. */
  shopStatus?: boolean;
}

/**
 * In the order of `houseKinds`, as both are reached by the same `index`: position 0 is kind 1,
 * position 2 is kind 3. Another order here would put lists under the wrong names.
 */
const kinds: CountedKind[] = [1, 2, 3];

/** One visitor of the shop, and the houses that he has looked at there. */
export default function VisitorDetail({ params }: ScreenProps<Params>) {
  // The key makes a new component for another visitor, so the chosen kind starts at 0 again.
  return <Visitor key={params.VisitorData.id} {...params} />;
}

function Visitor({ VisitorData: { id }, visitorType = 0, shopStatus = false }: Params) {
  const [index, setIndex] = useState(0);
  const [, run] = useBusy();
  const load = useLoad(() => onlineShopApi.getVisitorDetail(id), [id]);
  const visitor = load.data;
  // Either sign is enough: `visitorType` works before the detail is there, `customerId` also when
  // the type was not handed over.
  const isCustomer = visitorType === 1 || Boolean(visitor?.customerId);

  /** What could not be loaded is loaded again by whatever needs it. */
  const enter = () =>
    run(async () => {
      if (!visitor) return load.reload();
      // A rejection ends here and does not reach `run`.
      await enterVisitor(visitor, load.reload).catch(() => undefined);
    });
  const openCustomer = () => {
    if (visitor?.customerId) {
      return NavigationService.goPage({ id: visitor.customerId, referer: 'OnlineShop' }, 'CustomerDetail');
    }
    // He passes for a customer by `visitorType`, but his detail names no `customerId`. After the
    // toast `enter` asks the platform about him; without a detail there is no toast, and `enter`
    // only loads it.
    if (visitor) Toast.show('该客源不存在');
    enter();
  };

  return (
    <Page
      title="访客详情"
      footer={
        isCustomer ? (
          <FooterIcon icon={ContactRound} text="查看详情" onPress={openCustomer} />
        ) : (
          <FooterIcon icon={UserRoundPlus} text="录入客源" onPress={enter} />
        )
      }
      mainButton={{
        text: '电话咨询',
        // Once a call has been counted the detail is loaded again, which brings the new number to
        // the card.
        onPress: () =>
          visitor ? callVisitor(visitor, { isCustomer, onCounted: load.reload, confirmText: '确认' }) : load.reload(),
      }}
    >
      <VisitorCard visitor={visitor} isCustomer={isCustomer} />
      <View style={styles.bar}>
        <Text style={styles.title}>访问详情</Text>
        <KindButtons index={index} onChange={setIndex} />
      </View>
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={kinds.map((kind) => ({
          key: kind,
          content: <BrowsedHouses visitorId={id} kind={kind} isShopOpen={shopStatus} />,
        }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
