/*
 * Draws a page with the program's name and a note that it needs another phone, and hands both ways
 * out, the header's button and the back key, to the same `onClose`.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

/** Stands in for a mini-program on a phone that cannot run it. */
export function MiniProgramPage({ name, onClose }: { name: string; onClose: () => void }) {
  useBackKey(() => {
    // The result `true` marks the key as handled, so it does not also leave the screen beneath.
    onClose();
    return true;
  });
  return (
    <SafeAreaView style={styles.page} edges={['bottom']}>
      <PageHeader title={name} backClick={onClose} />
      <EmptyStates Type="underDevelopment" StatesText={`“${name}”需在支持小程序的手机上打开`} _Flex />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR } });
