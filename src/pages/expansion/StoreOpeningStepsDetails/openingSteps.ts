/*
 * Turns the server's answers into the rows of the opening list. The steps table fixes their order,
 * titles and source fields, so the order of authorityList has no effect.
 */
import type { OpeningStep, StoreOpeningSteps } from '@/services/expansionService';

export const DEPOSIT = '保证金&账户信息';
export const STAFF_ACCOUNTS = '人员账号开通照';

/**
 * The key must equal an entry of authorityList exactly, case included: 'Renovation' would not let
 * 'renovation' through.
 */
const steps: { key: string; title: string; field: keyof StoreOpeningSteps }[] = [
  { key: 'Finance', title: DEPOSIT, field: 'financeVO' },
  { key: 'renovation', title: '装修门头照', field: 'decorationVO' },
  { key: 'Systemaccount', title: STAFF_ACCOUNTS, field: 'sysAccountVO' },
  { key: 'Fusiontraining', title: '融合训照', field: 'trainingVO' },
  { key: 'Software', title: 'VUva软件照', field: 'softwareVO' },
];

export interface ShownStep {
  title: string;
  /**
   * Absent when the reply has nothing for this step.
   */
  step?: OpeningStep;
}

/** Those that the user may see, in the order in which they are done. */
export const shownSteps = (authorityList: string[], reply: StoreOpeningSteps | null): ShownStep[] =>
  steps
    .filter(({ key }) => authorityList.includes(key))
    .map(({ title, field }) => ({ title, step: reply?.[field] ?? undefined }));

/**
 * Number accepts '1' as well as 1; a missing step gives NaN and so false.
 */
export const isConfirmed = (step?: Pick<OpeningStep, 'status'> | null) => Number(step?.status) === 1;
