/*
 * Shows the closing page of the registration: a check mark, a notice that the company still has to
 * review the account, and a button. It keeps no state and sends nothing; the button just closes
 * the screen through `useScreen`.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Takes no params, so the page reads the same for every applicant. It must stay the default
 * export, as the route table imports the module as a whole.
 */
export default function RegisterComplete() {
  const { closeScreen } = useScreen();
  return (
    <Page title="注册" style={styles.body}>
      <CircleCheck size={scaleSize(144)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.25} />
      <Text style={styles.title}>注册完成</Text>
      <Text style={styles.text}>账号注册成功，等待公司人事审核之后，即可登录平台作业</Text>
      <Button type="primary" text="完成" onPress={closeScreen} style={styles.button} />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    paddingHorizontal: scaleSize(64),
    paddingTop: scaleSize(160),
    backgroundColor: '#FFFFFF',
  },
  title: { marginTop: scaleSize(40), fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  text: {
    marginTop: scaleSize(20),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.T_666,
  },
  button: { width: '100%', marginTop: scaleSize(96) },
});
