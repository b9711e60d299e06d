/*
 * Shows a house's media in a carousel and sends a press to the page that fits the group: film
 * player, tour or picture viewer. The groups are derived from the survey by shownAlbumOf, and the
 * film list comes from the same album. With nothing to show, an icon takes the carousel's place,
 * and a text says why once the survey is there.
 */
import Images from 'lucide-react-native/icons/images';
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AlbumCarousel } from '@/component/shared/photos/AlbumCarousel';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseSurveyImages } from '@/services/houseRecords';
import { shownAlbumOf, videoBehind } from './albumOf';

interface Props {
  houseId: string;
  isForSale: boolean;
  /** Not there before it was loaded. */
  survey?: HouseSurveyImages;
  /** Of the house's record. */
  surveyStatus?: number | string;
}

/**
 * Keyed by the survey's status as a string, so 2 and '2' find the same text. A status without an
 * entry, or none at all, falls back to 暂无实勘.
 */
const emptyTexts: Record<string, string> = { 0: '待审核', 2: '已驳回', 3: '已失效' };

/** A house's films, tour, pictures and floor plans at the top of its page. */
export function HouseAlbum({ houseId, isForSale, survey, surveyStatus }: Props) {
  // Recomputed only when another survey object arrives, so other renders keep the same groups.
  const album = useMemo(() => shownAlbumOf(survey), [survey]);

  // Films and tours return early, so what is left goes to the picture viewer. A film is looked up
  // by its picture, because the player wants an index into album.videos. A tour without an address
  // does nothing.
  const open = (group: AlbumGroup & { vrUrl?: string }, place: number) => {
    const picture = group.imageList[place];
    if (group.type === 'video') {
      const currentIndex = videoBehind(album, picture);
      return NavigationService.goPage({ houseVideoList: album.videos, currentIndex }, 'HouseVideoWatch');
    }
    if (group.type === 'vr') return group.vrUrl && NavigationService.goPage({ vrUrl: group.vrUrl }, 'VrLink');
    // The viewer gets a number here, 1 for sale and 0 for rent, rather than the boolean.
    const detailKind = isForSale ? 1 : 0;
    const places = { data: [], indexI: 0, indexII: 0 };
    NavigationService.goPage({ detailKind, issale: true, houseId, ...places, title: '楼盘相册' }, 'ImageWatch');
  };

  return (
    <AlbumCarousel
      groups={album.groups}
      onPress={open}
      empty={
        <View style={styles.empty}>
          <Images size={scaleSize(96)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.25} />
          {survey && <Text style={styles.text}>{emptyTexts[String(surveyStatus)] ?? '暂无实勘'}</Text>}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(16) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
