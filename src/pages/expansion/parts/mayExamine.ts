import { AppStorage } from '@/core/AppStorage';

const HEAD = 'TZZJ';

interface Waiting {
  canExamine?: boolean;
  auditStatus?: number;
}

/** Whether the user decides about a company or a store: where the record doesn't say, the head of expansion does. */
export const mayExamine = ({ canExamine, auditStatus }: Waiting) =>
  canExamine ?? (!auditStatus && AppStorage.get('Role') === HEAD);
