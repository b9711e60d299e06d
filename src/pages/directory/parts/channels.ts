import Music from 'lucide-react-native/icons/music-2';
import Store from 'lucide-react-native/icons/store';
import Video from 'lucide-react-native/icons/video';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Channel {
  word: string;
  text: string;
  icon: PictureSource;
  colors: readonly [ground: string, text: string];
}

const channels: Channel[] = [
  { word: '抖音', text: '抖音直播', icon: Music, colors: [BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR, TEXT_COLOR.TITLE] },
  { word: '快手', text: '快手直播', icon: Video, colors: ['#FFE6D6', TEXT_COLOR.TEXT_ORANGE_COLOR] },
  { word: '线下', text: '线下来源', icon: Store, colors: ['#DDF3EB', '#1F9A80'] },
];

/** The names come as a list or as one text. */
export function channelsOf(names: string | string[] = '') {
  const text = String(names);
  return channels.filter(({ word }) => text.includes(word));
}
