import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { isRecommended } from '@/core/customerOrigins';
import { useScreen } from '@/core/hooks/useScreen';
import { Device, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import { CustomerActionBar } from './CustomerActionBar';
import { CustomerAnalysisSummary } from './CustomerAnalysisSummary';
import { CustomerBaseInfoSection } from './CustomerBaseInfoSection';
import { FlowPoolClueSection } from './FlowPoolClueSection';
import { MaintainerBlock } from './MaintainerBlock';
import { CustomerDetailTabs } from './tabs/CustomerDetailTabs';
import { useCustomer } from './useCustomer';

interface Params {
  id: string;
  /** The screen from which the customer was opened. */
  referer?: string;
  /** Both are set when a mini-program has opened him. */
  appId?: string;
  isQy?: string | boolean;
  /** Called with his id when he is left by the header's arrow, with an empty text before his follow-ups have come. */
  callBack?: (id: string) => void;
}

/** Everything about a customer on one page. */
export default function CustomerDetail({ params }: ScreenProps<Params>) {
  const opened = useOpened(params);
  return <CustomerOnPage key={opened.id} params={opened} />;
}

/** A form that comes back names the customer alone: he keeps what he was opened with. Another id is another customer. */
function useOpened(params: Params) {
  const [opened, setOpened] = useState(params);
  const [seen, setSeen] = useState(params);
  if (seen === params) return opened;
  const next = isSameId(opened.id, params.id) ? { ...opened, ...params } : params;
  setSeen(params);
  setOpened(next);
  return next;
}

function CustomerOnPage({ params }: { params: Params }) {
  const { id, callBack } = params;
  const { closeScreen } = useScreen();
  const loads = useCustomer(id);
  const { detail, followUps, score, wantedHouses } = loads;

  const leave = () => {
    closeScreen();
    callBack?.(followUps.data ? id : '');
  };

  return (
    <Page title="客源详情" backClick={leave}>
      <CustomerActionBar params={params} detail={detail.data} />
      <LoadedRecord
        load={detail}
        skeleton="renderCustomerDetail"
        empty={<EmptyStates Type="emptyData" StatesText="客源已无效，暂不支持查看" _Flex />}
      >
        {(record) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
            <CustomerBaseInfoSection id={id} mainData={record} />
            {isRecommended(record.refId) && (
              <FlowPoolClueSection
                customerId={id}
                custom={record.custom}
                followHouseList={wantedHouses.data?.data ?? undefined}
              />
            )}
            <CustomerDetailTabs id={id} mainData={record} loads={loads} />
            <CustomerAnalysisSummary customId={id} load={score} name={record.custom.name} />
            <MaintainerBlock detail={record} />
            <View style={styles.end} />
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({
  sections: { gap: scaleSize(16), paddingTop: scaleSize(16) },
  end: { height: scaleSize(Device.isiOSX_pro ? 52 : 8) },
});
