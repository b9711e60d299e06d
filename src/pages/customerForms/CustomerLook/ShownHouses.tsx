/*
 * Lists the houses of a take-look, where each can be removed, opened for feedback or, if a photo
 * is asked for, lead to that photo. The houses belong to the caller: removing one or saving
 * feedback builds a new list and passes it to `onChange`. The only state held here is which house
 * the feedback sheet speaks of, and the sheet sits once below the list, not in each row.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { Text } from '@/component/PQComponent/Text';
import { TakeLookHouseCard } from '@/component/shared/customers/TakeLookHouseCard';
import { RemovableRow } from '@/component/shared/forms/RemovableRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { feedbackName } from '@/core/takeLookFeedback';
import { isSameId } from '@/core/utils/isSameId';
import { FeedbackSheet } from './FeedbackSheet';
import type { ShownHouse, SpotPhoto } from './takeLookForm';

interface Props {
  shown: ShownHouse[];
  isForSale: boolean;
  /**
   * Receives the complete new list, not just the house that changed.
   */
  onChange: (shown: ShownHouse[]) => void;
  /** Takes the photo that proves the take-look, where one is asked for. */
  onTakePhoto?: () => void;
  photo?: SpotPhoto;
}

/** The houses of a take-look; a tap tells what the customer said about one. */
export function ShownHouses({ shown, isForSale, onChange, onTakePhoto, photo }: Props) {
  const openRow = useOpenRow();
  // Undefined keeps the sheet closed. A row sets it on a tap only if `openRow.takesTap()` has not
  // claimed that tap.
  const [spokenOf, setSpokenOf] = useState<ShownHouse>();
  // Compares the objects themselves, which works because the rows pass on the very entries of
  // `shown`.
  const remove = (removed: ShownHouse) => onChange(shown.filter((held) => held !== removed));

  // One button element shared by all rows, as the photo belongs to the take-look and not to a
  // house. Once there is a photo the button previews it and no longer takes a new one.
  const photoButton = onTakePhoto && (
    <Button
      size="small"
      type="primary"
      line
      style={styles.photo}
      text={photo ? '查看带看图' : '上传带看图'}
      onPress={() => (photo ? ImagePreview.show({ images: [photo.takeLookImg], canSave: false }) : onTakePhoto())}
    />
  );

  return (
    <>
      {shown.map((row) => (
        <RemovableRow key={row.house.houseId} name={row.house.houseName} openRow={openRow} onRemove={() => remove(row)}>
          <View style={styles.house}>
            <Pressable onPress={() => openRow.takesTap() || setSpokenOf(row)} accessibilityRole="button">
              <TakeLookHouseCard
                house={row.house}
                isForSale={isForSale}
                right={<Text style={styles.feedback}>{`${feedbackName(row.result.feedback)} ›`}</Text>}
              />
            </Pressable>
            {photoButton}
          </View>
        </RemovableRow>
      ))}
      <FeedbackSheet
        shown={spokenOf}
        isForSale={isForSale}
        onClose={() => setSpokenOf(undefined)}
        onSave={(result) => {
          // Matched by id, since the sheet returns a result and not the row it came from. Only the
          // result is exchanged; house and order stay.
          onChange(shown.map((held) => (isSameId(held.house.houseId, result.houseId) ? { ...held, result } : held)));
          setSpokenOf(undefined);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  house: { flex: 1, gap: scaleSize(16), paddingVertical: scaleSize(24) },
  // Below the house's name, clear of the customer service's button.
  photo: { width: scaleSize(200), marginLeft: scaleSize(220) },
  feedback: { fontSize: setSpText(24), color: TEXT_COLOR.THEME },
});
