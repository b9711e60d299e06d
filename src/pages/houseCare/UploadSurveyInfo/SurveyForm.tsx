/*
 * Holds the photos and the floor plan of a survey while they are edited, and saves them together.
 * Uploads, room choices and the title mark each update the list in state, where a photo is known
 * by its imgUrl. Saving checks the list, sends it as cells, and on success marks the form as
 * saved, closes the screen and tells the other screens. A failed save leaves the form open with
 * all entries.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Photo } from '@/device/photos';
import { baseApi } from '@/services/baseService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';
import type { SurveyDescription } from '@/services/houseSurveyService';
import { FloorPlan } from './FloorPlan';
import { type PictureActions, PictureRow } from './PictureRow';
import { cellsOf, faultIn, firstRoom, noRoom, type SurveyPicture } from './surveyPictures';
import type { SurveyParams } from './UploadSurveyInfo';
import { UploadTile } from './UploadTile';
import { useRoomPicker } from './useRoomPicker';

interface Props {
  params: SurveyParams;
  isChange: boolean;
  tree: SurveyDescription[];
  pictures: SurveyPicture[];
  /**
   * The plan as it was on opening. If there was one, FloorPlan is fixed; one added during this
   * visit can still be replaced or removed.
   */
  plan: string;
  /**
   * Counts survey photos alone, without the floor plan.
   */
  least: number;
  most?: number;
}

const AT_ONCE = 5;

/**
 * Renames the fields of the upload's answer to httpPath and id for the sheet.
 */
async function uploadPhoto({ url }: Photo) {
  const { fileUrl, fileId } = await baseApi.uploadFileCommon({ url });
  return { httpPath: fileUrl, id: fileId };
}

/**
 * Common to adding and replacing, so both have the same limit on size and the same upload.
 */
const sheet = { asksForBoth: true, maxMegabytes: 15, inTurn: true, uploadPhoto };

export function SurveyForm({ params, isChange, tree, least, most, ...saved }: Props) {
  const { houseId, title, houseType, uploadSuccessCallback } = params;
  const { closeScreen } = useScreen();
  const [, run] = useBusy();
  // The loaded values only start the state; from here on the form's own list counts.
  const [pictures, setPictures] = useState(saved.pictures);
  const [plan, setPlan] = useState(saved.plan);
  const [removing, setRemoving] = useState<SurveyPicture>();
  useWholeScreen();
  // Watches both values together. leave serves as the back action, and question feeds the dialog
  // at the end of the page.
  const { leave, saved: keepAsSaved, question } = useFormLeaving({ pictures, plan });

  /** By their addresses: an upload may end after others were taken out. */
  const change = ({ imgUrl }: SurveyPicture, entries: Partial<SurveyPicture>) =>
    setPictures((held) => held.map((picture) => (picture.imgUrl === imgUrl ? { ...picture, ...entries } : picture)));
  const pickRoom = useRoomPicker(tree, change);

  const add = () =>
    ImageUploadSheet.show({
      ...sheet,
      isBackImageId: true,
      limitNum: AT_ONCE,
      takesSeveral: true,
      callBackFun: (photos) => {
        // A new photo starts in the first room of the tree and never as title.
        const added = photos.map(({ path, id }) => ({ imgUrl: path, imgId: id, isTitle: false, ...firstRoom(tree) }));
        // Appends to the list held when the upload ends, so edits made in the meantime are kept.
        setPictures((held) => [...held, ...added]);
      },
    });
  /** Only a photo from the camera is taken for another one of the same room. */
  const replace = (picture: SurveyPicture) =>
    ImageUploadSheet.show({
      ...sheet,
      isBackImageId: true,
      // A photo not taken with the camera loses the room and the title mark; a taken one keeps
      // both. If the old photo is gone by now, no entry matches and nothing changes.
      callBackFun: ([{ path, id }], isTaken) =>
        change(picture, { imgUrl: path, imgId: id, ...(!isTaken && { isTitle: false, ...noRoom }) }),
    });
  const toggleTitle = ({ imgUrl }: SurveyPicture) =>
    setPictures((held) =>
      held.map((one) => {
        // With A as title, pressing B gives A false and B true; pressing B again gives false for
        // both. So at most one title remains after a press.
        const isTitle = one.imgUrl === imgUrl && !one.isTitle;
        // An entry whose mark stays the same is returned as the same object, which spares its
        // memoized row a new drawing.
        return one.isTitle === isTitle ? one : { ...one, isTitle };
      }),
    );
  const remove = (picture: SurveyPicture) =>
    isChange && pictures.length === 1 ? void Toast.show('至少保留一张图片') : setRemoving(picture);
  /** One object for all rows at all times, which knows the newest of each. */
  const actions = useRef({} as PictureActions).current;
  // Done at each render, so that remove, for one, sees the current number of pictures even from a
  // row that was not drawn again.
  Object.assign(actions, { pickRoom, replace, toggleTitle, remove });

  const save = async () => {
    // Checked before the loading toast and the request, so a fault costs no call.
    const fault = faultIn(pictures, { least, most });
    if (fault) return Toast.show(fault);
    const { businessType } = houseKindCodes(houseType);
    const survey = { houseId, cells: cellsOf(pictures), businessType, houseTypeImgUrl: plan } as const;
    Toast.loading('');
    try {
      // The chosen function is called detached from houseApi, so neither of the two may rely on
      // this. Both take the same arguments.
      await (isChange ? houseApi.updateSurveyInfo : houseApi.uploadSurveyInfo)(survey, houseType);
    } catch {
      // Only takes away the loading toast; the form is not marked as saved.
      return Toast.clear();
    }
    // Comes before closeScreen, so that the form counts as saved when the screen closes.
    keepAsSaved();
    Toast.success('保存成功');
    uploadSuccessCallback?.();
    closeScreen();
    events.emit('refreshSurveyImgDetail');
    events.emit('refreshHouseListListen');
    events.emit('refreshWeihuDetail');
    // Only a change is logged, not a first upload.
    if (!isChange) return;
    const [applyUserId, applyUserName] = (['Id', 'Name'] as const).map((key) => AppStorage.get(key) ?? '');
    // Not awaited: the survey is already stored, and closing does not depend on the log.
    houseApi.updateSurveyInfoMarkLog({ applyUserId, applyUserName, businessType, fromType: 1, houseId });
  };

  // The count includes the plan, the look of the button does not: with a least number of 8, seven
  // photos and a plan show 8 while the button still has the disabled type.
  return (
    <Page
      title={title}
      backClick={leave}
      scroll
      footer={
        <>
          <Text style={styles.count}>
            已上传
            <Text style={styles.number}>{` ${pictures.length + (plan ? 1 : 0)} `}</Text>
            张图
          </Text>
          <Button
            type={pictures.length >= least ? 'primary' : 'disabled'}
            text="保存"
            style={styles.save}
            onPress={() => run(save)}
          />
        </>
      }
    >
      <FormCard title="上传实勘图" required>
        {pictures.map((picture) => (
          <PictureRow key={picture.imgUrl} picture={picture} tree={tree} actions={actions} />
        ))}
        <UploadTile text="上传实勘" onPress={add} />
      </FormCard>
      <FormCard title="上传户型图">
        <FloorPlan address={plan} isFixed={Boolean(saved.plan)} onChange={setPlan} />
      </FormCard>
      <ConfirmModal
        modalVisible={removing !== undefined}
        type="confirm"
        content="确认删除该实勘图吗？"
        onClose={() => setRemoving(undefined)}
        rightBtnClick={() => setPictures((held) => held.filter(({ imgUrl }) => imgUrl !== removing?.imgUrl))}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  count: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  number: { fontWeight: '600', color: TEXT_COLOR.THEME },
  save: { width: scaleSize(320), borderRadius: scaleSize(16) },
});
