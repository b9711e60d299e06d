/*
 * Shows pictures on a black screen with a header for going back and for the place in the row. The
 * index lives here: it starts from the route's parameters, goes down to the gallery, and comes
 * back through onChange when the reader turns to another picture, so the count in the title stays
 * in step.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { FONT_FAMILY } from '@/component/PQComponent/KitThemeConstants';
import PictureGallery from '@/component/PQComponent/PictureGallery';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';

interface Params {
  /** Addresses of the pictures. */
  data?: string[];
  /** The one shown first, counted from 1. */
  currentPage?: number;
}

/** The pictures of a chat, one at a time. */
export default function ImPhotoPreview({ params }: ScreenProps<Params>) {
  const { data = [], currentPage: first = 1 } = params;
  // Turns the count from 1 into an index from 0 and keeps it within the list. Of five pictures, 2
  // gives 1, 9 gives 4 and 0 gives 0; an empty list gives 0 as well. The function form runs on the
  // first render alone, so later turns are not undone.
  const [index, setIndex] = useState(() => Math.max(0, Math.min(first, data.length) - 1));
  const { closeScreen } = useScreen();
  // The header lies over the gallery, and box-none lets touches beside its children through to the
  // picture. The empty View on the right is as wide as the back button, which keeps the title in
  // the middle.
  return (
    <View style={styles.screen}>
      <StatusBarSpacer containStyle={styles.spacer} />
      <View style={styles.body}>
        {data.length > 0 && <PictureGallery images={data} index={index} onChange={setIndex} />}
        <View style={styles.header} pointerEvents="box-none">
          <IconButton
            icon={ChevronLeft}
            label="返回"
            size={52}
            color="#FFFFFF"
            style={styles.side}
            onPress={closeScreen}
          />
          <Text style={styles.title}>{`${index + 1}/${data.length}`}</Text>
          <View style={styles.side} pointerEvents="none" />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  spacer: { backgroundColor: '#000000' },
  body: { flex: 1 },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  side: { width: scaleSize(150), height: '100%', justifyContent: 'center', paddingLeft: scaleSize(20) },
  title: { fontSize: setSpText(32), fontFamily: FONT_FAMILY.REGULAR, color: '#FFFFFF' },
});
