import type { BrandFinanceBrand, BrandFinanceContract } from '@/services/brandFinanceService';

export type BrandRow = BrandFinanceBrand & Omit<BrandFinanceContract, 'brandFins'>;

/** One row for each brand of each contract. */
export const brandRowsOf = (contracts: BrandFinanceContract[]): BrandRow[] =>
  contracts.flatMap(({ brandFins, ...contract }) => (brandFins ?? []).map((brand) => ({ ...brand, ...contract })));
