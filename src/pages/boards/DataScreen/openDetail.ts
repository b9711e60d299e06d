import { NavigationService } from '@/core/NavigationService';
import type { DataType } from '@/services/dataScreenService';

/** The stores, trade areas, regions and brands behind the figures. */
export const openDetail = (title: DataType) => () => NavigationService.goPage({ title }, 'DataScreenDetail');
