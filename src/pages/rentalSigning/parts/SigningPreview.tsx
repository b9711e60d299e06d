/*
 * Shows a contract's PDF with a bottom bar that the caller defines, a panel with the signing
 * progress, and a button to confirm that signing is complete. The contract and its reload belong
 * to the caller; this component keeps just whether the panel is open and which document could be
 * displayed. Both go into `barOf`, so the caller's bar can open the panel and hold back sending
 * until the document is readable. Confirming runs the caller's request, reloads the contract and
 * then reports completion.
 */
import CheckLine from 'lucide-react-native/icons/check-line';
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { SigningProgressPanel } from '@/component/shared/contracts/SigningProgressPanel';
import { PdfView } from '@/component/shared/media/PdfView';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import type { MainButton } from '@/component/shared/page/PageFooter';
import { AppStorage } from '@/core/AppStorage';
import { isSent } from '@/core/contractStatus';
import { useBusy } from '@/core/hooks/useBusy';
import type { Load } from '@/core/hooks/useLoad';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ContractDetailRecord } from '@/services/contractRecords';

export type LookModel = 'preview' | 'progress';

interface Props {
  contractId: string;
  contract: Load<ContractDetailRecord>;
  isRental: boolean;
  /**
   * Here it changes just the left icon: 'progress' shows a cross, while 'preview' leaves the
   * page's default.
   */
  lookModel: LookModel;
  /** Of the bottom bar; `openProgress` shows who has signed. Nobody sends what he could not read: `isReadable`. */
  barOf: (
    contract: ContractDetailRecord,
    openProgress: () => void,
    isReadable: boolean,
  ) => { footer?: ReactNode; mainButton?: MainButton };
  /**
   * Rejecting stops the completion: no success message, no reload and no `onCompleted`.
   */
  confirmComplete: () => Promise<void>;
  /** The contract counts as signed. */
  onCompleted: () => void;
  onProgressOpened?: () => void;
}

/** Who may complete the contracts of others too. */
const ADMINISTRATOR = '001';

/** A contract to read, to send to its parties, and to follow until they all have signed. */
export function SigningPreview(props: Props) {
  const { contractId, contract, isRental, lookModel, barOf, confirmComplete, onCompleted, onProgressOpened } = props;
  const { data, status } = contract;
  const [isProgressShown, setProgressShown] = useState(false);
  // Holds the address that was displayed rather than a flag: if a reload brings another document,
  // the two differ and the contract counts as unreadable until that one is ready. It starts as
  // null so that it does not equal the undefined address of a contract without a document.
  const [readableUrl, setReadableUrl] = useState<string | null>(null);
  const [, run] = useBusy();
  useWholeScreen();
  // Needs a contract that was sent, and either one's own or the administrator's role. Before the
  // data arrive this is undefined, and no button is drawn.
  const canComplete = data && isSent(data) && (data.isSelf === 1 || AppStorage.get('RoleNum') === ADMINISTRATOR);

  const complete = () =>
    run(async () => {
      try {
        await confirmComplete();
      } catch {
        return;
      }
      Toast.success('操作成功');
      // Awaited, so that `onCompleted` runs after the reload and not beside it.
      await contract.reload();
      onCompleted();
    });

  // The failure view appears just while there are no data, so a contract already on screen is not
  // replaced by it. The panel stands beside the page and is mounted once the contract is there.
  return (
    <>
      <Page
        title="合同预览"
        LeftIcon={lookModel === 'progress' ? X : undefined}
        {...(data && barOf(data, () => setProgressShown(true), data.contractUrl === readableUrl))}
      >
        {data?.contractUrl && <PdfView url={data.contractUrl} onReady={() => setReadableUrl(data.contractUrl)} />}
        {!data && status === 'failed' && <LoadFailed onRetry={contract.reload} />}
        {canComplete && (
          <Pressable style={styles.complete} onPress={complete} accessibilityRole="button">
            <CheckLine size={scaleSize(32)} color={TEXT_COLOR.T_3CB298} strokeWidth={2} />
            <Text style={styles.text}>确认签署完成</Text>
          </Pressable>
        )}
      </Page>
      {data && (
        <SigningProgressPanel
          contractId={contractId}
          isRental={isRental}
          signingProgressModalVisible={isProgressShown}
          closeSigningProgressModal={() => setProgressShown(false)}
          onOpened={onProgressOpened}
        />
      )}
    </>
  );
}

/**
 * Also halves into the corner radius: with both left corners at HEIGHT / 2 the button ends in a
 * half circle, while its right side lies flush with the screen's edge.
 */
const HEIGHT = scaleSize(80);

const styles = StyleSheet.create({
  complete: {
    position: 'absolute',
    right: 0,
    bottom: scaleSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: HEIGHT,
    paddingLeft: scaleSize(28),
    paddingRight: scaleSize(24),
    borderTopLeftRadius: HEIGHT / 2,
    borderBottomLeftRadius: HEIGHT / 2,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px rgba(0,0,0,0.16)',
  },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.T_3CB298 },
});
