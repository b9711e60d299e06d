import { DEFAULT_API } from '@/core/api';
import { type Area, pageOf } from '../area';

/** Customers reported to new-home projects; in this world nobody has reported any yet. */
export const reportArea: Area = ({ post }) => {
  post(DEFAULT_API.AGENT_STATISTICS_LIST, ({ body }) => pageOf([], body));
};
