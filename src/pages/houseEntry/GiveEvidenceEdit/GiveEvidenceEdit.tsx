/*
 * Edits the set of proof photos of a recorded house and stores it as a whole. The ids from the
 * route seed the photo hook, which from then on holds the current ids for the counter, the button
 * and the leave question. Submitting sends these ids, then refreshes the record list, returns to
 * it and confirms with a toast.
 */
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import { prerecordHouseApi } from '@/services/prerecordHouseService';

interface Params {
  housePreInputId: string;
  /** Ids of the photos that are stored, joined by ",". */
  proofImgs: string;
}

/**
 * Feeds both the photo hook and the counter, so the limit shown is the limit applied.
 */
const LIMIT = 15;

/** The photos that prove a house recorded in advance. */
export default function GiveEvidenceEdit({ params: { housePreInputId, proofImgs } }: ScreenProps<Params>) {
  const photos = usePhotos({ limit: LIMIT, stored: codesOf(proofImgs) });
  const { leave, question } = useFormLeaving({ imgIdArr: photos.ids });

  const submit = async () => {
    try {
      // The full list goes out, not just what was added, in the same joined form in which
      // proofImgs came in: ids 'a' and 'b' are sent as 'a,b'.
      await prerecordHouseApi.postHousepreinputUpload({ housePreInputId, housePreProofImgs: photos.ids.join(',') });
    } catch {
      // After a failure the page stays open with its photos, and the list is not told to refresh.
      return;
    }
    events.emit('refreshPrerecordHouseList');
    NavigationService.goPage({}, 'PrerecordHouseList');
    Toast.show('上传成功');
  };

  // The button is disabled at zero photos, so an empty list cannot be submitted with it.
  return (
    <Page
      title="举证信息"
      backClick={leave}
      scroll
      mainButton={{ text: '提交', disabled: !photos.ids.length, onPress: submit }}
    >
      <TitledCard
        title="上传信息"
        style={styles.card}
        beside={
          <Text style={styles.count}>
            {photos.ids.length}/{LIMIT}
          </Text>
        }
      >
        <PhotoBlock {...photos.block} column={3} />
      </TitledCard>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: scaleSize(16) },
  count: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
