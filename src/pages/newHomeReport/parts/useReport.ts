import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { newHomeReportApi } from '@/services/newHomeReportService';

/** A report with the fields that its project shows; without those fields it is still there. */
export const useReport = (id: string) =>
  useLoad(async () => {
    const [report, config] = await Promise.all([
      newHomeReportApi.getReportDetailThird(id),
      orElse(newHomeReportApi.getHouseReportConfigDetail({ reportIds: [id] }), null),
    ]);
    return report && { report, configured: config?.[0]?.fields };
  }, [id]);
