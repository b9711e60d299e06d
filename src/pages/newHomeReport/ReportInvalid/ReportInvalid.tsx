/*
 * Sends a report back: the form loads the record by its id and passes the remark on to a review
 * request with status 2.
 */
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { SendBackForm } from '../parts/SendBackForm';

export default function ReportInvalid({ params: { id } }: ScreenProps<{ id: string }>) {
  return (
    <SendBackForm
      lists={['refreshReportList']}
      getRecord={() => newHomeReportApi.getReportDetailThird(id)}
      send={(checkRemark) => newHomeReportApi.reviewReport({ id, status: 2, checkRemark })}
    />
  );
}
