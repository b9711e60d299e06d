import type { CertificateRejectReason } from '@/services/certificateAuditService';

/** Each listed reason ends with ";", what was written beside them stands last. */
export const reasonText = ({ rejectReasonTextList: names = [], remark }: CertificateRejectReason = {}) =>
  names.map((name) => `${name};`).join('') + (remark ? `其他：${remark}` : '') || '暂无数据';
