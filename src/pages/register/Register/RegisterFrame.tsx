/*
 * Gives the wizard's steps a common page: title, step header, scrolling form and buttons at the
 * foot. Register builds one Frame per render, and each step passes it through unchanged.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent';
import { Page, type PageProps } from '@/component/shared/page/Page';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { scaleSize } from '@/core/metrics';

/** What the wizard gives each of its pages. */
export interface Frame {
  steps: string[];
  /**
   * Counted from 0, as the wizard's page is.
   */
  currentSteps: number;
  backClick: () => void;
}

interface Props {
  frame: Frame;
  /** Shows "上一步". */
  onPrePage?: () => void;
  mainButton?: PageProps['mainButton'];
  children: ReactNode;
}

/**
 * Without onPrePage there is no footer button. With "handled", a tap on a control in the form
 * counts even while the keyboard is open.
 */
export const RegisterFrame = ({ frame, onPrePage, mainButton, children }: Props) => (
  <Page
    title="注册"
    backClick={frame.backClick}
    mainButton={mainButton}
    footer={onPrePage && <Button type="primary" line text="上一步" onPress={onPrePage} style={styles.previous} />}
  >
    <StepsHeader steps={frame.steps} currentSteps={frame.currentSteps} />
    <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  form: { paddingBottom: scaleSize(40) },
  previous: { flex: 1 },
});
