/*
 * Shows the bonus rules of one project, given by `houseId`, as a paged list under a fixed heading.
 * `usePagedList` asks the service for ten rules at a time, and `PagedList` draws each as a `Rule`
 * with its period and its amount. Rows have one fixed height, which the list is told and the style
 * applies.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { newHouseApi, type TakeLookBonusRule } from '@/services/newHomeService';

/** What a project pays for a take-look, and until when. */
export default function TakeLookBonusRules({ params: { houseId } }: ScreenProps<{ houseId: string }>) {
  // `houseId` is a dependency because the request reads it: rules loaded for one project don't
  // hold for another.
  const list = usePagedList((page) => newHouseApi.getTakeLookBonusInfo({ houseId, page, size: 10 }), [houseId]);
  return (
    <Page title="带看奖详情">
      <Text style={styles.heading} accessibilityRole="header">
        带看奖规则(有效)
      </Text>
      <DividerLine />
      <PagedList list={list} skeleton="examineList" rowHeight={() => ROW} renderItem={(rule) => <Rule rule={rule} />} />
    </Page>
  );
}

/**
 * The unit is nested in the amount's `Text`, so it takes over colour and weight and sets only a
 * smaller size.
 */
const Rule = ({ rule: { startTime, endTime, inPrize } }: { rule: TakeLookBonusRule }) => (
  <View style={styles.rule}>
    <View style={styles.texts}>
      <Text style={styles.name}>奖金</Text>
      <Text style={styles.period}>
        有效期：{startTime}～{endTime}
      </Text>
    </View>
    <Text style={styles.amount}>
      {inPrize}
      <Text style={styles.unit}> 元</Text>
    </Text>
  </View>
);

/**
 * Shared by `rowHeight` and the `rule` style, which must agree, or the list would reckon with
 * heights that the rows don't have. Standing below the component is fine, as it is read only on
 * rendering.
 */
const ROW = scaleSize(112);

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  period: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
