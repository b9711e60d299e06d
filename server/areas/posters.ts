import { DEFAULT_API } from '@/core/api';
import type { Area } from '../area';
import { keepMarkLogs } from './markLogs';

/** Pictures and cards that agents pass on. */
export const postersArea: Area = (tools) => {
  keepMarkLogs(tools, [DEFAULT_API.POST_HOUSE_SHARE_STATISTICS]);
};
