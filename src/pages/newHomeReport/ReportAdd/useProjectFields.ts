import { useCallback, useEffect, useRef, useState } from 'react';
import type { ReportConfigEntry } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { ReportEstate } from '../parts/reportEstate';
import { mergeEntries, withoutEntry } from './reportForm';

/** What the picked projects ask for, where the store model is on. */
export function useProjectFields(projects: ReportEstate[], isOn: boolean) {
  const [entries, setEntries] = useState<ReportConfigEntry[]>([]);
  const held = useRef(entries);
  const picked = useRef(projects);
  picked.current = projects;
  const underWay = useRef<Promise<unknown>>(Promise.resolve());

  const change = useCallback((next: ReportConfigEntry[]) => {
    held.current = next;
    setEntries(next);
  }, []);

  /**
   * Asks for what is not there yet, after a failure too, and gives the fields of all picked projects. One question waits
   * for the other.
   */
  const complete = useCallback(() => {
    const answer = underWay.current
      .catch(() => {})
      .then(async () => {
        const houseIds = withoutEntry(picked.current, held.current);
        if (houseIds.length) {
          const added = (await newHomeReportApi.getHouseReportConfigAdd({ houseIds })) ?? [];
          change(mergeEntries(held.current, added, picked.current));
        }
        return held.current;
      });
    underWay.current = answer;
    return answer;
  }, [change]);

  useEffect(() => {
    if (!isOn) return;
    change(mergeEntries(held.current, [], projects));
    complete().catch(() => {});
  }, [projects, isOn, change, complete]);

  const type = (houseId: string, fieldCode: string, fieldValue: string) =>
    change(
      held.current.map((entry) =>
        entry.houseId === houseId
          ? {
              ...entry,
              fields: entry.fields.map((field) => (field.fieldCode === fieldCode ? { ...field, fieldValue } : field)),
            }
          : entry,
      ),
    );

  return { entries, complete, type };
}
