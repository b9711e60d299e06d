import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { takeLookFeedback } from '@/core/takeLookFeedback';
import { TakeLookHouseCard } from '../TakeLookHouseCard';
import { FeedbackSheet } from './FeedbackSheet';
import type { LocatedPhoto, ShownHouse } from './takeLookForm';

interface Props {
  shown: ShownHouse[];
  isForSale: boolean;
  onChange: (shown: ShownHouse[]) => void;
  /** Takes the photo that proves the take-look, where one is asked for. */
  onTakePhoto?: () => void;
  photo?: LocatedPhoto;
}

/** The houses of a take-look; a tap tells what the customer said about one. */
export function ShownHouses({ shown, isForSale, onChange, onTakePhoto, photo }: Props) {
  const openRow = useOpenRow();
  const [spokenOf, setSpokenOf] = useState<ShownHouse>();
  const remove = (removed: ShownHouse) => onChange(shown.filter((held) => held !== removed));

  const photoButton = onTakePhoto && (
    <Button
      size="small"
      type="primary"
      line
      style={styles.photo}
      text={photo ? '查看带看图' : '上传带看图'}
      onPress={() =>
        photo ? ImagePreview.show({ images: [photo.takeLookImg], closeOnClickOverlay: true }) : onTakePhoto()
      }
    />
  );

  return (
    <>
      {shown.map((row) => (
        <SwipeRow
          key={row.house.houseId}
          openRow={openRow}
          actions={[{ text: '删除', color: DELETE_COLOR, onPress: () => remove(row) }]}
        >
          <View style={styles.row}>
            <Pressable
              onPress={() => remove(row)}
              hitSlop={10}
              accessibilityRole="button"
              accessibilityLabel={`删除${row.house.houseName}`}
            >
              <CircleMinus size={scaleSize(40)} color={DELETE_COLOR} strokeWidth={1.75} />
            </Pressable>
            <View style={styles.house}>
              <Pressable onPress={() => openRow.takesTap() || setSpokenOf(row)} accessibilityRole="button">
                <TakeLookHouseCard
                  house={row.house}
                  isForSale={isForSale}
                  right={<Text style={styles.feedback}>{`${takeLookFeedback.feedback[row.result.feedback]} ›`}</Text>}
                />
              </Pressable>
              {photoButton}
            </View>
          </View>
        </SwipeRow>
      ))}
      <FeedbackSheet
        shown={spokenOf}
        onClose={() => setSpokenOf(undefined)}
        onSave={(result) => {
          onChange(shown.map((held) => (held.house.houseId === result.houseId ? { ...held, result } : held)));
          setSpokenOf(undefined);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    paddingVertical: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  house: { flex: 1, gap: scaleSize(16) },
  photo: { alignSelf: 'flex-end', width: scaleSize(200) },
  feedback: { fontSize: setSpText(24), color: TEXT_COLOR.THEME },
});
