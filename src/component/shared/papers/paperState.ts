import type { CertificateState } from '@/services/entrustRecords';

/** It was filed, and waits for its review. */
export const isPending = ({ hasUpload, examinationStatus }: CertificateState) => hasUpload && examinationStatus === 0;

export const isPassed = ({ hasUpload, examinationStatus, examinationResult }: CertificateState) =>
  hasUpload && examinationStatus === 1 && examinationResult === 1;
