import { ReportTabs } from '../ReportTab/ReportTabs';

/** The bottom tab of those who work with reports all day. */
export default function ReportPage() {
  return <ReportTabs showLeftIcon={false} />;
}
