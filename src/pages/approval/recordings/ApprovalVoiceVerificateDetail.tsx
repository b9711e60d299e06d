/*
 * Shows a recorded call that is offered as proof for a listing. The page loads the record by
 * taskId and splits it: the proof feeds both the house card and the recording, while the rest goes
 * to the card as approval, for the reason of a rejection.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { RecordingRow } from '@/component/shared/media/RecordingRow';
import { useRecordings } from '@/component/shared/media/useRecordings';
import type { ScreenProps } from '@/core/routes';
import { isCode } from '@/core/utils/isCode';
import type { VoiceVerificationRecord } from '@/services/approvalRecords';
import { type ApprovalDetailRecord, approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from '../houseChanges/ChangedHouseCard';

type Proof = NonNullable<VoiceVerificationRecord['houseManagerVerifyVO']>;

/**
 * Stands in for an undefined proof, so that both parts can read their fields without checks. Its
 * businessType 0 counts as a sale.
 */
const NO_PROOF: Proof = { businessType: 0, houseId: '', timeId: '' };

/** A recorded call is to prove that a house is on offer. */
export default function ApprovalVoiceVerificateDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="语音验真审核"
      taskId={taskId}
      getRecord={() => approvalApi.getVeriftDetail(taskId)}
      ownsReason
    >
      {({ houseManagerVerifyVO: proof = NO_PROOF, ...approval }) => (
        <>
          <ProvenHouse proof={proof} approval={approval} />
          <ProofRecording proof={proof} />
        </>
      )}
    </ApprovalDetailPage>
  );
}

function ProvenHouse({ proof, approval }: { proof: Proof; approval: ApprovalDetailRecord }) {
  // These four have names that the card doesn't know. They are taken out and passed on below as
  // housePhotoId, estateName, area and salePrice.
  const { houseImgId, houseName, houseArea, housePrice, ...house } = proof;
  // An empty part keeps its place as '-': block 3, no cell, floor 5 and doorplate 501 give
  // 3---5-501.
  const door = [house.block, house.cell, house.floor, house.doorplate].map((part) => part || '-').join('-');
  // Whether the house is invalid depends on houseId here, not on isValid as in the card's default.
  return (
    <ChangedHouseCard
      house={{ ...house, housePhotoId: houseImgId, estateName: houseName, area: houseArea, salePrice: housePrice }}
      isForSale={isCode(house.businessType, 0)}
      facts={[
        ['楼栋信息：', door],
        ['申请人：', house.createBy || MISSING],
        ['门店名称：', house.storeName || MISSING],
        ['申请时间：', house.createTime || MISSING],
      ]}
      isInvalid={!house.houseId}
      approval={approval}
    />
  );
}

/**
 * The row is drawn even without a voiceUrl, and then gets an empty address.
 */
function ProofRecording({ proof }: { proof: Proof }) {
  const recordings = useRecordings();
  return (
    <TitledCard title="语音信息">
      <RecordingRow
        recordings={recordings}
        id={proof.timeId}
        url={proof.voiceUrl ?? ''}
        name={`举证人：${proof.createBy ?? ''}`}
        length={proof.times}
      />
    </TitledCard>
  );
}
