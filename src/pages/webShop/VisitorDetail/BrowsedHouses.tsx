/*
 * Lists the houses of one kind that a visitor has looked at, and opens the pressed one.
 * `usePagedList` asks for ten rows a page and gets visitor and kind as its dependencies. `open`
 * decides by the row's status and the list's kind between a toast and one of two detail screens,
 * while `BrowsedHouse` only draws a row and reports the press.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CountedKind, onlineShopApi, type VisitorBrowsedHouse } from '@/services/onlineShopService';

interface Props {
  visitorId: string;
  kind: CountedKind;
  /**
   * Only handed on to the detail screen, as `isOpenShop`.
   */
  isShopOpen: boolean;
}

/**
 * A row with this `status` is greyed, and a press on it gives a toast instead of a screen.
 */
const GONE = 0;
/**
 * In `CountedKind`, which starts at 1; in `ShopHouseKind` projects are 2.
 */
const PROJECT = 3;

/** What a visitor has looked at of one kind; each opens unless it is gone. */
export function BrowsedHouses({ visitorId, kind, isShopOpen }: Props) {
  // Waits as long as `useIsShown` says no; the visitor's page makes three of these lists, one for
  // each kind.
  const list = usePagedList(
    (page) => onlineShopApi.getGuestBrowsingHouse({ page, size: 10, accId: visitorId, houseType: kind }),
    [visitorId, kind],
    { isWaiting: !useIsShown() },
  );
  const open = ({ houseId, houseName, status }: VisitorBrowsedHouse) => {
    if (status === GONE) return void Toast.show(houseName || '房源已失效');
    const house = { id: houseId, isOpenShop: isShopOpen, whichPage: 1 };
    if (kind === PROJECT) NavigationService.goPage(house, 'NewHouseDetail');
    else NavigationService.goPage({ ...house, kind: kind === 1 ? 'PreOwnedList' : 'RentList' }, 'HouseDetail');
  };

  // The index in the key keeps rows with the same `shopId` apart: `a` at 0 and 1 gives `a0` and
  // `a1`.
  return (
    <PagedList
      list={list}
      skeleton="singleLine"
      keyExtractor={({ shopId }, index) => `${shopId}${index}`}
      rowHeight={() => ROW_HEIGHT}
      renderItem={(house, index) => (
        <BrowsedHouse house={house} isLast={index === list.rows.length - 1} onPress={() => open(house)} />
      )}
    />
  );
}

interface RowProps {
  house: VisitorBrowsedHouse;
  /**
   * The last row goes without the dividing line.
   */
  isLast: boolean;
  onPress: () => void;
}

const BrowsedHouse = ({ house, isLast, onPress }: RowProps) => (
  <PressableCard style={[styles.row, !isLast && styles.parted]} onPress={onPress}>
    <View style={styles.texts}>
      <Text style={[styles.name, house.status === GONE && styles.gone]} numberOfLines={1}>
        {[house.houseName, house.houseModel, house.houseArea, house.houseMoney].filter(Boolean).join('/')}
      </Text>
      <View style={styles.line}>
        <Text style={styles.detail}>{house.createTime}</Text>
        <Text style={styles.detail}>扫码停留时间{house.duration}</Text>
      </View>
    </View>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} />
  </PressableCard>
);

/**
 * Both the height that the list is told and the one that a row has, so that the two cannot drift
 * apart. It may stand below the components, as they read it only when they render.
 */
const ROW_HEIGHT = scaleSize(131);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: ROW_HEIGHT,
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  parted: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  texts: { flex: 1, gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  gone: { color: TEXT_COLOR.T_999 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
