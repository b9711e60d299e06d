/*
 * Shows an application to open a store, combining the approval record with the store's details.
 * Company facts and store facts are both read from the same store object, followed by its pictures
 * grouped by kind.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { PictureGroups } from '@/component/shared/companies/PictureGroups';
import { attachmentEnum } from '@/component/shared/companies/pictureKinds';
import { picturesByKind } from '@/component/shared/companies/picturesByKind';
import { companyFacts, storeFacts } from '@/component/shared/companies/storeFacts';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { pendingRequests } from '@/core/http/PendingRequests';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { expansionApi } from '@/services/expansionService';

/**
 * Fetches the application first because it carries the store id. An empty answer at either stage
 * ends the chain and is passed on, so below never runs with a record that lacks its store.
 */
async function getRecord(taskId: string) {
  const step = pendingRequests.steps();
  const record = await approvalApi.getStoreApplyDetail(taskId);
  const store = record && (await step(() => expansionApi.getStoreDetails(record.storeApplyInfo?.id ?? '')));
  return store && { ...record, store };
}

/** A company wants to open a store. */
export default function ApprovalStoreDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="创建门店审核"
      taskId={taskId}
      getRecord={() => getRecord(taskId)}
      below={({ store }) => {
        // The length is compared with 0 below to get a boolean: a bare 0 would itself be rendered,
        // and React Native refuses text outside a Text.
        const groups = picturesByKind(store.pictureMap, attachmentEnum);
        return (
          <>
            <TitledCard title="公司信息">
              <FactGroup facts={companyFacts(store)} />
            </TitledCard>
            <TitledCard title="门店信息">
              <FactGroup facts={storeFacts(store)} />
            </TitledCard>
            {groups.length > 0 && <PictureGroups groups={groups} isOneAlbum canSave />}
          </>
        );
      }}
    />
  );
}
