import { AppStorage } from '@/core/AppStorage';
import { houseApi } from '@/services/houseService';

/** A customer has got a house, as a card or as a picture. */
export const countShare = (houseId: string) =>
  void houseApi.getHouseShareStatistics({ houseId, type: 1, userId: AppStorage.get('Id') ?? '' });
