import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Page, type PageProps } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { useScreen } from '@/core/hooks/useScreen';

interface Props extends Pick<PageProps, 'mainButton' | 'backClick'> {
  /** Counted from 0. */
  step: number;
  /** Beside the main button, which then is half as wide. */
  hasBackButton?: boolean;
  children: ReactNode;
}

const steps = ['公司信息', '账户信息', '证件上传'];

/** One step of the registration of a company. What was entered stays in the store, so each step just closes. */
export function RegistrationPage({ step, hasBackButton = false, children, ...page }: Props) {
  const { closeScreen } = useScreen();
  const paddingBottom = useRoomBelow(page, true);
  const back = <Button type="primary" line text="上一步" onPress={closeScreen} style={styles.back} />;
  return (
    <Page title="公司信息" {...page} footer={hasBackButton && back}>
      <StepsHeader steps={steps} currentSteps={step} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom }}
      >
        {children}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ back: { flex: 1 } });
