/*
 * Collects a reason and up to three photos about one paper of a house and sends them as a report.
 * The form supplies text and photo ids, the route's params say which paper is meant.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { houseApi } from '@/services/houseService';

interface Params {
  /** As `CERTIFICATE_KIND` names the papers. */
  certificateType: number;
  houseId: string;
  /** 0 for sale, 1 for rent. */
  houseType: 0 | 1;
}

/** Says that a paper of a house is doubtful. */
export default function CertificateReport({ params }: ScreenProps<Params>) {
  const [, send] = useSend();

  // The ids come third, so the unused second argument has to keep its place. They travel as one
  // string: 'a' and 'b' become 'a,b', and no photos give ''. All params are spread into the
  // request, so a new param would be sent as well.
  const report = (reportReason: string, _photos: string[], ids: string[]) =>
    send(() => houseApi.postCertificateReport({ ...params, attachment: ids.join(','), reportReason }), {
      // Passed on as `tell`, so that `useSend` has the say over when the event goes out.
      tell: () => events.emit('refreshCertificateDetail', {}),
    });

  return (
    <TextForm
      title="证件举报"
      heading="举报理由"
      isRequired
      placeholder="请输入举报理由，100字以内"
      emptyText="请输入举报理由"
      takesBlanks
      photoLimit={3}
      leaving="none"
      onSend={report}
    />
  );
}
