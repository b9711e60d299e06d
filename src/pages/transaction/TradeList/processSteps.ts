import { WARRANT_STEP, WITHOUT_LOAN } from '@/core/warrantSteps';
import type { WarrantMaterial, WarrantState, WarrantStep } from '@/services/warrantRecords';

/** What the parties must bring for the step of this number. */
export type StepMaterial = WarrantMaterial & { warrantStatus: number };

/** A step as it is shown: what it is for, how it stands once it is reached, and what must be brought. */
export interface ProcessStep extends Partial<WarrantState>, Partial<StepMaterial> {
  index: number;
  name: string;
  content: string;
  /** Of the net signing, whose result is a state of its own. */
  registrationResultsName?: string | null;
  registrationResultsTime?: string;
  registrationResultsIsShow?: boolean;
  registrationResultsStatus?: number;
}

interface Flow {
  catalogue: readonly WarrantStep[];
  states: readonly WarrantState[];
  warrantType: unknown;
  materials: readonly StepMaterial[];
}

const { signing, signingResult, escrow, transfer } = WARRANT_STEP;
const SIGNING = '网签';

const materialOfStep: Record<string, number> = { 资金托管: escrow, 过户: transfer };
const materialOfLoanStep: Record<string, number> = { ...materialOfStep, 面签: 6, 批贷: 7 };

const shownFields = ({ desc, isShow, isUpload, status, time }: WarrantState) => ({
  desc,
  isShow,
  isUpload,
  status,
  time,
});

function ofCatalogue({ index, title, done }: WarrantStep): ProcessStep {
  const [content, result] = done;
  return { index, name: title, content, ...(done.length === 2 && { registrationResultsName: result }) };
}

/** Lays the states of an order over all the steps it has to go; of several states for a step the later one holds. */
export function processSteps({ catalogue, states, warrantType, materials }: Flow): ProcessStep[] {
  const materialSteps = warrantType === WITHOUT_LOAN ? materialOfStep : materialOfLoanStep;
  const first = states.find(({ status }) => status === signing);
  const second = states.find(({ status }) => status === signingResult);
  const [earlier, later] = states.filter((state) => state === first || state === second);

  const withState = (step: ProcessStep, state: WarrantState): ProcessStep => {
    const isOfSigning = step.name === SIGNING && (state.index === signing || state.index === signingResult);
    if (isOfSigning && first && second) {
      return {
        ...step,
        ...shownFields(earlier),
        index: signing,
        registrationResultsName: step.registrationResultsName ?? null,
        registrationResultsTime: later.time || '-',
        registrationResultsIsShow: later.isShow,
        registrationResultsStatus: later.status,
      };
    }
    if (isOfSigning && state.index === signingResult && !first) return { ...step, ...state, index: signing };
    return String(step.index) === String(state.status) ? { ...step, ...state } : step;
  };

  return catalogue.map((entry) => {
    const material = materials.find(({ warrantStatus }) => warrantStatus === materialSteps[entry.title]);
    const step = ofCatalogue(entry);
    return states.reduce(withState, states.length ? { ...step, ...material } : step);
  });
}
