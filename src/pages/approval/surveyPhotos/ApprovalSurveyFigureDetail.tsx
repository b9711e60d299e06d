/*
 * Shows newly taken photos of a house for approval, each cell with its room. Two loads run side by
 * side: the page fetches the record by taskId, and the screen fetches the list of room
 * descriptions. The record's houseSurveyAuditVO then feeds the house card, the facts and the
 * photos, with a card for the reason on top if the request was rejected.
 */
import { Cell } from '@/component/PQComponent/Cell';
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import { ReviewedPhotos } from '@/component/shared/photos/ReviewedPhotos';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { SurveyPhotosRecord } from '@/services/approvalRecords';
import { approvalApi } from '@/services/approvalService';
import { houseApi } from '@/services/houseService';

/**
 * Compared with the status of the house: only with this value is its imgUrl put on the card.
 */
const SHOWS_PICTURE = 1;

/** New photos were taken of a house, each with the room that it shows. */
export default function ApprovalSurveyFigureDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  // Loaded apart from the record, with no dependency on taskId. Until it arrives the photos get an
  // empty list of rooms, so they needn't wait for it.
  const rooms = useLoad(() => houseApi.getSurveyDescribe(), []);
  // A rejection is recognised by the text of statusValue, 审核驳回, not by a code. The fact 房间图 has no
  // value because it is the caption of the photos below it.
  return (
    <ApprovalDetailPage
      title="实勘图审核"
      taskId={taskId}
      fromPage="ApprovalSurveyFigureDetail"
      getRecord={() => approvalApi.getSurveyAuditDetail(taskId)}
      ownsReason
    >
      {({ statusValue, houseSurveyAuditVO: survey }) => (
        <>
          {statusValue === '审核驳回' && (
            <TitledCard title="驳回原因">
              <Cell title="驳回原因：" content={survey.rejectReason || '-'} numberOfLines={10} />
            </TitledCard>
          )}
          <SurveyedHouse house={survey} />
          <TitledCard title="审核信息">
            <FactGroup
              facts={[
                ['上传人：', survey.uploadName || '暂无数据'],
                ['上传时间：', survey.createTime || '--'],
                ['审核时间：', survey.checkTime || '--'],
                ['房间图：', ''],
              ]}
            />
            <ReviewedPhotos cells={survey.cells} planUrl={survey.houseTypeImgUrl} rooms={rooms.data ?? []} />
          </TitledCard>
        </>
      )}
    </ApprovalDetailPage>
  );
}

/**
 * Fills the house card directly, without reviewedHouseOf. Type 0 is a sale and decides both the
 * unit and isForRent, so the two have to agree. Missing counts read 0: two rooms, one parlor and
 * nothing else give 2室1厅0卫0厨.
 */
const SurveyedHouse = ({ house }: { house: SurveyPhotosRecord['houseSurveyAuditVO'] }) => (
  <ApprovalHouseCard
    house={{
      photo: isCode(house.status, SHOWS_PICTURE) ? house.imgUrl : '',
      name: house.estateName,
      code: house.houseCode,
      rooms: `${house.rooms ?? 0}室${house.parlor ?? 0}厅${house.bathroom ?? 0}卫${house.kitchen ?? 0}厨`,
      area: house.area,
      price: house.salePrice,
      priceUnit: isCode(house.type, 0) ? '万元' : '元/月',
    }}
    houseId={house.houseId}
    isForRent={!isCode(house.type, 0)}
    disabled={!house.houseIsValid}
  />
);
