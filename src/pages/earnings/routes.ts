/*
 * Maps the screen names of the earnings pages to functions that import them, so a page's module is
 * loaded when its function is first called.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names handed to NavigationService.goPage, as 'AccountInfo' in usePayee.
 */
export const earningsRoutes = {
  AccountInfo: () => import('./AccountInfo/AccountInfo'),
  AccountSetting: () => import('./AccountSetting/AccountSetting'),
  AgentWallet: () => import('./AgentWallet/AgentWallet'),
  AgentWalletRecords: () => import('./AgentWalletRecords/AgentWalletRecords'),
  CollectionAccount: () => import('./CollectionAccount/CollectionAccount'),
  ContractAgentDataList: () => import('./ContractAgentDataList/ContractAgentDataList'),
  ContractAgentDetail: () => import('./ContractAgentDetail/ContractAgentDetail'),
  ContractAgentList: () => import('./ContractAgentList/ContractAgentList'),
  ContractAgentShare: () => import('./ContractAgentShare/ContractAgentShare'),
  SplitAccount: () => import('./SplitAccount/SplitAccount'),
} satisfies Routes;
