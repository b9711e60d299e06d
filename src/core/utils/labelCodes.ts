import { maintenance } from './houseTables';
import type { Labels } from './labels';

const codeIn = (labels: Labels) => (label: string) => {
  const found = Object.entries(labels).find(([, name]) => name === label);
  return found && Number(found[0]);
};

const flagIn = (labels: Labels) => (label: string) => {
  const code = codeIn(labels)(label);
  return code === undefined ? undefined : code === 1;
};

const orNull = (convert: (label: string) => number | undefined) => (label: string) => convert(label) ?? null;

const isYes = flagIn(maintenance.yesOrNo);

/** What the platform keeps of a choice on the wheel, by the choice's field; "请选择" is undefined, or null where it says so. */
export const labelCodes = {
  reverseTorF: isYes,
  isUnique: isYes,
  checkOutRightNow: isYes,
  isContractHouse: isYes,
  hasPledge: flagIn(maintenance.hasPledge),
  coreHousePropertyLimit: codeIn(maintenance.coreHousePropertyLimit),
  inspectType: codeIn(maintenance.inspectType),
  houseState: codeIn(maintenance.houseState),
  registerState: codeIn(maintenance.registerState),
  pledageRepayment: codeIn(maintenance.pledageRepayment),
  hasSchoolPlaces: codeIn(maintenance.hasSchoolPlaces),
  otherContactRelation: codeIn(maintenance.otherContactRelation),
  payment: codeIn(maintenance.payment),
  decorationState: orNull(codeIn(maintenance.decorationState)),
  rentPeriod: orNull(codeIn(maintenance.rentPeriod)),
  /** Another requirement has no code: its text is written down. */
  payConstraint: (label: string) =>
    label === '请选择' ? null : (codeIn(maintenance.payConstraint)(label) ?? ('其他要求' as const)),
};
