import Copy from 'lucide-react-native/icons/copy';
import { IconButton } from '@/component/PQComponent/IconButton';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { copyText } from './copyText';

interface Props {
  text: string | number;
  /** What the text is; by default it speaks for itself. */
  name?: string;
}

/** Stands right of a number that people pass on. */
export const CopyButton = ({ text, name = String(text) }: Props) => (
  <IconButton icon={Copy} label={`复制${name}`} size={28} color={TEXT_COLOR.THEME} onPress={() => copyText(text)} />
);
