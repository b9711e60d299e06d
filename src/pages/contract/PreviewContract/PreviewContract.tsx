import { useState } from 'react';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { useReviewDecision } from '../parts/useReviewDecision';

interface Params {
  /** Of the contract; a deposit is only shown. */
  id?: string;
  ContractUrl: string;
  /** How the review stands; absent where there is none. */
  fwStatus?: string;
  /** "二手买卖", or a rental. */
  Business?: string | null;
  /** True for a rental, whose papers are reviewed instead. */
  contractType?: unknown;
  /** Called before the header's arrow leaves. */
  Click?: () => void;
}

/** A contract to read, and for its reviewer to decide about. */
export default function PreviewContract({ params }: ScreenProps<Params>) {
  const { id = '', ContractUrl, fwStatus, Business, contractType, Click } = params;
  const { closeScreen } = useScreen();
  const decide = useReviewDecision(Business);
  const [readUrl, setReadUrl] = useState('');
  const rights = AppStorage.get('Authenticate') ?? {};
  const isWaiting = Boolean(fwStatus) && fwStatus !== 'Processed' && !contractType;
  const mayDecide = rights.contractModulescontractAuditPreowned && rights.contractModulescontractReject;

  const leave = () => {
    Click?.();
    closeScreen();
  };

  return (
    <>
      <Page title="合同预览" backClick={leave}>
        <PdfView url={ContractUrl} onReady={() => setReadUrl(ContractUrl)} />
      </Page>
      <ApprovalActionBar
        canExamine={isWaiting && mayDecide && readUrl === ContractUrl}
        onPressReject={() => NavigationService.goPage({ id, Business }, 'RejectInformation')}
        onPressPass={() => decide({ contractId: id, isPass: 1, message: null })}
      />
    </>
  );
}
