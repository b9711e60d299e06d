/*
 * Shows one card for each kind of photo, with its count, its limit and the means to add or remove.
 * The ids come from the draft; picked photos and removals are handed to the parent, which uploads
 * or filters and passes a new draft down.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import type { Photo } from '@/device/photos';
import { CONTRACT, idsOf, photoKinds, type StoreDraft } from './storeDraft';

interface Props {
  draft: StoreDraft;
  onPicked: (kind: number, room: number, photos: Photo[]) => unknown;
  onRemove: (kind: number, id: string) => void;
}

const addressOf = (id: string) => photoAddress(id, '');

/** The papers and photos of a store: the second step. */
export function StorePhotos({ draft, onPicked, onRemove }: Props) {
  // Holds the photos of all kinds in the order of the cards, whereas `photos` below has those of
  // one kind.
  const album = photoKinds.flatMap(({ key }) => idsOf(draft, key)).map(addressOf);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {photoKinds.map(({ key, title, most }) => {
        // `photos` is mapped from this array in the same order, so the index that `onRemove`
        // reports finds the right id here.
        const ids = idsOf(draft, key);
        // With 3 contract photos this reads 3/20. The contract card shows its note about the seal
        // instead, and the count appears in its add text.
        const count = `${ids.length}/${most}`;
        return (
          <FormCard key={key} title={title} required={key === CONTRACT}>
            <Text style={styles.note}>{key === CONTRACT ? '店面合同加盖公章' : count}</Text>
            <View style={styles.photos}>
              <PhotoBlock
                photos={ids.map(addressOf)}
                album={album}
                canSave
                limit={most}
                addText={`上传${count}`}
                onAdd={() =>
                  ImageUploadSheet.show({
                    asksForBoth: true,
                    takesSeveral: true,
                    limitNum: most - ids.length,
                    // The room passed on equals the limit given to the sheet: 18 of 20 leave 2. A
                    // larger selection is turned down as a whole by `uploadInTurn`.
                    onPhotos: (photos) => onPicked(key, most - ids.length, photos),
                  })
                }
                onRemove={(index) => onRemove(key, ids[index])}
              />
            </View>
          </FormCard>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(28) },
  /** Across from the card's title. */
  note: {
    position: 'absolute',
    top: scaleSize(-52),
    right: 0,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
  photos: { paddingVertical: scaleSize(16) },
});
