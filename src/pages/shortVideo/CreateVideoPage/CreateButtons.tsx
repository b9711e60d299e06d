/*
 * Builds the row of entry buttons for making a video. Three are always there; the college is added
 * at the end when the caller says the user has it. Two of them open pages by route name, one
 * starts makeVideo, and the last opens a mini program with the user's city.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import { StyleSheet } from 'react-native';
import { type ShareWay, ShareWays } from '@/component/shared/sharing/ShareWays';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { makeVideo } from '../parts/makeVideo';

function openCollege() {
  // A value missing from storage becomes an empty string, so the mini program always gets all
  // three fields. They are passed twice below, spread out and as cityData.
  const city = {
    cityCode: AppStorage.get('regionCode') ?? '',
    cityName: AppStorage.get('regionString') ?? '',
    city: AppStorage.get('region') ?? '',
  };
  NavigationService.openUniApp('college-mini', {
    params: { path: 'pages/home/index' },
    extraPros: { ...city, cityData: city },
  });
}

/**
 * Returns a handler rather than navigating at once; called directly in the list, goPage would run
 * during the render.
 */
const opener = (name: string) => () => NavigationService.goPage({}, name);

/** What a video begins with. */
export function CreateButtons({ hasCollege }: { hasCollege: boolean }) {
  const videoCreateBtnList: ShareWay[] = [
    { text: '一键成片', icon: Clapperboard, tone: 'blue', onPress: makeVideo },
    { text: '违禁词检测', icon: ShieldAlert, tone: 'orange', onPress: opener('ContrabandDetection') },
    { text: '脚本素材库', icon: NotebookPen, tone: 'violet', onPress: opener('MaterialLibrary') },
  ];
  if (hasCollege) {
    videoCreateBtnList.push({ text: '房产云课堂', icon: GraduationCap, tone: 'green', onPress: openCollege });
  }
  return <ShareWays ways={videoCreateBtnList} style={styles.buttons} />;
}

const styles = StyleSheet.create({ buttons: { borderRadius: scaleSize(20) } });
