/*
 * Draws a round avatar, blue for "男" and pink for any other value, with half the size as its
 * radius.
 */
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';

interface Props {
  /** "男", or a woman. */
  sex: string;
  /** Design units. */
  size: number;
}

export const CustomerAvatar = ({ sex, size }: Props) => (
  <Avatar
    style={{
      width: scaleSize(size),
      height: scaleSize(size),
      borderRadius: scaleSize(size / 2),
      backgroundColor: sex === '男' ? '#8DB8F0' : '#F2A6B6',
    }}
  />
);
