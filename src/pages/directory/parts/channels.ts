/*
 * Finds the known channels in loosely shaped names and supplies their text, icon and colours. The
 * two video channels borrow icon and colours from the shared platform table.
 */
import Store from 'lucide-react-native/icons/store';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { platforms } from '@/component/shared/media/videoPlatforms';

interface Channel {
  /**
   * Searched for within the names, and used as the React key of the badge, so it must be unique.
   */
  word: string;
  text: string;
  icon: PictureSource;
  colors: readonly [ground: string, text: string];
}

const channels: Channel[] = [
  { word: '抖音', text: '抖音直播', icon: platforms[1].icon, colors: platforms[1].label },
  { word: '快手', text: '快手直播', icon: platforms[2].icon, colors: platforms[2].label },
  { word: '线下', text: '线下来源', icon: Store, colors: ['#DDF3EB', '#1F9A80'] },
];

/** The names come as a list or as one text. */
export function channelsOf(names: string | string[] = '') {
  // A list becomes one text joined by commas, so ['线下', '抖音'] is searched as '线下,抖音'. The result
  // follows the order of channels, here 抖音 first, and holds each at most once.
  const text = String(names);
  return channels.filter(({ word }) => text.includes(word));
}
