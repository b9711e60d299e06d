import { Avatar } from '@/component/shared/contact/Avatar';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';

interface Props {
  avatar?: string;
  /** Design units. */
  size?: number;
}

/** The round picture of a group or of somebody in it. */
export function MemberAvatar({ avatar, size = 96 }: Props) {
  const width = scaleSize(size);
  return (
    <Avatar
      onePhotoId={avatar?.includes('http') ? { uri: avatar + config.IMAGE_XSMALL } : null}
      style={{ width, height: width, borderRadius: width / 2 }}
    />
  );
}
