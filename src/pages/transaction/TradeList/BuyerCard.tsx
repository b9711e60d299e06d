/*
 * Switches one card between the buyer and the joint buyer. The chosen tab lives here, and both
 * views draw on the same `buyers` list, so changing tabs loads nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WarrantDetail } from '@/services/warrantRecords';
import { buyerOf } from '../parts/buyerOf';
import { PartyFacts } from '../parts/Facts';

interface Props {
  buyers: NonNullable<WarrantDetail['buyInfo']>;
  /**
   * One link serves both tabs, as the section it opens shows the buyer and the joint buyer
   * together.
   */
  onMore: () => void;
}

/** The buyer, and who buys with him. */
export function BuyerCard({ buyers, onMore }: Props) {
  const [buyerInfoIndex, setBuyerInfoIndex] = useState(0);
  // Depends on the order of the captions below: 0 is the buyer, 1 the joint buyer. The flag both
  // picks the person in `buyerOf` and tells `PartyFacts` which kind of party it shows, so the two
  // cannot disagree.
  const isJoint = buyerInfoIndex === 1;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <CaptionTabs
          captions={['买方信息', '买方共有人']}
          index={buyerInfoIndex}
          onChange={setBuyerInfoIndex}
          isFitted
          style={styles.tabs}
          captionStyle={styles.title}
        />
        <MoreLink onPress={onMore} />
      </View>
      <PartyFacts party={buyerOf(buyers, isJoint)} isJoint={isJoint} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(28), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tabs: { gap: scaleSize(32) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE },
});
