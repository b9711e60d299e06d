/*
 * Presents one partner on cards and leads from the figures to the matching lists. Name, photo and
 * binding time come ready with the params, so they need no request. Two separate loads bring the
 * split totals and the stock figures, and either can finish or fail without the other. The main
 * button and the figures of houses and customers open the same list screen, each with its own
 * starting place.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { Page } from '@/component/shared/page/Page';
import { DateUtils } from '@/core/DateUtils';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type PartnerAgent, PartnerAgentService } from '@/services/partnerService';
import { BindTypeLabel } from '../parts/BindTypeLabel';
import { SplitTotalsPanel } from '../parts/SplitTotalsPanel';
import { ownId } from '../parts/useRealName';

/** A partner: how he was bound, what he has brought, and what the user earns on it. */
export default function ContractAgentDetail({ params: { agentDetails } }: ScreenProps<{ agentDetails: PartnerAgent }>) {
  const { customerId, photo, realName, storeBrokerType, storeBrokerTime } = agentDetails;
  // A function and not a value, so that ownId is read when a request is sent and not at each
  // render. The const assertion keeps houseType as the literal 1 for the type checker. Both loads
  // send the same query.
  const query = () => ({ brokerId: ownId(), customerId, houseType: 1 }) as const;
  // An empty reply becomes an empty object, so the card still gets something to draw and the panel
  // can put "0" for what is missing.
  const splits = useLoad(async () => (await PartnerAgentService.getAgentDivideDetails(query())) ?? {}, [customerId]);
  // One load serves two cards, houses and customers, so they share a single request and change
  // state together. The empty object lets both take their figures out without a check, and each
  // missing figure is then shown as 0.
  const stock = useLoad(
    async () => (await PartnerAgentService.getAgentHouseAndCustomerDetails(query())) ?? {},
    [customerId],
  );
  // Hands on the whole partner together with a starting place. The figure for rent passes
  // houseTabIndex 1 and lands on the houses page with rent chosen; the customer row passes
  // pageTabIndex 1. Without a place the list screen uses its own defaults, which are the houses
  // for sale.
  const openLists = (place: { pageTabIndex?: number; houseTabIndex?: number } = {}) =>
    NavigationService.goPage({ agentDetails, ...place }, 'ContractAgentDataList');

  // The main button calls openLists from within an arrow function; passed directly, it could
  // receive the press event as its place and spread it into the params.
  return (
    <Page title="详情" scroll style={styles.cards} mainButton={{ text: '查看明细', onPress: () => openLists() }}>
      <View style={styles.partner}>
        <Avatar onePhotoId={photo} style={styles.photo} />
        <View style={styles.texts}>
          <View style={styles.first}>
            <Text style={styles.name} numberOfLines={1}>
              {realName}
            </Text>
            <BindTypeLabel type={storeBrokerType} prefix="通过" />
          </View>
          <Text style={styles.time}>绑定时间：{DateUtils._format(storeBrokerTime)}</Text>
        </View>
      </View>
      <LoadedCard title="我的分成" load={splits}>
        {(summary) => <SplitTotalsPanel summary={summary} missing="0" />}
      </LoadedCard>
      <LoadedCard title="我的房源" load={stock}>
        {({ totalHouseNum, tradeHouseNum, rentHouseNum }) => (
          <View>
            <MenuRow title="我的总房源(套)" style={styles.total}>
              <Text style={styles.count}>{totalHouseNum ?? 0}</Text>
            </MenuRow>
            <FigureRow
              figures={[
                { name: '二手(套)', value: tradeHouseNum ?? 0, onPress: () => openLists({ houseTabIndex: 0 }) },
                { name: '租赁(套)', value: rentHouseNum ?? 0, onPress: () => openLists({ houseTabIndex: 1 }) },
              ]}
            />
          </View>
        )}
      </LoadedCard>
      <LoadedCard title="我的总客源" load={stock}>
        {({ totalCustomerNum }) => (
          <MenuRow title="我的总客源(人)" onPress={() => openLists({ pageTabIndex: 1 })} style={styles.total} isLast>
            <Text style={styles.count}>{totalCustomerNum ?? 0}</Text>
          </MenuRow>
        )}
      </LoadedCard>
    </Page>
  );
}

/**
 * Width, height and radius are drawn from this one size; a radius of half the side makes the
 * square photo a circle.
 */
const PHOTO = scaleSize(104);

/**
 * The texts take the room that the photo leaves, and the name may shrink to one cut line, so a
 * long name does not push the label beside it out of the row.
 */
const styles = StyleSheet.create({
  cards: { gap: scaleSize(16) },
  partner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    padding: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(10) },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  total: { paddingHorizontal: 0 },
  count: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
