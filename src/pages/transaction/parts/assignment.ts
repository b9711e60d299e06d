import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { isCode } from '@/core/utils/isCode';
import { WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantInfo } from '@/services/warrantRecords';

type Order = Pick<WarrantInfo, 'warrantStatus' | 'allocationFlag'>;

/** The button that gives an order to an officer, if the user may do that; `isAvailable` tells whether his city does it here. */
export function assignmentOf({ warrantStatus, allocationFlag }: Order, isAvailable: boolean) {
  const rights = AppStorage.get('Authenticate') ?? {};
  if (!rights.assign || !isAvailable || isCode(warrantStatus, WARRANT_STEP.closing)) return undefined;
  return isCode(allocationFlag, 1) ? '修改分派' : '分派';
}

export const openAssignment = (warrantInfo: WarrantInfo) =>
  NavigationService.goPage({ warrantInfo }, 'ChooseAssignUserList');
