import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { ConfirmModal } from '../overlays/ConfirmModal';
import { Page } from '../page/Page';
import { PhotoBlock } from '../photos/PhotoBlock';
import { usePhotos } from '../photos/usePhotos';
import { CountedText } from './CountedText';
import { FormCard } from './FormCard';
import { useFormLeaving } from './useFormLeaving';

interface Props {
  title?: string;
  /** The header's button that sends the reason. */
  sendText?: string;
  /** Above the input. */
  heading?: string;
  /** Puts a star behind the heading. */
  isRequired?: boolean;
  placeholder?: string;
  /** Said when nothing was typed; empty for a form that needs no reason. */
  emptyText?: string;
  /** Blanks alone are a reason too. */
  takesBlanks?: boolean;
  maxLength?: number;
  /** How many photos may prove the reason. */
  photoLimit?: number;
  /** They come from `ImageUploadSheet` instead of a screen, and count as typed when the form is left. */
  photosOnSheet?: boolean;
  /** `useFormLeaving` asks; "none" leaves without a question. */
  leaving?: Omit<NonNullable<Parameters<typeof useFormLeaving>[1]>, 'leaveForm'> | 'none';
  /** Further taps are ignored until its promise has settled. `saved` lets the form be left without a question. */
  onSend: (reason: string, images: string[], imageIds: string[], saved: () => void) => unknown;
}

/** A page for one text, with photos if need be: why somebody refuses, doubts or asks for something, or what he has noted. */
export function TextForm(props: Props) {
  const { title = '驳回原因', sendText = '提交', placeholder = '请输入驳回原因', emptyText = placeholder } = props;
  const { maxLength = 100, photoLimit = 0, photosOnSheet = false, leaving = {}, onSend } = props;
  const [reason, setReason] = useState('');
  const fromScreen = { pageTitle: '上传附件', pictureOptions: { width: 1080 } };
  const photos = usePhotos({ limit: photoLimit, ...(photosOnSheet ? { sheet: { asksForBoth: true } } : fromScreen) });
  const form = photosOnSheet ? { reason, photos: photos.ids } : { reason };
  const countText = `${photos.ids.length ? '上传' : '上传照片'} ${photos.ids.length}/${photoLimit}`;
  const asks = leaving !== 'none';
  const { leave, saved, question } = useFormLeaving(form, asks ? leaving : { takesBackKey: false });
  const [, run] = useBusy();

  const send = () => {
    if (emptyText && !(props.takesBlanks ? reason : reason.trim())) return void Toast.show(emptyText);
    return run(async () => onSend(reason, photos.paths, photos.ids, saved));
  };

  return (
    <Page title={title} rightTitle={sendText} rightClick={send} {...(asks && { backClick: leave })} scroll>
      <FormCard title={props.heading} required={props.isRequired}>
        <CountedText
          value={reason}
          onChangeText={setReason}
          placeholder={placeholder}
          maxLength={maxLength}
          accessibilityLabel={title}
        />
      </FormCard>
      {photoLimit > 0 && (
        <FormCard
          title={photosOnSheet ? '上传照片' : '上传附件'}
          beside={<Text style={styles.photoCount}>{`${photos.ids.length}/${photoLimit}`}</Text>}
        >
          <View style={styles.photos}>
            <PhotoBlock {...photos.block} addText={photosOnSheet ? countText : undefined} />
          </View>
        </FormCard>
      )}
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  photoCount: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  photos: { paddingVertical: scaleSize(16) },
});
