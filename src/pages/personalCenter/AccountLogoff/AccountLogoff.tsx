/*
 * Explains what closing the account means and shows which account it concerns. The login name
 * comes from local storage and the phone number from the server. Nothing is closed here: the
 * button only leads on to the screen that checks a code, and hands it the number.
 */
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { phoneNumberAnonymous } from '@/core/utils/text';
import { accountService } from '@/services/accountService';
import { LogoffBanner } from './LogoffBanner';

/**
 * The texts carry their own numbers, so inserting or moving one means renumbering the rest. Each
 * also serves as the React key of its line and must differ from the others.
 */
const consequences = [
  '1. 注销后，将自动在认证过门店中离职',
  '2. 无法登录、使用Pelqo新房账号，并移除该账号下的 所有登录账号',
  '3. 该账号下的个人资料和历史信息都将无法找回',
  '4. 会清空账号的所有身份信息和账号信息，包括但不限于用户名、密码手机号以及解除该账号对外授权的绑定关系',
  '5. 您在平台中的历史数据清除，包括关注、浏览记录等将被彻底清除，无法查询或更改',
  '6. 手机号重新注册后依然无法恢复当前数据',
];

/** What closing the account means, before anything is done. */
export default function AccountLogoff() {
  // The function form reads the storage once, when the screen mounts, and not at every render.
  const [loginName] = useState(() => AppStorage.get('loginName'));
  const { data: user } = useLoad(() => accountService.getUserInfo(), []);
  // The number is an empty text until the user has been loaded, and stays so if the load brings
  // none. The page can be read in the meantime, as nothing else waits for the load.
  const cellPhone = user?.cellPhone ?? '';
  // The number is passed as it is at the moment of the press. The next screen answers an empty one
  // with a toast and sends no code.
  const goOn = () => NavigationService.goPage({ cellPhone }, 'AccountLogoffNext');

  return (
    <Page
      title="账号注销"
      hideUnderLine
      scroll
      style={styles.page}
      footer={<Button type="danger" line text="下一步" onPress={goOn} style={styles.button} />}
    >
      <LogoffBanner />
      <View style={styles.texts}>
        <Text style={styles.heading}> —— 开始注销前，请阅读以下内容 —— </Text>
        <Text style={styles.text}>
          注销前请认真阅读以下重要提醒。账号注销后，您将无法再使用该账号，包括但不限于如下情况：
        </Text>
        <View style={styles.account}>
          <SoftIcon icon={CircleUserRound} tone="blue" />
          <View style={styles.facts}>
            <Text style={styles.fact}>当前账号：{loginName}</Text>
            <Text style={styles.fact}>当前账号手机：{phoneNumberAnonymous(cellPhone)}</Text>
          </View>
        </View>
        {consequences.map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
    </Page>
  );
}

/**
 * Growing lets the white background fill the scroll area even where the texts are shorter than the
 * screen. The facts may shrink, so that a long login name wraps beside the icon.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  texts: { gap: scaleSize(24), padding: scaleSize(32) },
  heading: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  facts: { flexShrink: 1, gap: scaleSize(8), alignItems: 'flex-end' },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  button: { flex: 1 },
});
