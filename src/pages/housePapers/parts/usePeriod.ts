import { Toast } from '@/component/PQComponent/Toast';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { DateUtils } from '@/core/DateUtils';
import { useLoad } from '@/core/hooks/useLoad';
import { baseApi } from '@/services/baseService';

const USUAL = 90;

/** How many days an entrust may last; where nobody has said so, or nobody answers, 90. */
function useLongestTerm() {
  const { data } = useLoad(async () => {
    const key = 'certificate_other_role_upload_certificate';
    return (await baseApi.getConfigByKeys([key]))[key].otherRoleUploadCertificateTime;
  }, []);
  return data ?? USUAL;
}

const thisYear = new Date().getFullYear();

interface Term {
  startTime: string;
  endTime: string;
}

/** Asks for the term of an entrust; nothing when it was cancelled or is too long. */
export function usePeriod({ lastStart = thisYear + 21 } = {}) {
  const { pickDate } = usePickers();
  const longest = useLongestTerm();

  return async (): Promise<Term | undefined> => {
    const startTime = await pickDate({
      title: '委托开始日期',
      confirmText: '下一步',
      from: String(thisYear - 1),
      to: String(lastStart),
    });
    if (!startTime) return;
    const endTime = await pickDate({ title: '委托截止日期', from: startTime, to: String(thisYear + 21) });
    if (!endTime) return;
    if (DateUtils._diff(endTime, startTime, 'days') <= longest) return { startTime, endTime };
    Toast.show(`最大期限不能超过${longest}天, 请重新选择`);
  };
}

export const periodText = ({ startTime, endTime }: Partial<Term>) => [startTime, endTime].filter(Boolean).join(' 至 ');
