import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { codeOf, namedBy } from '@/core/utils/labels';

const RECOMMENDED = 2;
const bindTypes = { 0: '全部', 1: '分享绑定', [RECOMMENDED]: '系统推荐' };

interface Props {
  type?: number;
  /** Stands before the way. */
  prefix?: string;
}

/** In which way a partner was bound to the user. */
export function BindTypeLabel({ type, prefix = '' }: Props) {
  const code = codeOf(type);
  return (
    Boolean(code) && (
      <ColorLabel text={prefix + namedBy(bindTypes, '-')(code)} tone={code === RECOMMENDED ? 'orange' : 'blue'} />
    )
  );
}
