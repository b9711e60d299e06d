/*
 * Hosts several small demos on one screen. The actionType parameter picks the component from a
 * table and also serves as the header title, so a new demo needs just an entry here and a link
 * that names it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { CircleDemo } from './CircleDemo';
import { DialogDemo } from './DialogDemo';
import { DividerDemo } from './DividerDemo';
import { MiniAppDemo } from './MiniAppDemo';
import { NestedScrollingDemo } from './NestedScrollingDemo';
import { OnlineServiceDemo } from './OnlineServiceDemo';
import { ToastDemo } from './ToastDemo';

/**
 * The undefined in the value type makes the compiler demand the check before Demo is rendered.
 */
const demos: Record<string, ComponentType | undefined> = {
  Dialog: DialogDemo,
  Toast: ToastDemo,
  Divider: DividerDemo,
  Circle: CircleDemo,
  NestedScrolling: NestedScrollingDemo,
  miniAppPay: MiniAppDemo,
  onlineService: OnlineServiceDemo,
};

export default function PqAction({ params: { actionType = 'Dialog' } }: ScreenProps<{ actionType?: string }>) {
  const { closeScreen } = useScreen();
  // A name without an entry gives undefined: the page then shows the header with that name and
  // nothing below.
  const Demo = demos[actionType];
  return (
    <View style={styles.page}>
      <PageHeader title={actionType} backClick={closeScreen} />
      {Demo && <Demo />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR } });
