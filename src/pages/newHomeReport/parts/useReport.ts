import { useLoad } from '@/core/hooks/useLoad';
import { newHomeReportApi } from '@/services/newHomeReportService';

/** A report with the fields that its project shows; without those fields it is still there. */
export const useReport = (id: string) =>
  useLoad(async () => {
    const [report, config] = await Promise.all([
      newHomeReportApi.getReportDetailThird(id),
      newHomeReportApi.getHouseReportConfigDetail({ reportIds: [id] }).catch(() => null),
    ]);
    return { report, configured: config?.[0]?.fields };
  }, [id]);
