/*
 * Draws a small round icon over the lower right corner of whatever `View` it is placed in, with
 * symbol and colour looked up by outcome.
 */
import Check from 'lucide-react-native/icons/check';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import type { Outcome } from './progressRows';

/**
 * Needs an entry for every `Outcome`, as the lookup has no fallback. The colours repeat those that
 * `progressRows` uses for notes and lines, so change both together.
 */
const looks = {
  success: { Icon: Check, backgroundColor: '#3CB298' },
  fail: { Icon: X, backgroundColor: '#E64340' },
  wait: { Icon: Ellipsis, backgroundColor: '#FF6010' },
};

/** At the corner of a person's picture: how he, or his step, has decided. */
export function OutcomeBadge({ outcome }: { outcome: Outcome }) {
  const { Icon, backgroundColor } = looks[outcome];
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Icon size={scaleSize(18)} color="#FFFFFF" strokeWidth={3.5} />
    </View>
  );
}

const SIZE = scaleSize(30);

/**
 * The negative offsets let the badge stick out a little, so a parent that clips its content would
 * cut it off.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -scaleSize(4),
    bottom: -scaleSize(2),
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: '#FFFFFF',
  },
});
