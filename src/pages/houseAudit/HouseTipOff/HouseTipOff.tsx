/*
 * Collects a complaint about one house, as ticked reasons, free text and photos, and sends it. The
 * ticks and the text are held as state here, while the photos live in their own hook, which hands
 * back their ids for the report. The page's right-hand button starts the submit, which checks the
 * text, picks the sale or rental call and then sends.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ReasonChips } from '@/component/shared/forms/ReasonChips';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { tipOffReasonList } from '@/core/tipOffReasons';
import { houseApi } from '@/services/houseService';

interface Params {
  houseId: string;
  /** The house is for sale. */
  detailKind: boolean;
}

/** Somebody has found a listing wrong. */
export default function HouseTipOff({ params: { houseId, detailKind } }: ScreenProps<Params>) {
  const [selectReasonArr, setSelectReasonArr] = useState<number[]>([]);
  const [tipOffReason, setTipOffReason] = useState('');
  const photos = usePhotos({ limit: 3, sheet: { asksForBoth: true } });
  const [, send] = useSend();

  const submit = () => {
    // Only the written text is required: with no chip ticked, an empty caseTypeList is sent.
    if (!tipOffReason) return Toast.show('问题描述为空，请填写');
    // Has to follow the same flag as the reason chips below, so that the chosen ids and the call
    // belong to the same kind of house.
    const tipOff = detailKind ? houseApi.houseTipOffTrade : houseApi.houseTipOffRent;
    const report = { caseTypeList: selectReasonArr, caseText: tipOffReason, houseId, uploadFileList: photos.ids };
    // The event is handed over as a callback rather than emitted here, since at this point nothing
    // has been sent yet.
    return send(() => tipOff(report), { doneText: '保存成功', tell: () => events.emit('refreshHouseDetail') });
  };

  return (
    <Page title="房源举报" rightTitle="提交" rightClick={submit} scroll>
      <FormCard title="举报理由" required>
        <ReasonChips
          reasons={tipOffReasonList(detailKind)}
          chosen={selectReasonArr}
          onChange={setSelectReasonArr}
          isSmall
        />
        <TextArea
          value={tipOffReason}
          onChangeText={setTipOffReason}
          placeholder="请输入举报理由，100字以内"
          maxLength={100}
          border={false}
          accessibilityLabel="举报理由"
        />
      </FormCard>
      <FormCard title="上传附件">
        <PhotoBlock {...photos.block} style={styles.photos} />
      </FormCard>
    </Page>
  );
}

const styles = StyleSheet.create({ photos: { paddingVertical: scaleSize(16) } });
