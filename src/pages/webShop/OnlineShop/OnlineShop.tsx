/*
 * Holds the tabs of the user's shop together and guards the way out of the decoration tab. The
 * current tab lives here and is changed by the captions, by swiping, by the switches and by new
 * route parameters. Leaving decoration or the screen goes through `leaveFor`, which gets the
 * wanted step as a callback, and its question appears in the second modal. The first known state
 * of the shop decides whether the first modal invites the user to open it.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useHeldOpen } from '@/core/hooks/useHeldOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { AboveKeyboard } from '@/device/keyboard';
import { useBackKey } from '@/device/useBackKey';
import type { ShopHouseKind } from '@/services/onlineShopService';
import { ShopDecorationTab } from './ShopDecorationTab';
import { ShopHouses } from './ShopHouses';
import { ShopSettingsTab } from './ShopSettingsTab';
import { ShopVisitorsTab } from './ShopVisitorsTab';
import { useDecoration } from './useDecoration';
import { useShopSwitches } from './useShopSwitches';

interface Params {
  /** The kind of houses shown first. */
  houseType?: ShopHouseKind;
  /** The tab shown first. */
  tabIndex?: number;
}

/**
 * The order must match the pages given to `SwipePager`, since captions and pages share one index.
 */
const titles = ['网店展示', '网店装修', '网店权限', '访客管理'];
/**
 * Place of the decoration tab in `titles`; it must move along if the order changes.
 */
const DECORATION = 1;

/** The user's shop on the web: its houses, its look, whether it is open, and who has come to it. */
export default function OnlineShop({ params }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [tab, setTab] = useState(params.tabIndex ?? 0);
  // Held here and not in the list of houses, so that new parameters can change it from outside.
  const [houseTypeIndex, setHouseTypeIndex] = useState<ShopHouseKind>(params.houseType ?? 0);
  const decoration = useDecoration();
  const { leaveFor } = decoration;
  // Only the way out of decoration is guarded. From 0 to 1 the tab changes at once, from 1 to 2
  // the change is left to `leaveFor`, and from 1 to 1 nothing happens, so no question can come up
  // for staying.
  const switchTab = (index: number) => {
    if (tab !== DECORATION) setTab(index);
    else if (index !== tab) leaveFor(() => setTab(index));
  };
  // Hands the switches a way to the decoration tab that follows the same rule as a press on its
  // caption.
  const switches = useShopSwitches(() => switchTab(DECORATION));
  // Undefined until the state of the shop is known, then true or false; the effect below relies on
  // that difference.
  const [isInvited, setInvited] = useState<boolean>();

  /** Somebody may come here again while the shop is open. */
  const opened = useRef(params);
  // Runs again whenever `tab` changes, so the ref is needed: without it the old parameters would
  // be applied anew and undo each change of tab. It is updated before the step is taken, so one
  // set of parameters is tried once only.
  useEffect(() => {
    if (opened.current === params) return;
    opened.current = params;
    // Without a `tabIndex` the first tab is meant, as on first opening; a missing `houseType`
    // leaves the kind as it is.
    const { tabIndex = 0, houseType } = params;
    const show = () => {
      setTab(tabIndex);
      if (houseType !== undefined) setHouseTypeIndex(houseType);
    };
    // If the tab stays the same nothing is left behind, so no guard is needed.
    if (tabIndex === tab) show();
    else leaveFor(show);
  }, [params, tab, leaveFor]);

  /** Only the first answer invites to open the shop: who closes it here knows what he does. */
  useEffect(() => {
    // `??` replaces only null and undefined. A first answer of false gives true and shows the
    // invitation; closing it sets false, and that false survives each later answer.
    if (switches.keptOpen !== undefined) setInvited((was) => was ?? switches.keptOpen === false);
  }, [switches.keptOpen]);

  // The arrow in the header and the back key both use it, so neither gets round `leaveFor`.
  const leave = () => leaveFor(closeScreen);
  useHeldOpen(decoration.renovationIsUpdate);
  useBackKey(() => {
    leave();
    return true;
  });

  return (
    <AboveKeyboard style={styles.page}>
      <View style={styles.header}>
        <StatusBarSpacer />
        <View style={styles.bar}>
          <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.TITLE} onPress={leave} />
          <CaptionTabs captions={titles} index={tab} onChange={switchTab} isFitted style={styles.titles} />
        </View>
      </View>
      <WatermarkContainer>
        <SwipePager
          index={tab}
          onChange={switchTab}
          pages={[
            {
              key: 0,
              content: (
                <ShopHouses
                  isOpen={switches.shopStatus}
                  houseTypeIndex={houseTypeIndex}
                  onHouseType={setHouseTypeIndex}
                />
              ),
            },
            { key: 1, content: <ShopDecorationTab {...decoration} /> },
            { key: 2, content: <ShopSettingsTab {...switches} /> },
            { key: 3, content: <ShopVisitorsTab isShopOpen={switches.shopStatus} /> },
          ]}
        />
      </WatermarkContainer>
      <ConfirmModal
        modalVisible={isInvited}
        type="confirm"
        content="是否需要开启我的【Pelqo网店】"
        onClose={() => setInvited(false)}
        rightBtnClick={() => void switches.confirmStatus(true)}
      />
      <ConfirmModal {...decoration.question} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  header: {
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24), paddingRight: scaleSize(16) },
  titles: { flex: 1 },
});
