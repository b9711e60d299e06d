/*
 * Draws a square of the given size that holds either the photo or a house icon with a caption. The
 * status decides first, then whether there is an address.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { photoAddress } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { SurveyAuditRow } from '@/services/surveyExamineService';
import { PASSED } from './auditStates';

interface Props {
  upload: Pick<SurveyAuditRow, 'status' | 'imgUrl'>;
  /** Layout units. */
  size: number;
  /** Stands before what the caption says of the photos. */
  subject?: string;
}

/**
 * Status 1 has no entry: a passed upload without a picture falls back to the caption for no
 * photos.
 */
const captions: Record<number, string | undefined> = { 0: '待审核', 2: '已驳回', 3: '已失效' };

/** The title picture, which shows once the photos have passed. */
export function UploadPicture({ upload: { status, imgUrl }, size, subject = '' }: Props) {
  const box = [styles.box, { width: size, height: size }];
  // Both conditions are needed: an upload that waits or was rejected may already have an address,
  // and its picture must not show yet.
  if (isCode(status, PASSED) && imgUrl) return <NetworkPicture uri={photoAddress(imgUrl)} style={box} />;
  // `subject` goes only before a known status: with '照片' status 2 reads 照片已驳回, while an unlisted
  // status reads 暂无实勘 without it.
  const caption = captions[status];
  return (
    <View style={box}>
      <House size={scaleSize(48)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.25} />
      <Text style={styles.caption}>{caption ? subject + caption : '暂无实勘'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
});
