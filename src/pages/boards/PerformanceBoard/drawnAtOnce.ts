import type { Load } from '@/core/hooks/useLoad';

/** Shows a report without figures until they come, so that nothing moves then. */
export const drawnAtOnce = <Report extends object>(load: Load<Report>, empty: Report): Load<Report> =>
  load.data || load.status === 'failed' ? load : { ...load, data: empty };
