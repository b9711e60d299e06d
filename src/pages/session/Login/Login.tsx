import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { MID_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';

export default function Login() {
  const [loginName, setLoginName] = useState('luyuan');
  const [password, setPassword] = useState('');

  const signIn = async () => {
    const reply = await request<{ token: string; roleNum: string }>({
      url: MID_API.LOGIN_V2,
      method: 'post',
      urlType: config.URL_TYPE_COMMON,
      params: { loginName, password },
      isShowLoading: true,
    }).catch(() => undefined);
    if (!reply) return;
    AppStorage.save('Token', reply.token);
    AppStorage.save('UserToken', reply.token);
    AppStorage.save('RoleNum', reply.roleNum);
    NavigationService.replacePage({}, 'RootPage');
  };

  return (
    <View style={styles.page}>
      <TextInput value={loginName} onChangeText={setLoginName} placeholder="请输入账号" style={styles.input} />
      <TextInput
        value={password}
        onChangeText={setPassword}
        placeholder="请输入密码"
        secureTextEntry
        style={styles.input}
      />
      <Pressable onPress={signIn} accessibilityRole="button">
        <Text style={styles.button}>登录</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 28, gap: 20, backgroundColor: '#FFFFFF' },
  input: { height: 48, borderBottomWidth: 1, borderColor: '#EEF0F2', fontSize: 15 },
  button: { padding: 14, borderRadius: 8, textAlign: 'center', color: '#FFFFFF', backgroundColor: '#337DE0' },
});
