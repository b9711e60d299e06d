import type { OwnedCompany } from '@/services/companyConfirmationService';

interface State {
  key: number;
  name: string;
  color: string;
}

export const WAITING = 0;
export const PASSED = 1;
export const REFUSED = 2;

/** What has become of a company or store that was handed in. */
export const companyStateEnum: State[] = [
  { key: WAITING, name: '待审核', color: '#FF6010' },
  { key: PASSED, name: '审核通过', color: '#3CB298' },
  { key: REFUSED, name: '驳回', color: '#E64340' },
];

export const StoreOpeningStepsStateEnum: State[] = [
  { key: 0, name: '未开业', color: '#CCCCCC' },
  { key: 1, name: '已开业', color: '#3CB298' },
];

/** A record without a state stands at the first one. */
export const stateIn = (states: State[], code?: number | null): Partial<State> & { name: string } =>
  states.find(({ key }) => key === (code || 0)) ?? { name: '-' };

/** Whether its owner has found right what was entered about it. */
export const hasConfirmed = ({ confirm }: Pick<OwnedCompany, 'confirm'>) => Boolean(Number(confirm));
