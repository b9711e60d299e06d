import BadgeCheck from 'lucide-react-native/icons/badge-check';
import { Pressable } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';

interface Props {
  photoId?: string;
  userId?: string;
  name?: string;
}

/** Beside the name of somebody who has the licence to practise; a tap shows it. */
export const QualificationBadge = ({ photoId = '', userId, name }: Props) => (
  <Pressable
    hitSlop={8}
    onPress={() => NavigationService.goPage({ photoId, userId, name }, 'QualificationDetail')}
    accessibilityLabel="从业资格证"
  >
    <BadgeCheck size={scaleSize(30)} color="#FFFFFF" fill="#E59A1C" strokeWidth={2} />
  </Pressable>
);
