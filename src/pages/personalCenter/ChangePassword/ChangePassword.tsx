/*
 * Takes the old password and the new one twice, checks them on the phone and then sends them to
 * the account service. The three texts live in the page's state and reach both passwordFault and
 * changePassword as one object. A fault or a failed request leaves the page and its texts as they
 * are. Success shows a toast, forgets the stored credentials and then resets navigation to the
 * login page.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { Keyboard, StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { InputRow, rowStyles } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { PASSWORD_HINT } from '@/core/passwordRule';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { credentialStore } from '@/device/credentialStore';
import { accountService } from '@/services/accountService';
import { passwordFault } from './passwordFault';

/** The session ends with the old password, so the user signs in anew. */
export default function ChangePassword() {
  const [oldPassWord, setOldPassWord] = useState('');
  const [newPassWord, setNewPassWord] = useState('');
  const [newPassWordConfirm, setNewPassWordConfirm] = useState('');
  // Built anew on each render, so the texts that save checks are the very ones it sends.
  const change = { oldPassWord, newPassWord, newPassWordConfirm };

  const save = async () => {
    Keyboard.dismiss();
    const fault = passwordFault(change);
    // One fault is shown at a time, and nothing is sent while there is one.
    if (fault) return void Toast.show(fault);
    try {
      await accountService.changePassword(change);
    } catch {
      // A rejected request ends here, before the credentials are forgotten, so the user stays
      // signed in and can try again.
      return;
    }
    Toast.show('密码重置成功，请重新登录');
    // The account's name is kept for the next sign-in as long as a password is.
    await credentialStore.forget();
    // Waits for forget to finish, so the login page does not open while the old credentials are
    // still being dealt with.
    NavigationService.resetToLoginPage();
  };

  return (
    <Page
      title="修改密码"
      scroll
      mainButton={{ text: '确认修改', onPress: save, disabled: !(oldPassWord && newPassWord && newPassWordConfirm) }}
    >
      <FormCard>
        <PasswordRow title="旧密码" placeholder="请输入旧密码" value={oldPassWord} onChangeText={setOldPassWord} />
        <PasswordRow title="新密码" maxLength={20} value={newPassWord} onChangeText={setNewPassWord} isNew />
        <PasswordRow
          title="确认密码"
          maxLength={20}
          value={newPassWordConfirm}
          onChangeText={setNewPassWordConfirm}
          isNew
        />
      </FormCard>
      <Text style={styles.hint}>{PASSWORD_HINT}</Text>
    </Page>
  );
}

interface RowProps {
  title: string;
  placeholder?: string;
  value: string;
  maxLength?: number;
  /**
   * Decides whether autofill is asked for a new password or for the current one.
   */
  isNew?: boolean;
  onChangeText: (text: string) => void;
}

function PasswordRow({ placeholder = '请输入新密码', isNew = false, ...row }: RowProps) {
  // Each row has its own state, so revealing one password leaves the other two hidden.
  const [isHidden, setIsHidden] = useState(true);
  return (
    <InputRow
      {...row}
      required
      titleStyle={[rowStyles.column, styles.markFirst]}
      placeholder={placeholder}
      accessibilityLabel={row.title}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoComplete={isNew ? 'new-password' : 'current-password'}
      icon={isHidden ? EyeOff : Eye}
      iconSize={scaleSize(40)}
      onIconPress={() => setIsHidden(!isHidden)}
    />
  );
}

/**
 * In markFirst the reversed row puts the last child first, and flex-end then means the left edge,
 * so the title still starts at the left.
 */
const styles = StyleSheet.create({
  markFirst: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-end',
    gap: scaleSize(8),
    marginLeft: -scaleSize(8),
  },
  hint: {
    marginHorizontal: scaleSize(52),
    marginTop: scaleSize(20),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
