import { type Period, presetUnits } from '@/component/shared/pickers/period';
import { Utils } from '@/core/Utils';
import type { BoardScope } from '@/services/dataBoardService';
import type { ScopeQuery } from '@/services/performanceBoardService';

/** The days of a preset end today. */
export const scopeOf = ({ preset, range: [first, last = first] }: Period): BoardScope =>
  first
    ? { timeType: 'range', startTime: first, endTime: last }
    : {
        timeType: presetUnits[preset],
        startTime: Utils.timeTypeToStartTime(preset + 1),
        endTime: Utils.dateFormat1(Date.now()),
      };

/** The performance boards leave the days of a preset to the platform. */
export const queryOf = ({ preset, range: [first = '', last = first] }: Period, size: number): ScopeQuery => ({
  startTime: first,
  endTime: last,
  timeType: first ? 'range' : presetUnits[preset],
  page: 1,
  size,
  orderBy: '',
});
