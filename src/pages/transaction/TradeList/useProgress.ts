/*
 * Joins two loads into the progress of an order: the catalogue of steps, and the flow with the
 * materials of its steps. processSteps merges them once both are there; until then `data` stays
 * empty and `status` tells loading from failed. The refreshWarrantOrderFlow event renews only the
 * flow and its materials, not the catalogue.
 */
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { materialStepsOf } from '@/core/warrantSteps';
import { warrantApi } from '@/services/warrantService';
import { processSteps, type StepMaterial } from './processSteps';

/** What says that the whole fee has come. */
const PAID = new Set<unknown>(['YES', true, 1]);

/** The steps of an order with how far it has come and what the parties must bring. */
export function useProgress(warrantId: string) {
  const catalogue = useLoad(() => warrantApi.getWarrantOrderFlowList(warrantId), [warrantId]);
  const flow = useLoad(async () => {
    const step = pendingRequests.steps();
    // The flow must come first, because its `warrantType` decides which materials are asked for.
    // An empty answer counts as a flow without states.
    const { list = [], warrantType, isAllPay } = (await warrantApi.getWarrantOrderFlow(warrantId)) ?? {};
    // The materials are requested at the same time, and one failed request fails the whole flow.
    const materials = await step(() =>
      Promise.all(
        materialStepsOf(warrantType).map(async (warrantStatus): Promise<StepMaterial> => {
          const material = await warrantApi.getWarrantMaterial({ warrantStatus, warrantId });
          // The number that was asked for is written last and so wins over one in the answer;
          // processSteps finds the material by it.
          return { ...material, warrantStatus };
        }),
      ),
    );
    return { states: list, warrantType, isAllPay, materials };
  }, [warrantId]);
  useEvent('refreshWarrantOrderFlow', flow.reload);

  // One failed load is enough to report `failed`, even if the other came.
  const loads = [catalogue, flow];
  const { data: steps } = catalogue;
  return {
    reloadFlow: flow.reload,
    progress: {
      data: steps &&
        flow.data && {
          processList: processSteps({ catalogue: steps, ...flow.data }),
          /** The one that waits, unless the order is closed. */
          waiting: flow.data.states.at(-1),
          isAllPay: PAID.has(flow.data.isAllPay),
        },
      status: loads.some(({ status }) => status === 'failed') ? ('failed' as const) : ('loading' as const),
      // Repeats only what failed: if the catalogue came and the flow did not, just the flow is
      // requested again.
      reload: async () => {
        await Promise.all(loads.filter(({ status }) => status === 'failed').map(({ reload }) => reload()));
      },
    },
  };
}
