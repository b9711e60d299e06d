/*
 * Lets the user set a new password, typed twice, and then sends him back to sign in with it. The
 * two fields feed trimmed values, which decide whether the main button is enabled and are what the
 * server receives. A successful change removes the stored password and both tokens before the
 * stack is reset to Login. The back button leads to Login as well, but clears nothing.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Field, Toast } from '@/component/PQComponent';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { followsPasswordRule, PASSWORD_HINT } from '@/core/passwordRule';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { credentialStore } from '@/device/credentialStore';
import { accountService } from '@/services/accountService';

/** Screens of an earlier session must not lie below the sign-in. */
const openLogin = () => NavigationService.navigation?.reset('Login');

/** An account's first password is changed before anything else. */
export default function ModifyPassword() {
  // Read once when the page mounts: the user is not asked for his old password, and later renders
  // do not go to the store again.
  const [oldPassword] = useState(() => credentialStore.read() ?? '');
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [isShowPassword, setIsShowPassword] = useState(false);

  // Blanks around the input do not count: ' abc' and 'abc ' are equal once trimmed.
  const newPassWord = password.trim();
  const newPassWordConfirm = confirmPassword.trim();
  // Two empty fields are equal too, so it is left to the password rule to turn them down.
  const isValid = newPassWord === newPassWordConfirm && followsPasswordRule(newPassWord);

  const submit = async () => {
    Toast.loading('请求中...');
    try {
      await accountService.changePassword({ oldPassWord: oldPassword, newPassWord, newPassWordConfirm });
    } catch {
      // A failed change ends here: the loading toast goes, the typed text stays, and the stored
      // password and tokens are left as they were.
      return Toast.clear();
    }
    Toast.show('密码重置成功，请重新登录');
    // The old password is of no use from here on. Leaving comes last, so that Login opens with the
    // stored credential and the tokens already cleared.
    await credentialStore.forget();
    AppStorage.save('UserToken', '');
    AppStorage.save('Token', '');
    events.emit('clearLoginPassword');
    openLogin();
  };

  // Both fields share these settings, so the one eye icon shows or hides the two passwords
  // together.
  const input = {
    required: true,
    placeholder: '请输入新密码',
    maxLength: 16,
    secureTextEntry: !isShowPassword,
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    titleStyle: styles.title,
  } as const;

  return (
    <Page title="更改密码" backClick={openLogin} mainButton={{ text: '确定', onPress: submit, disabled: !isValid }}>
      <View style={styles.card}>
        <Field
          {...input}
          title="设置新密码"
          value={password}
          onChangeText={setPassword}
          icon={isShowPassword ? Eye : EyeOff}
          iconSize={scaleSize(40)}
          onIconPress={() => setIsShowPassword(!isShowPassword)}
        />
        <Text style={styles.hint}>{PASSWORD_HINT}</Text>
        <Field {...input} title="确认新密码" value={confirmPassword} onChangeText={setConfirmPassword} border={false} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: scaleSize(20), paddingHorizontal: scaleSize(32), backgroundColor: '#FFFFFF' },
  title: { width: scaleSize(200) },
  hint: { paddingVertical: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
