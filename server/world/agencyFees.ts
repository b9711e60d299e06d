/** Which part of the agency fee goes to whom, in per cent; the commission is what is left. */
const parts = {
  PlatformUesFee: 6,
  CompanyManagementFee: 8,
  ServiceFee: 4,
  ExplorationServiceFee: 2,
  ChannelFee: 1,
} as const;

/** The whole amount, in cents, as the six fees that it consists of. */
export function feesOf(cents: number) {
  const fees = Object.entries(parts).map(([name, rate]) => [name, Math.round((cents * rate) / 100)] as const);
  const rest = fees.reduce((left, [, fee]) => left - fee, cents);
  return [...fees, ['Commission', rest] as const];
}
