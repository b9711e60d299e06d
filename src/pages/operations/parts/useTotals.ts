import { type Load, useLoad } from '@/core/hooks/useLoad';
import type { OperationQuery, OperationTotals } from '@/services/operationsRecords';
import { OperationsService } from '@/services/operationsService';

/** The figures of a period, again whenever `deps` change. */
export const useTotals = (queryVO: OperationQuery, deps: unknown[]): Load<OperationTotals> =>
  useLoad(() => OperationsService.getOperationCountSteward({ queryVO, userOrgnzBrandList: [{}] }), deps);
