import { Component, type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { overlayStore } from './overlays';

/** Draws the overlays; stands once, above the navigator. */
export function OverlayHost() {
  const overlays = useSyncExternalStore(overlayStore.subscribe, overlayStore.read, overlayStore.read);
  return overlays.map(({ id, node, isHidden }) => (
    // A box of its own, so that no overlay's `zIndex` lifts it over a newer one.
    <View key={id} aria-hidden={isHidden} style={[styles.overlay, isHidden && styles.hidden]}>
      <BreaksAlone>{node}</BreaksAlone>
    </View>
  ));
}

/** An overlay that fails while drawing disappears; the app beneath it stays. */
class BreaksAlone extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFillObject, pointerEvents: 'box-none' },
  hidden: { opacity: 0 },
});
