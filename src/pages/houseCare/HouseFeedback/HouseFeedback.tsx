/*
 * Gathers a correction to a floor plan in three parts, the kind of fault, a description and at
 * most one picture, and sends them as a single request. Each part is kept in this screen's own
 * state until the submit button calls `saveFeedback`, which puts them together with the ids from
 * the params. The plans shown at the top are for comparison only and are not sent.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { planFaults } from '@/core/planFaults';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseKindCodes } from '@/services/houseKindCodes';
import type { EstateBasisInfo, HouseDetailRecord } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';

/**
 * `detailKind` decides two things when sending: the business type in the request and which
 * analytics action is recorded.
 */
interface Params {
  id: string;
  /** The house is for sale. */
  detailKind: boolean;
  houseData: HouseDetailRecord;
  /**
   * Needed only for its estateId; when it is left out, the request is built with estateId
   * undefined.
   */
  houseBaseData?: EstateBasisInfo;
  /** Addresses of the floor plans that show at present. */
  houseTypeImgList: readonly string[];
}

/**
 * Lies outside the indexes of `planFaults`, which start at 0, so no radio button is marked when
 * the page opens.
 */
const NOT_CHOSEN = -1;

/** Says what is wrong with a house's floor plan, and hands in the right one. */
export default function HouseFeedback({ params }: ScreenProps<Params>) {
  // An empty `houseTypeImgList` leaves out the whole card of present plans, its title included.
  const { id, detailKind, houseBaseData, houseTypeImgList } = params;
  const [, send] = useSend();
  // Holds an index into `planFaults`, not a name. The same number marks the chosen row and goes
  // into the request.
  const [correctionType, setCorrectionType] = useState(NOT_CHOSEN);
  const [feedback, setFeedback] = useState('');
  // With a limit of 1 there is a single picture to hand in, which is why `saveFeedback` reads just
  // the first id.
  const photos = usePhotos({ limit: 1, sheet: { asksForBoth: true } });

  // Reads text, choice and photo as they stand at the press. The order counts: the check of the
  // text comes first, so an incomplete form causes no request.
  const saveFeedback = () => {
    // The description is the one part checked here; when it is empty, a toast says so and the
    // function ends.
    if (!feedback) return Toast.show('请输入反馈内容');
    const houseType = houseKindCodes(detailKind).businessType;
    // The default turns an empty list of ids into null, so the request says outright that there is
    // no picture.
    const [attachment = null] = photos.ids;
    const { estateId } = houseBaseData ?? {};
    // `correctionType` is a position in `planFaults`, so changing the order of that list changes
    // what the number says to the receiver: the second name is sent as 1.
    const correction = { houseId: id, houseType, correctionType, feedback, houseImageId: null, attachment, estateId };
    // Sale and rent pages are counted apart in the analytics, hence two actions for the same form.
    const action = detailKind ? BURIED_API.PERDETAIL_FEEDBACK_EDIT : BURIED_API.RENTDETAIL_FEEDBACK_EDIT;
    return send(() => houseApi.addProblemFeedback(correction, true), {
      doneText: '反馈成功',
      // Records the analytics action from within `tell` and not at the press, so a press stopped
      // by the check above is not counted.
      tell: () => setPointParams({ action }),
      // Gives a failed request its own message. The entries stay in state, so the user can submit
      // again without typing anew while the page is open.
      failed: () => Toast.show('请求失败，请稍后重试'),
    });
  };

  return (
    <Page title="户型图纠错" scroll mainButton={{ text: '提交', onPress: saveFeedback }}>
      {houseTypeImgList.length > 0 && (
        <FormCard title="当前户型图">
          <PhotoBlock photos={houseTypeImgList} column={2} style={styles.photos} />
        </FormCard>
      )}
      <FormCard title="纠错类型">
        <View style={styles.faults} accessibilityRole="radiogroup">
          {planFaults.map((name, code) => (
            <Pressable
              key={name}
              style={styles.row}
              onPress={() => setCorrectionType(code)}
              accessibilityRole="radio"
              aria-checked={code === correctionType}
            >
              <ChosenMark isChosen={code === correctionType} />
              <Text style={styles.text}>{name}</Text>
            </Pressable>
          ))}
        </View>
      </FormCard>
      <FormCard title="反馈内容" required>
        <TextArea
          value={feedback}
          onChangeText={setFeedback}
          placeholder="请描述户型图的问题"
          maxLength={200}
          border={false}
          accessibilityLabel="反馈内容"
        />
      </FormCard>
      <FormCard title="正确户型图">
        <PhotoBlock {...photos.block} style={styles.photos} />
      </FormCard>
    </Page>
  );
}

const styles = StyleSheet.create({
  photos: { paddingVertical: scaleSize(16) },
  faults: { paddingBottom: scaleSize(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), minHeight: scaleSize(80) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
