import { useState } from 'react';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { AppStorage } from '@/core/AppStorage';
import { askToCall, ReportFieldRows } from './ReportFieldRows';
import { reportFields } from './reportFields';
import { useReport } from './useReport';

interface Props {
  reportId: string;
  /** After a deal: the reporter is named as the one who made it. */
  changeReportName?: boolean;
  /** Asks and dials by default. */
  phoneCallFn?: (phone?: string) => void;
  /** For a number that is read out instead of dialled. */
  customerPhoneCallFn?: (isRead: true) => void;
}

/** The facts of a report, for a card on the pages of what followed it. */
export function ReportInfoCard({ reportId, changeReportName, phoneCallFn = askToCall, customerPhoneCallFn }: Props) {
  const [role] = useState(() => AppStorage.get('Role') ?? '');
  const load = useReport(reportId);
  return (
    <LoadedPart load={load}>
      {({ report, configured = [] }) => (
        <ReportFieldRows
          fields={reportFields(configured, report, role, changeReportName)}
          onCall={({ showReadText, fieldValue }) =>
            showReadText ? customerPhoneCallFn?.(true) : phoneCallFn(fieldValue)
          }
        />
      )}
    </LoadedPart>
  );
}
