/*
 * Shows one deposit contract on two tabs, its facts with pictures and its progress. Three loads
 * run side by side for the same id, so each part can appear or fail without the others. The
 * deposit's record also supplies the two document addresses, which feed the main button and the
 * links beside the steps.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ContractSteps } from '@/component/shared/contracts/ContractSteps';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { depositContractApi } from '@/services/depositContractService';
import { DepositFacts } from './DepositFacts';
import { type DepositStep, depositSteps } from './depositSteps';

/**
 * Matched to the pages below by position: 0 is the facts, 1 the steps.
 */
const captions = ['合同详情', '合同进度'];

/**
 * The capital letter in ContractUrl is part of the parameter's name for PreviewContract, so it
 * must be kept.
 */
const jumpPreviewContract = (ContractUrl: string) => NavigationService.goPage({ ContractUrl }, 'PreviewContract');

/** One deposit: its data and pictures, and how far it has come. */
export default function DepositContractDetail({ params }: ScreenProps<{ advanceContractId: string }>) {
  const id = params.advanceContractId;
  const [tabIndex, setTabIndex] = useState(0);
  const deposit = useLoad(() => depositContractApi.getDepositContractDetail(id), [id]);
  const flow = useLoad(() => depositContractApi.getOrderStatusFlow(id), [id]);
  const photos = useLoad(() => depositContractApi.getAdvancePhotos(id), [id]);

  // Until the deposit has loaded both addresses are undefined: the main button is disabled and the
  // steps carry no links, even if the flow came first. A finished step with index 5 gets 预览 at
  // most, one with index 6 can get 查看合同 too. A step without an index counts as 0.
  const { contractPdfUrl, toContractPdfUrl } = deposit.data ?? {};
  /** From the sixth step on there is the contract that the deposit has become. */
  const linksOf = ({ isOk, index = 0 }: DepositStep) => [
    ...(isOk && contractPdfUrl ? [{ text: '预览', onPress: () => jumpPreviewContract(contractPdfUrl) }] : []),
    ...(isOk && index > 5 && toContractPdfUrl
      ? [{ text: '查看合同', onPress: () => jumpPreviewContract(toContractPdfUrl) }]
      : []),
  ];

  return (
    <Page
      title="定金合同"
      mainButton={{
        text: '预览合同',
        disabled: !contractPdfUrl,
        // The repeated check narrows the type to a string for the call; the button is disabled
        // without an address anyway.
        onPress: () => contractPdfUrl && jumpPreviewContract(contractPdfUrl),
      }}
    >
      <CaptionTabs captions={captions} index={tabIndex} onChange={setTabIndex} style={styles.tabs} />
      <TabPages
        index={tabIndex}
        pages={[
          {
            key: 'facts',
            content: (
              <LoadedRecord load={deposit} skeleton="renderContractDetail">
                {(record) => <DepositFacts record={record} photos={photos} />}
              </LoadedRecord>
            ),
          },
          {
            key: 'steps',
            content: (
              <ScrollView contentContainerStyle={styles.steps}>
                <LoadedCard title="进度" load={{ ...flow, data: listOf(flow) }}>
                  {(entries) => <ContractSteps steps={depositSteps(entries)} linksOf={linksOf} hasTimeBelow />}
                </LoadedCard>
              </ScrollView>
            ),
          },
        ]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  steps: { paddingVertical: scaleSize(16) },
});
