/*
 * Lets the user report a problem with one or more types, a description and optional photos. The
 * page first loads the types, and only then mounts the form, which keeps the entries in its own
 * state. One `report` object gathers them, and it is both watched for leaving and sent on
 * submitting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { CountedText } from '@/component/shared/forms/CountedText';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ReasonChips } from '@/component/shared/forms/ReasonChips';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { feedbackApi, type ProblemType } from '@/services/feedbackService';

const TITLE = '问题反馈';

/**
 * `mineTools` passes both values when it opens this route. They are not shown here but travel
 * along in the report, as empty strings if absent.
 */
interface Params {
  roleCode?: string;
  roleName?: string;
}

export default function ProblemFeedback({ params }: ScreenProps<Params>) {
  const types = useLoad(feedbackApi.getFeedbackType, [], { isOnce: true });
  return (
    <LoadedPage title={TITLE} load={types} skeleton="singleLine">
      {(found) => <FeedbackForm types={found} {...params} />}
    </LoadedPage>
  );
}

function FeedbackForm({ types, roleCode = '', roleName = '' }: Params & { types: ProblemType[] }) {
  const [typeList, setTypeList] = useState<string[]>([]);
  const [content, setContent] = useState('');
  // The limit is repeated as `/10` in the text of the photo block, so the two have to change
  // together.
  const photos = usePhotos({ limit: 10, sheet: { asksForBoth: true } });
  // A field added here is sent and also counts as an entry when the user leaves. `imgList` holds
  // the ids of the photos, not the pictures themselves.
  const report = { typeList, content, imgList: photos.ids, roleCode, roleName };
  const { leave, question } = useFormLeaving(report);
  const [, send] = useSend();

  const submit = () => {
    // The first gap found is the only one told, and nothing is sent. `void` makes these paths
    // return undefined whatever the toast returns.
    if (!typeList.length) return void Toast.show('还未选择问题类型');
    // A description of nothing but spaces counts as empty. Trimming serves only this check; the
    // text is sent as it was typed.
    if (!content.trim()) return void Toast.show('问题描述为空，请填写');
    // The loading overlay is tied to the request itself, so it does not appear for a report that
    // fails the checks above.
    return send(() => Loading.during(feedbackApi.getFeedbackSave(report)), { doneText: '保存成功' });
  };

  return (
    <Page title={TITLE} backClick={leave} scroll mainButton={{ text: '提交', onPress: submit }}>
      <FormCard title="问题类型" required>
        <View style={styles.room}>
          <ReasonChips reasons={types} chosen={typeList} onChange={setTypeList} />
        </View>
      </FormCard>
      <FormCard title="问题描述" required>
        <CountedText
          value={content}
          onChangeText={setContent}
          maxLength={500}
          placeholder="请描述您遇到的问题，以及出现问题时的操作"
          accessibilityLabel="问题描述"
        />
      </FormCard>
      <FormCard title="图片">
        <View style={styles.room}>
          <PhotoBlock {...photos.block} addText={`上传照片 ${photos.ids.length}/10`} />
        </View>
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({ room: { paddingTop: scaleSize(12), paddingBottom: scaleSize(28) } });
