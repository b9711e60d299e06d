import { Button } from '@/component/PQComponent/Button';
import { setSpText } from '@/core/metrics';

interface Props {
  text: string;
  onPress: () => void;
  /** The other answer of two. */
  isSecond?: boolean;
}

/** What a key's cell offers to do with it. */
export const KeyAction = ({ text, onPress, isSecond = false }: Props) => (
  <Button
    type={isSecond ? 'default' : 'primary'}
    line={isSecond}
    size="small"
    text={text}
    onPress={onPress}
    textStyle={{ fontSize: setSpText(26) }}
  />
);
