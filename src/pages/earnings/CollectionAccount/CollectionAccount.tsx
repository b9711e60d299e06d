/*
 * Binds an Alipay account in two steps: Alipay is asked for a code, then the code is sent to the
 * wallet service. The screen first loads the person, whose real name fills and locks the name
 * field. One tap on the button runs both steps through send, which is given what to do on success
 * and on failure. A ref carries the code from one tap to the next when the service has not clearly
 * answered.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { AlipayMark } from '@/component/shared/details/AlipayMark';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { isRefusal } from '@/core/http/request';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { alipay } from '@/device/alipay';
import { walletApi } from '@/services/earningsService';
import { loadPerson } from '../parts/useRealName';
import { authorizationIn } from './authorization';

const TITLE = '收款账户';
const READING_TIME = 1000;
/** Of the agreement about accounts that earnings go to. */
const PAYEE_AGREEMENT = 1;

/**
 * Three steps in a fixed order: the service supplies the request, Alipay answers it, and
 * authorizationIn reads the answer. A refusal is thrown as an object with errorMsg, the shape that
 * the failure handler of the form reads, so its text reaches the user as a toast.
 */
async function askForCode() {
  const answer = authorizationIn(await alipay.auth(await walletApi.getAliAuthInfo()));
  if ('refusal' in answer) throw { errorMsg: answer.refusal };
  return answer.code;
}

/** Binds the Alipay account that the user's earnings go to from now on. */
export default function CollectionAccount(_: ScreenProps<{ realName?: string }>) {
  // The person is wrapped in an object, so the loaded value is an object even when no person was
  // found.
  const load = useLoad(async () => ({ person: await loadPerson() }), []);
  return (
    <LoadedPage title={TITLE} load={load} skeleton="smallList">
      {({ person }) => <BindingForm realName={person?.userName} />}
    </LoadedPage>
  );
}

function BindingForm({ realName }: { realName?: string }) {
  // Seen in the field while there is no real name; once there is one, it takes the place of this
  // text and the field is locked.
  const [typedName, setTypedName] = useState('');
  const [hasAgreed, setAgreed] = useState(false);
  const [isSending, send] = useSend();
  /** A code whose answer was lost may have bound the account: the next tap sends the same one, which counts once. */
  const unanswered = useRef<string>(undefined);

  const bindAccount = async () => {
    // Asking stands outside the try: when Alipay refuses, no code has been stored, and the next
    // tap asks again.
    const code = unanswered.current ?? (await askForCode());
    try {
      // Stored before the request goes out, so that it is already kept if the request breaks off.
      unanswered.current = code;
      await walletApi.bindAgentAliId(code);
    } catch (error) {
      // A refusal is a clear answer, so the code is dropped and the next tap fetches a new one.
      // After another error, such as a lost connection, the code stays. The error is thrown on in
      // both cases, or send would take the attempt for a success.
      if (isRefusal(error)) unanswered.current = undefined;
      throw error;
    }
  };

  const bind = () =>
    send(bindAccount, {
      readingTime: READING_TIME,
      tell() {
        events.emit('refreshBindAccountList');
        Toast.success('授权成功');
      },
      // The error may be null or undefined, which the empty object absorbs. Without a message no
      // toast is shown here.
      failed(error) {
        const { errorMsg } = (error ?? {}) as { errorMsg?: string };
        if (errorMsg) Toast.show(errorMsg);
      },
    });

  return (
    <Page title={TITLE} mainButton={{ text: '绑定', onPress: bind, disabled: !realName || !hasAgreed || isSending }}>
      <NoticeBar text="请前往支付宝‘我的’->‘个人信息’->‘支付宝账号’确认账号信息" />
      <FormCard>
        <InputRow title="账户名称" value="支付宝" editable={false} icon={AlipayMark} />
        <InputRow
          title="收款人姓名"
          value={realName || typedName}
          onChangeText={setTypedName}
          editable={!realName}
          maxLength={10}
          placeholder="请填写收款人姓名"
        />
      </FormCard>
      <View style={styles.agreement}>
        <Pressable
          style={styles.tick}
          onPress={() => setAgreed(!hasAgreed)}
          hitSlop={12}
          accessibilityRole="checkbox"
          aria-checked={hasAgreed}
        >
          <ChosenMark isChosen={hasAgreed} />
          <Text style={styles.text}>同意</Text>
        </Pressable>
        <Text
          style={[styles.text, styles.link]}
          onPress={() => NavigationService.goPage({ from: PAYEE_AGREEMENT }, 'Contract')}
          accessibilityRole="link"
        >
          《用户授权协议》
        </Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  agreement: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 'auto',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
  },
  tick: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
});
