/*
 * Lists the selling points that come with the screen's params, under one title on a gradient;
 * nothing is fetched here. The points keep the order in which they are handed over.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import type { SellingPointReason } from '@/core/utils/sellingPoints';
import { GROUND, SellingPoint, SellingPointsTitle } from '../parts/SellingPoint';

/** Everything that speaks for a house. */
export default function BrightSpotDetail({
  params: { recommendedReasons },
}: ScreenProps<{ recommendedReasons: SellingPointReason[] }>) {
  // `type` is the React key, so no two reasons in the list may share one. The remaining fields
  // reach `SellingPoint` as props through the spread.
  return (
    <Page title="房源亮点" scroll>
      <LinearGradient colors={GROUND} style={styles.ground}>
        <SellingPointsTitle />
        <View style={styles.reasons}>
          {recommendedReasons.map((reason) => (
            <SellingPoint key={reason.type} {...reason} />
          ))}
        </View>
      </LinearGradient>
    </Page>
  );
}

const styles = StyleSheet.create({
  ground: { paddingVertical: scaleSize(32) },
  reasons: { gap: scaleSize(36), paddingHorizontal: scaleSize(24), paddingTop: scaleSize(28) },
});
