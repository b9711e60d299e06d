/*
 * Reports a scanned login code to the server and then lets the user approve or refuse the login.
 * On mounting the scan is committed; success yields the code that enables the approving button,
 * while failure opens a dialog instead. Approval and refusal both lead to the main page, whereas
 * confirming the failure dialog only closes this screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { loginCodeOf } from '@/core/ownAddress';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { accountService } from '@/services/accountService';
import { AppLogo } from '../AppLogo';

const openMainPage = () => NavigationService.goPage({}, 'RootPage');

/** The user signs in at the computer whose code he has scanned, or refuses to. */
export default function ScanLogin({ params: { scanData } }: ScreenProps<{ scanData: string }>) {
  const { closeScreen } = useScreen();
  const isOpen = useIsOpen();
  /** Empty until the platform knows that it was scanned. */
  const [scanCode, setScanCode] = useState('');
  // Any text here opens the dialog, so it must never be set to an empty string to report a
  // failure.
  const [failure, setFailure] = useState('');
  const [, send] = useSend();

  // The region is joined with `&`, so `scanData` has to carry a parameter already. The rejection
  // handler is the second argument of `then`, so it deals with a failed commit but not with an
  // error thrown in the success handler. Both ask `isOpen` first, because the answer may come
  // after the user has left. An empty `errorMsg` falls back to a fixed text, as the dialog would
  // otherwise stay shut.
  useEffect(() => {
    Loading.during(accountService.commitScan(`${scanData}&region=${AppStorage.get('region')}`)).then(
      () => isOpen() && setScanCode(loginCodeOf(scanData)),
      ({ errorMsg }: ReplyEnvelope) => isOpen() && setFailure(errorMsg || '登录失败，二维码未识别'),
    );
  }, [scanData, isOpen]);

  // Can only be reached with a code, since the button is disabled while `scanCode` is empty.
  const accept = () =>
    send(() => Loading.during(accountService.qrCodeLogin(scanCode)), {
      doneText: '授权成功',
      readingTime: 1000,
      leave: openMainPage,
    });
  /** Without an answer the code runs out by itself, so nobody has to wait for it. */
  const cancel = () => {
    // Before the scan is confirmed there is no code to cancel, so nothing is sent. The request is
    // not awaited, and its error is swallowed so that it does not surface as an unhandled
    // rejection after the page has gone.
    if (scanCode) accountService.qrCodeLoginCancel(scanCode).catch(() => undefined);
    openMainPage();
  };

  return (
    <Page title="授权登录" backClick={cancel} style={styles.page}>
      <AppLogo />
      <Text style={styles.text}>您即将登录PC端</Text>
      <Button type="primary" text="授权登录" disabled={!scanCode} onPress={accept} style={styles.button} />
      <Button text="取消" onPress={cancel} style={styles.button} textStyle={styles.cancel} />
      <ConfirmModal
        modalVisible={failure !== ''}
        type="confirm"
        content={failure}
        onClose={() => setFailure('')}
        rightBtnClick={closeScreen}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    paddingTop: scaleSize(160),
    paddingHorizontal: scaleSize(80),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  text: {
    marginTop: scaleSize(40),
    marginBottom: scaleSize(120),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    color: TEXT_COLOR.TITLE,
  },
  button: { width: '100%', marginBottom: scaleSize(16) },
  cancel: { color: TEXT_COLOR.T_666 },
});
