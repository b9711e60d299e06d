/*
 * Fills the carousel at the top of a project page and decides where a tap leads. Groups come from
 * the shared album rules; a tap on a video goes to the player, any other tap to the album, and a
 * project with neither gets a building icon.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { AlbumCarousel } from '@/component/shared/photos/AlbumCarousel';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { albumOf, COMPRESSING, carouselOf } from '../projectAlbum';

/** Videos and pictures at the top of the page; whichever picture is tapped, the album opens at its first. */
export function SurveyCarousel({ record }: { record: NewHouseDetailRecord }) {
  // The carousel's index is used directly on this list, so the video group must keep the same
  // order and length.
  const { houseVideoList = [] } = record;

  const watch = (currentIndex: number) => {
    // A video without an address can still have a still image in the carousel, so the tap answers
    // with a message instead of opening the player.
    if (!houseVideoList[currentIndex]?.videoUrl) return Toast.show(COMPRESSING);
    NavigationService.goPage({ houseVideoList, currentIndex, houseType: 'new' }, 'HouseVideoWatch');
  };
  const openAlbum = () =>
    NavigationService.goPage(
      { detailKind: 3, data: albumOf(record), indexI: 0, indexII: 0, title: '楼盘相册', issale: true },
      'ImageWatch',
    );

  return (
    <AlbumCarousel
      groups={carouselOf(record)}
      onPress={({ type }, index) => (type === 'video' ? watch(index) : openAlbum())}
      empty={
        <View style={styles.empty}>
          <Building2 size={scaleSize(160)} color="#C4C8CE" strokeWidth={1} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
