/*
 * Asks for the reason of a rejection and sends it with the refused state, for a store or a
 * company. The route parameter `type` picks the matching request and events from one table, and
 * the lists and detail pages that listen for those events load again.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { expansionApi } from '@/services/expansionService';
import { REFUSED } from '../parts/states';

/**
 * The keys are also the permitted values of `type`, so a new kind needs just an entry here.
 */
const rejections = {
  store: {
    reject: expansionApi.auditStoreInfo,
    // StoreList and StoreDetails listen for these two.
    tell: () => {
      events.emit('refreshOrgStoreList');
      events.emit('refreshOrgStoreDetails');
    },
  },
  company: {
    reject: expansionApi.auditCompanyInfo,
    tell: () => {
      events.emit('refreshOrgCompanyList');
      events.emit('refreshOrgCompanyDetails');
    },
  },
};

interface Params {
  details: { id: string };
  type: keyof typeof rejections;
}

/** Why a company or store may not join yet. */
export default function OrgAuditReject({ params: { details, type } }: ScreenProps<Params>) {
  const [, send] = useSend();
  const { reject, tell } = rejections[type];
  return (
    <TextForm
      sendText="保存"
      placeholder="请输入内容"
      emptyText="请输入驳回理由"
      maxLength={200}
      leaving="none"
      onSend={(reason) =>
        send(() => reject({ id: details.id, auditStatus: REFUSED, reason }, true), { doneText: '操作成功', tell })
      }
    />
  );
}
