import { leaseDictionaries } from '@/core/leaseDictionaries';
import type { DistrictOfCity } from '@/services/onlineSignRecords';
import type { SystemEnums } from '@/services/systemEnums';

/** What rental contracts are written on, by the city's area code. */
export const leaseTemplates: SystemEnums['contractTemplate'] = {
  320500: [
    { id: 1, name: '合同（整租）', contractTemplateCode: 'suzhouWholeHome', code: '320500' },
    { id: 2, name: '合同（合租）', contractTemplateCode: 'suzhouSharedHome', code: '320500' },
  ],
  320200: [{ id: 3, name: '合同', contractTemplateCode: 'wuxiHome', code: '320200' }],
};

/** The districts that a rental contract can name. */
export const districtsOf = (cityCode: string): DistrictOfCity[] =>
  (leaseDictionaries.administrativeRegion(cityCode) ?? []).map((area, index) => ({
    id: `${cityCode}${String(index + 1).padStart(2, '0')}`,
    area,
  }));
