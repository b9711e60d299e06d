/*
 * Loads the plan pictures that match an estate and a layout, and shows them four to a line.
 * Pressing a picture both chooses it and opens it in the preview, while pressing its mark switches
 * the choice on or off. The choice lives with the caller: it comes in as chosen and goes out
 * through onChoose as the full address of the picture, or as an empty string for none.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { config } from '@/core/config';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { estateApi } from '@/services/estateService';
import type { Huxing } from './homeForm';

interface Props {
  estateId: string;
  huxing: Huxing;
  /** The address of one of them, or of another plan. */
  chosen: string;
  onChoose: (address: string) => void;
}

/** The plans that the community has for a layout; one of them may be taken for the house. */
export function HouseTypePictures({ estateId, huxing, chosen, onChoose }: Props) {
  const [roomCount, hallCount, toiletCount, kichCount] = huxing;
  // The four counts are listed one by one, so that a new array with equal counts does not pass for
  // a change.
  const { data: housetypeArray = [] } = useLoad(
    () => estateApi.getHouseTypeImage({ estateId, roomCount, hallCount, toiletCount, kichCount }),
    [estateId, ...huxing],
  );
  // Until something has loaded, and when no plan matches, the whole block is left out, its title
  // included.
  if (!housetypeArray.length) return null;

  const images = housetypeArray.map(({ img }) => img);
  const look = (index: number) => {
    onChoose(images[index]);
    ImagePreview.show({ images, index, canSave: false });
  };

  return (
    <View style={styles.block}>
      <Text style={styles.title}>户型图</Text>
      <View style={styles.pictures}>
        {images.map((img, index) => {
          // When chosen is the address of another plan, none of these is marked.
          const isChosen = img === chosen;
          return (
            <View key={img} style={styles.place}>
              <Pressable
                onPress={() => look(index)}
                accessibilityRole="button"
                accessibilityLabel={`户型图${index + 1}`}
              >
                <NetworkPicture
                  uri={img + config.IMAGE_SMALL}
                  style={[styles.picture, isChosen && styles.chosenPicture]}
                />
              </Pressable>
              <Pressable
                style={styles.mark}
                hitSlop={8}
                onPress={() => onChoose(isChosen ? '' : img)}
                accessibilityRole="checkbox"
                accessibilityLabel={`选择户型图${index + 1}`}
                aria-checked={isChosen}
              >
                <ChosenMark isChosen={isChosen} />
              </Pressable>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Each place has half the gap as padding on both sides, and the negative margin of the line takes
 * it back at the outer edges, so four places of 25% fill the width.
 */
const GAP = scaleSize(16);

const styles = StyleSheet.create({
  block: { gap: scaleSize(20), paddingVertical: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: -GAP / 2 },
  place: { width: '25%', paddingHorizontal: GAP / 2 },
  picture: {
    width: '100%',
    aspectRatio: 1,
    borderWidth: scaleSize(2),
    borderRadius: scaleSize(8),
    borderColor: TEXT_COLOR.TEXT_EEE_COLOR,
  },
  chosenPicture: { borderColor: TEXT_COLOR.T_337DE0 },
  mark: { position: 'absolute', top: 0, right: GAP / 2, backgroundColor: 'rgba(255,255,255,0.8)' },
});
