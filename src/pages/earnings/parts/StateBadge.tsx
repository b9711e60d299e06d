import { StyleSheet } from 'react-native';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { pixelRatio } from '@/core/metrics';

const RED = '#FF3B30';
const ORANGE = '#F5A623';
const GREEN = '#3CB298';

/** The colour carries the state. */
const StateBadge = ({ text, color }: { text: string; color: string }) => (
  <ColorLabel text={text} tone={['#FFFFFF', color]} style={[styles.frame, { borderColor: color }]} />
);

interface RealNameProps {
  /** Nothing until it is known. */
  status?: number;
  /** For somebody who has not proved who he is. */
  unproven: string;
}

export function RealNameBadge({ status, unproven }: RealNameProps) {
  if (status === 0) return <StateBadge text={unproven} color={RED} />;
  if (status === 1) return <StateBadge text="认证中" color={ORANGE} />;
  if (status === 2) return <StateBadge text="已认证" color={GREEN} />;
  return status === 3 && <StateBadge text="认证失败" color={RED} />;
}

/** `uncertified` counts the user's companies that are still to be certified; below 0 all of them are. */
export function CompanyBadge({ uncertified }: { uncertified?: number }) {
  if (uncertified === undefined) return null;
  return uncertified < 0 ? <StateBadge text="已认证" color={GREEN} /> : <StateBadge text="未认证" color={RED} />;
}

const styles = StyleSheet.create({ frame: { borderWidth: pixelRatio(2) } });
