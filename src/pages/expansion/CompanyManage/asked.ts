import type { CompanyRow } from '@/services/expansionService';

/** What a list is asked for; a new one for every search and filter, so that the same asks again. */
export interface Asked {
  searchText: string;
  /** A code of its filter. */
  state: number | null;
  /** The company whose stores are shown; of the stores alone. */
  companyInfos?: CompanyRow;
}

export const everything: Asked = { searchText: '', state: null };
