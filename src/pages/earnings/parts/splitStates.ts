/*
 * Holds the kinds and states by which splits are told apart, with the wording for a state.
 */
import type { ProfitType } from '@/services/partnerService';

const SETTLING = 2;
export const CREDITED = 3;

export const splitKinds: { name: string; key: ProfitType }[] = [
  { name: '二手', key: 'trade' },
  { name: '租赁', key: 'rent' },
  { name: '客源', key: 'guest' },
];

export const ALL_STATES = 0;
export const splitStates = [
  { label: '全部', value: ALL_STATES },
  { label: '结算中', value: SETTLING },
  { label: '已到账', value: CREDITED },
];

/**
 * Whatever is not SETTLING reads as credited, even ALL_STATES (0); profitTitle therefore tests for
 * both states first and gives '-' for 0.
 */
export const stateText = (status: number) => (status === SETTLING ? '结算中' : '已到账');

/** Over the amount. */
export const profitTitle = (status: number) =>
  status === SETTLING || status === CREDITED ? `${stateText(status)}收益(元)` : '-';
