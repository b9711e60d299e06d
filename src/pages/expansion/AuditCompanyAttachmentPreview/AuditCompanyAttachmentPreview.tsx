/*
 * Shows a list of pictures on a black screen, with a back button and a counter above them. The
 * opener hands over the addresses and the place to start at. The gallery begins there and reports
 * each change back, which moves the counter.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useState } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import PictureGallery from '@/component/PQComponent/PictureGallery';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Params {
  /** The picture shown first. */
  currentIndex?: number;
  /**
   * The addresses are shown just as they come, so whatever suffix picks the large size must be on
   * them already, as OwnedCompanyFacts does it.
   */
  imageDataList?: readonly { url: string }[];
}

/** Papers and photos in full, on black, one at a time. */
export default function AuditCompanyAttachmentPreview({ params }: ScreenProps<Params>) {
  const { currentIndex = 0, imageDataList = [] } = params;
  const { closeScreen } = useScreen();
  // Serves the counter only: the gallery goes on getting currentIndex, not this state. It counts
  // from 0 and the head adds one, so index 2 of 5 pictures reads "3/5".
  const [index, setIndex] = useState(currentIndex);

  return (
    <View style={styles.page}>
      <StatusBarSpacer containStyle={styles.black} />
      <StatusBar barStyle="light-content" />
      <View style={styles.head}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.T_FFF} onPress={closeScreen} />
        <Text style={styles.position}>{`${index + 1}/${imageDataList.length}`}</Text>
        <View style={styles.balance} />
      </View>
      <View style={styles.pictures}>
        {imageDataList.length > 0 && (
          <PictureGallery images={imageDataList.map(({ url }) => url)} index={currentIndex} onChange={setIndex} />
        )}
      </View>
    </View>
  );
}

/**
 * The empty balance view stands opposite the back button, so that space-between puts the counter
 * in the middle and not at the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000' },
  black: { backgroundColor: '#000000' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(24),
  },
  position: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_FFF },
  balance: { width: scaleSize(48) },
  pictures: { flex: 1 },
});
