/*
 * Shows the PDF of an online mandate and, while it waits for the signature, offers to change it or
 * send it again. The PDF comes from the params, but both actions need the agreement itself, which
 * is loaded separately. Changing it passes the agreement to the edit form; sending it again
 * refreshes the certificate detail and goes back there.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PdfView } from '@/component/shared/media/PdfView';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { entrustApi } from '@/services/entrustService';
import { houseKindCodes } from '@/services/houseKindCodes';
import { leaveEntrust } from '../parts/leaveEntrust';

interface Params {
  houseId?: string;
  /** "preOwned" for a house for sale. */
  houseType?: string;
  /** 0 waits for the signature. */
  perSignStatus?: string | number;
  /**
   * Without it the page has no document to show, though its buttons still work.
   */
  delegatePdfUrl?: string;
}

/** An agreement that the owner signs on his phone; until then it can be changed or sent once more. */
export default function WrittenEntrustPreviewPdf({ params }: ScreenProps<Params>) {
  const { houseId = '', houseType = '', perSignStatus, delegatePdfUrl } = params;
  const { kindNumber } = houseKindCodes(houseType === 'preOwned');
  const { isOnTop } = useScreen();
  const {
    data: agreement,
    status,
    reload,
  } = useLoad(
    () => entrustApi.getOnLineWrittenEntrust({ houseId, houseType: kindNumber }, true),
    [houseId, kindNumber],
  );

  // With add the form is editable, and 2 marks the agreement as sent again. The form takes the
  // place of this page instead of opening above it.
  const change = () => {
    const form = { type: houseType, id: houseId, add: true, onlineEntrustmentOperateType: 2 };
    NavigationService.replacePage({ ...form, onlineEntrustmentData: agreement }, 'WrittenEntrustEdit');
  };
  const sendAgain = async () => {
    if (!agreement) return;
    // The service takes the signer's name and phone under other names than the agreement has.
    const { delegateSignName: delegateUserName, delegateSignPhone: phone, houseCode } = agreement;
    const house = { houseCode, houseId: agreement.houseId, houseType: agreement.houseType };
    try {
      await entrustApi.againSendOnLineWrittenEntrust({ delegateUserName, phone, ...house }, true);
    } catch {
      // A failed sending ends here: no refresh, and the page stays open for another try.
      return;
    }
    events.emit('refreshCertificateDetail', {});
    // The user may have moved on during the request; then the page in front of him isn't closed.
    if (isOnTop()) leaveEntrust('CertificateDetail');
  };

  // Compared as text, since the status may be 0 or "0"; a missing status becomes "undefined" and
  // doesn't count as waiting.
  const isWaiting = String(perSignStatus) === '0';
  // After a failed load there is no agreement to send, so the same button loads it again.
  const mainButton =
    status === 'failed'
      ? { text: '重新加载', onPress: reload }
      : { text: '重新发送', disabled: !agreement, onPress: sendAgain };
  return (
    <Page
      title="委托协议详情"
      footer={isWaiting && <Button text="修改" line disabled={!agreement} onPress={change} style={styles.change} />}
      mainButton={isWaiting ? mainButton : undefined}
    >
      {Boolean(delegatePdfUrl) && <PdfView url={delegatePdfUrl ?? ''} />}
    </Page>
  );
}

const styles = StyleSheet.create({ change: { flex: 1 } });
