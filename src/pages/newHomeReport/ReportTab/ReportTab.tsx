import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { SubscribeList } from '../lists/SubscribeList';
import { ReportTabs, useFreshLists } from './ReportTabs';

interface Params {
  /** Off: only the subscriptions. */
  isOperating?: boolean;
}

/** The report tab for those who open it from an icon. */
export default function ReportTab({ params: { isOperating = true } }: ScreenProps<Params>) {
  return isOperating ? <ReportTabs /> : <Subscriptions />;
}

function Subscriptions() {
  useFreshLists();
  return (
    <Page title="认购">
      <SubscribeList />
    </Page>
  );
}
