import { NavigationService } from '@/core/NavigationService';
import type { DataType, StockType } from '@/services/dataScreenService';
import type { ScreenFilter } from '../parts/screenPeriod';

/** The stores, trade areas, regions and brands behind the figures, of the same city and period. */
export const openDetail = (title: DataType, filter: ScreenFilter, stockType?: StockType) => () =>
  NavigationService.goPage({ title, filter, stockType }, 'DataScreenDetail');
