/*
 * Catches what its children throw while rendering and draws a failure page in their place until a
 * retry. React calls getDerivedStateFromError first, which sets isBroken so that render leaves the
 * children out, and then componentDidCatch, which hands the error on for reporting. A retry clears
 * the flag and so mounts the children anew; it comes from the button or from the NetworkReturned
 * event.
 */
import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { reportException } from './services/errorReport';

interface Props {
  children: ReactNode;
  /** Missing where there is nothing to go back to. */
  onClose?(): void;
}

/** Stands in for a screen that threw while it was drawn, or whose code did not arrive. */
export class BrokenScreen extends Component<Props, { isBroken: boolean }> {
  state = { isBroken: false };

  /**
   * React calls this while rendering, so it may only compute state; the report, a side effect,
   * waits for componentDidCatch.
   */
  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: unknown) {
    reportException(error);
  }

  /**
   * An arrow property keeps its this when it is passed on as onPress.
   */
  retry = () => this.setState({ isBroken: false });

  /**
   * Does nothing until mounting puts the real unsubscriber here, so unmounting can call it without
   * a check.
   */
  private stopListening = () => {};

  componentDidMount() {
    this.stopListening = events.on('NetworkReturned', () => {
      if (this.state.isBroken) this.retry();
    });
  }

  componentWillUnmount() {
    this.stopListening();
  }

  render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <View style={styles.page}>
        <Text style={styles.text}>页面打开失败</Text>
        <View style={styles.buttons}>
          {this.props.onClose && (
            <Pressable onPress={this.props.onClose} accessibilityRole="button">
              <Text style={styles.button}>返回</Text>
            </Pressable>
          )}
          <Pressable onPress={this.retry} accessibilityRole="button">
            <Text style={styles.button}>重试</Text>
          </Pressable>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
  buttons: { flexDirection: 'row', gap: scaleSize(64) },
  button: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME, padding: scaleSize(20) },
});
