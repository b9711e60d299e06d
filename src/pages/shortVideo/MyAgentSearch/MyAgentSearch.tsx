/*
 * Lets the user type a search keyword and hands it to the callback from the route's params, then
 * closes. Submitting passes the trimmed text, and cancelling passes undefined.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBar } from '@/component/PQComponent/StatusBar';
import { Toast } from '@/component/PQComponent/Toast';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';

interface Params {
  /**
   * Undefined means no keyword, so the receiver should drop the one in force.
   */
  sureSearchCallback?: (keyword?: string) => void;
  /** The keyword in force. */
  searchContent?: string;
}

/** Takes a keyword for the board of short videos; "取消" shows all rows again. */
export default function MyAgentSearch({ params: { sureSearchCallback, searchContent = '' } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  // Starts from the keyword in force; later changes of the param don't reach the field.
  const [typed, setTyped] = useState(searchContent);

  const leaveWith = (keyword?: string) => {
    if (!sureSearchCallback) return;
    sureSearchCallback(keyword);
    closeScreen();
  };

  // useFocus is a hook called inside this JSX, so no early return may come before it. Input of
  // blanks alone brings up the toast and leaves the screen open.
  return (
    <View style={styles.page}>
      <StatusBar />
      <SearchBar
        ref={useFocus()}
        value={typed}
        onChangeText={setTyped}
        onSubmit={() => (typed.trim() ? leaveWith(typed.trim()) : Toast.show('请输入搜索关键字'))}
        placeholder="请输入搜索门店或者经纪人"
        onCancel={() => leaveWith()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR } });
