/*
 * Offers the switch that opens or closes the shop and, while it is open, a second one that limits
 * recommendations. The values and the calls that confirm them come in as props; the only state
 * here is whether the closing question is showing. Opening is confirmed at once. Closing moves the
 * switch first and then asks, and the answer either confirms the move or takes it back.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SwitchRow } from '@/component/shared/menus/MenuRow';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { useShopSwitches } from './useShopSwitches';

const WARNING = '关闭网店属于风险操作，在操作前请仔细阅读下述风险提示内容：';
/**
 * The texts double as React keys, so no two may be equal.
 */
const RISKS = [
  '1.关闭网店后，将不能对外推广房源；',
  '2.网店房源详情页将不支持分享到网店小程序；',
  '3.所有客源将强制退出网店，不可再次访问到网店。',
];

/** Opens and closes the shop, and says what closing it means. */
export function ShopSettingsTab({
  shopStatus,
  onChangeStatus,
  confirmStatus,
  recommendStatus,
  confirmStatusRecommend,
}: ReturnType<typeof useShopSwitches>) {
  const [isAsking, setAsking] = useState(false);
  // `shopStatus` is the value from this render, so it still tells the state before the press, even
  // after `onChangeStatus`. From open, the switch goes to false and the question appears; from
  // closed, it goes to true and is confirmed straight away.
  const toggleShop = () => {
    onChangeStatus(!shopStatus);
    if (shopStatus) setAsking(true);
    else confirmStatus(true);
  };

  // A tap outside must not dismiss the question: the switch has already moved, and only the two
  // buttons settle whether that holds.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <SwitchRow title="开启Pelqo网店" isOn={shopStatus} onPress={toggleShop} isLast={!shopStatus} />
        {shopStatus && (
          <SwitchRow
            title="仅推荐我添加的房源"
            isOn={recommendStatus}
            help={
              <Tooltip text="开启后网店中推荐房源中仅展示自己的添加的房源" width={scaleSize(700)}>
                <CircleHelp size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
              </Tooltip>
            }
            onPress={() => confirmStatusRecommend(!recommendStatus)}
            isLast
          />
        )}
      </View>
      <View style={[styles.card, styles.panel]}>
        <View style={styles.titleRow}>
          <TriangleAlert size={scaleSize(36)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} strokeWidth={1.75} />
          <Text style={styles.title}>风险提示</Text>
        </View>
        <Risks />
      </View>
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        titleText="风险提示"
        content={<Risks />}
        contentNotText
        canCloseOutSide={false}
        leftBtnText="确认"
        leftBtnClick={() => {
          // Here the left button carries out the action and the right one backs out, the reverse
          // of the removal question in `ShopHouseList`.
          setAsking(false);
          confirmStatus(false);
        }}
        rightBtnText="再考虑一下"
        rightBtnClick={() => {
          // Undoes the early move made by `toggleShop`. Nothing was confirmed yet, so there is no
          // `confirmStatus` to reverse.
          onChangeStatus(true);
          setAsking(false);
        }}
      />
    </ScrollView>
  );
}

/**
 * Used both in the panel on the page and in the question, so the two always show the same wording.
 */
const Risks = () => (
  <View style={styles.risks}>
    <Text style={styles.warning}>{WARNING}</Text>
    {RISKS.map((risk) => (
      <Text key={risk} style={styles.risk}>
        {risk}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: scaleSize(20), padding: scaleSize(24) },
  card: { borderRadius: scaleSize(20), overflow: 'hidden', backgroundColor: '#FFFFFF' },
  panel: { gap: scaleSize(20), padding: scaleSize(32) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  risks: { gap: scaleSize(12) },
  warning: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
  risk: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.TEXT_RED_VI_COLOR },
});
