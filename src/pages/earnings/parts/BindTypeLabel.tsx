import { ColorLabel } from '@/component/shared/details/ColorLabel';

const RECOMMENDED = 2;
const bindTypes: Record<number, string | undefined> = { 0: '全部', 1: '分享绑定', [RECOMMENDED]: '系统推荐' };

interface Props {
  type?: number;
  /** Stands before the way. */
  prefix?: string;
}

/** In which way a partner was bound to the user. */
export const BindTypeLabel = ({ type, prefix = '' }: Props) =>
  Boolean(type) && (
    <ColorLabel text={prefix + (bindTypes[Number(type)] ?? '-')} tone={type === RECOMMENDED ? 'orange' : 'blue'} />
  );
