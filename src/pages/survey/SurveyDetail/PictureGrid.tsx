/*
 * Lays out pictures as thumbnails that wrap onto further lines, and renders nothing, not even the
 * title, when there are none. Thumbnails add a watermark suffix to the address, while the full
 * preview gets the plain addresses and the index that was tapped.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize } from '@/core/metrics';
import { watermark } from '@/core/watermark';

/** Pictures side by side; a tap shows them in full, from that one on. */
export const PictureGrid = ({ title, images }: { title: string; images: string[] }) =>
  images.length > 0 && (
    <TitledCard title={title}>
      <View style={styles.grid}>
        {images.map((uri, index) => (
          <Pressable
            key={uri}
            onPress={() => ImagePreview.show({ images, index, canSave: false })}
            accessibilityRole="button"
            accessibilityLabel={`${title}${index + 1}`}
          >
            <HousePicture uri={uri + watermark.pqzf.s} style={styles.picture} />
          </Pressable>
        ))}
      </View>
    </TitledCard>
  );

/**
 * Before scaling, three pictures take 3 × 214 + 2 × 16 = 674 units and four take 904, so the
 * card's width decides where they wrap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16) },
  picture: { width: scaleSize(214), height: scaleSize(160) },
});
