/*
 * Shows the photos filed for a house with their audit facts, and lets a waiting upload be passed
 * or rejected. The upload and the room descriptions are loaded separately and meet in the photo
 * block. Passing asks for confirmation and then judges the upload from here, while rejecting moves
 * to a screen that asks for the reason. The refresh event loads only the upload again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { ReviewedPhotos } from '@/component/shared/photos/ReviewedPhotos';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { houseApi } from '@/services/houseService';
import { type SurveyAuditDetail, surveyExamineApi } from '@/services/surveyExamineService';
import { AuditStatus } from '../parts/AuditStatus';
import { PASSED, REJECTED, uploadStates, WAITING } from '../parts/auditStates';
import { judgeUpload } from '../parts/judgements';
import { UploadPicture } from '../parts/UploadPicture';
import { areaText, priceUnit, roomsText } from '../parts/uploadTexts';

export interface UploadParams {
  /**
   * Sent with houseType to load the upload and to judge it, and handed on unchanged to the reject
   * screen, which takes the same params.
   */
  surveyId: string;
  /** 0 or none for a sale. */
  houseType?: number | null;
}

/** The photos that somebody has filed for a house, to be let online or sent back. */
export default function SurveyExamineDetail({ params: { surveyId, houseType } }: ScreenProps<UploadParams>) {
  // The house type is part of the request, so a change in either value has to load again.
  const detail = useLoad(() => surveyExamineApi.getSurveyExamineDetail(surveyId, houseType), [surveyId, houseType]);
  // Doesn't depend on the upload, hence the empty dependencies. Until it answers, the photos are
  // drawn with an empty list of rooms instead of being held back.
  const rooms = useLoad(() => houseApi.getSurveyDescribe(), []);
  useEvent('refreshSurveyExamineDetail', detail.reload);
  // Only the runner is taken; the busy state itself isn't read here.
  const [, run] = useBusy();

  // Runs after the question has been confirmed. The message waits for judgeUpload to answer with
  // success; the house type goes out under the name type.
  const pass = async () => {
    if (await judgeUpload({ surveyId, type: houseType, status: PASSED })) Toast.show('操作成功');
  };

  // The action bar stands outside the scrolling page and the loaded record, so it reads the status
  // from detail.data, which may not be there yet. In the facts, the reason for rejection appears
  // only for a rejected upload, and the last label has no text because it heads the photos that
  // follow.
  return (
    <View style={styles.screen}>
      <Page title="实勘图审核" scroll style={styles.page}>
        <LoadedRecord load={detail} skeleton="LcertificateDetail">
          {(upload) => (
            <>
              <AuditStatus state={uploadStates[upload.status]} />
              <UploadedHouse upload={upload} />
              <TitledCard title="审核信息">
                <FactGroup
                  facts={[
                    ['上传人:', upload.uploadName || '--'],
                    ['上传时间:', upload.createTime || '--'],
                    ['审核时间:', upload.checkTime || '--'],
                    ...(isCode(upload.status, REJECTED) ? ([['驳回原因:', upload.rejectReason || '--']] as const) : []),
                    ['房间图:', ''],
                  ]}
                />
                <ReviewedPhotos cells={upload.cells} planUrl={upload.houseTypeImgUrl} rooms={rooms.data ?? []} />
              </TitledCard>
            </>
          )}
        </LoadedRecord>
      </Page>
      <ApprovalActionBar
        canExamine={isCode(detail.data?.status, WAITING)}
        onPressReject={() => NavigationService.goPage({ surveyId, houseType }, 'SurveyExamineReject')}
        onPressPass={() => surroundings.ask('请确认是否审核通过', () => run(pass))}
      />
    </View>
  );
}

/**
 * Sums up the house above the audit facts. A missing price leaves only its unit, and a status
 * without an entry in uploadStates simply gets no stamp. The stamp comes last and is positioned
 * absolutely, so it lies over the card without moving the texts.
 */
const UploadedHouse = ({ upload }: { upload: SurveyAuditDetail }) => (
  <TitledCard title="详情">
    <View style={styles.house}>
      <UploadPicture upload={upload} size={scaleSize(132)} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {upload.estateName}
        </Text>
        <Facts facts={[upload.houseCode, roomsText(upload), areaText(upload)]} />
        <Text style={styles.price}>{`${upload.salePrice ?? ''}${priceUnit(upload)}`}</Text>
      </View>
    </View>
    {uploadStates[upload.status]?.isStamped && <ReviewStamp style={styles.stamp} />}
  </TitledCard>
);

/**
 * The texts column takes the width left by the picture and spreads its three lines over the height
 * of the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: scaleSize(16) },
  house: {
    flexDirection: 'row',
    gap: scaleSize(20),
    padding: scaleSize(16),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR,
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  stamp: { position: 'absolute', right: scaleSize(32), bottom: scaleSize(16) },
});
