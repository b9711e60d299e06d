import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { useHasWaited } from '@/component/PQComponent/overlay/useHasWaited';
import { scaleSize, windowSize } from '@/core/metrics';
import { onScreenLeft } from '@/core/onScreenLeft';

const slot = overlaySlot();

/** The busy mark of a waiting screen, with which it ends. Calls are not counted: one `hidden` ends it too. */
export const Loading = {
  show() {
    if (!slot.live) slot.show(<BusyMark />);
  },
  hidden: slot.clear,

  /** Until the answer is there, be it a failure, nothing else can be tapped. */
  async during<Answer>(task: Promise<Answer>): Promise<Answer> {
    Loading.show();
    const mark = slot.live;
    try {
      return await task;
    } finally {
      // The user may have gone on to a screen that waits for something else.
      if (slot.live === mark) Loading.hidden();
    }
  },
};

function BusyMark() {
  const isSeen = useHasWaited();
  useEffect(() => onScreenLeft(Loading.hidden), []);
  return (
    <View style={[styles.layer, windowSize()]}>
      {isSeen && (
        <View style={styles.box}>
          <ActivityIndicator size="large" color="#FFFFFF" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: scaleSize(160),
    height: scaleSize(160),
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
});
