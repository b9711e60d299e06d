/*
 * Sends a take-look back with a remark: the shared form supplies the remark, and status 2 goes out
 * with it for the given id.
 */
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { SendBackForm } from '../parts/SendBackForm';

export default function NewTakeInvalid({ params: { id } }: ScreenProps<{ id: string }>) {
  return (
    <SendBackForm
      lists={['refreshNewTakeList', 'refreshReportList']}
      doneText="已驳回"
      getRecord={() => newHomeReportApi.getNewTakeDetail(id)}
      send={(checkRemark) => newHomeReportApi.reviewNewTake({ id, status: 2, checkRemark })}
    />
  );
}
