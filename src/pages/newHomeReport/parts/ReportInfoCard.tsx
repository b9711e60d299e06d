import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { ReportFieldRows } from './ReportFieldRows';
import { reportFields } from './reportFields';
import { useReport } from './useReport';

interface Props {
  reportId: string;
  /** After a deal: the reporter is named as the one who made it. */
  changeReportName?: boolean;
  phoneCallFn: (phone?: string) => void;
  /** For a number that is read out instead of dialled. */
  customerPhoneCallFn?: (isRead: true) => void;
}

/** The facts of a report on the pages of what followed it. */
export function ReportInfoCard({ reportId, changeReportName, phoneCallFn, customerPhoneCallFn }: Props) {
  const [role] = useState(() => AppStorage.get<string>('Role') ?? '');
  const { data } = useReport(reportId);
  return (
    <View style={styles.card}>
      {data?.configured && (
        <ReportFieldRows
          fields={reportFields(data.configured, data.report, role, changeReportName)}
          onCall={({ showReadText, fieldValue }) =>
            showReadText ? customerPhoneCallFn?.(true) : phoneCallFn(fieldValue)
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
