/*
 * Keeps the name, icon and colours of the video platforms in one table keyed by number, and picks
 * an entry of it for an account type.
 */
import House from 'lucide-react-native/icons/house';
import Music from 'lucide-react-native/icons/music-2';
import Video from 'lucide-react-native/icons/video';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { AccountType, VideoPlatform } from '@/services/shortVideoRecords';

interface Platform {
  name: string;
  icon: PictureSource;
  color: string;
  /** Of its label on a video. */
  label: readonly [ground: string, text: string];
}

/**
 * The `Record` type makes the compiler demand an entry for each `VideoPlatform`, so a lookup by
 * that type needs no fallback.
 */
export const platforms: Record<VideoPlatform, Platform> = {
  1: {
    name: '抖音',
    icon: Music,
    color: '#1F2329',
    label: [BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR, TEXT_COLOR.TITLE],
  },
  2: {
    name: '快手',
    icon: Video,
    color: TEXT_COLOR.TEXT_ORANGE_COLOR,
    label: [BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR, TEXT_COLOR.T_B66500],
  },
  3: {
    name: 'Pelqo找房',
    icon: House,
    color: TEXT_COLOR.THEME,
    label: [BACKGROUND_COLOR.BACKGROUND_BLUE_COLOR, TEXT_COLOR.T_FFF],
  },
};

/**
 * Only 'dy' gives entry 1; other types, and a missing one, fall to entry 2. Entry 3 is never
 * returned here.
 */
export const platformOf = (accountType?: AccountType) => platforms[accountType === 'dy' ? 1 : 2];
