/*
 * Fills the shared DetailsPage with sample content. The house comes from a load that needs no
 * request, and its result is what the picture and intro functions receive. Pressing the carousel
 * passes the same groups on to AlbumDemo, while following is state of this screen alone.
 */
import Heart from 'lucide-react-native/icons/heart';
import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { AlbumCarousel } from '@/component/shared/photos/AlbumCarousel';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';

/**
 * Each name becomes a tab with a card of height 300 + index * 60, so 小区 gets 300 and 其他, at index
 * 7, gets 720. 带看 passes false as its content and so stands for a section with nothing to show.
 */
const names = ['小区', '周边', '重点维护', '跟进', '带看', '证件', '角色人', '其他'];

const album = (): AlbumGroup[] => [
  { name: 'VR', type: 'vr', imageList: [photoAddress('room-1', '')] },
  { name: '图片', imageList: [2, 3, 4, 5].map((room) => photoAddress(`room-${room}`, '')) },
  { name: '户型', imageList: [photoAddress('room-6', '')] },
];

/** The frame of details pages; without a picture its header is white from the start. */
export default function DetailsDemo({ params: { hasPicture = true } }: ScreenProps<{ hasPicture?: boolean }>) {
  const [isFollowed, setFollowed] = useState(false);
  const house = useLoad(async () => ({ name: '湖滨四季花园', groups: album() }), []);

  return (
    <DetailsPage
      load={house}
      title="房源详情"
      controls={[
        {
          icon: Heart,
          label: '关注',
          // Each press flips the state; when not followed, the colour is undefined and the choice
          // is left to DetailsPage.
          onPress: () => setFollowed(!isFollowed),
          color: isFollowed ? '#E64340' : undefined,
        },
        { icon: Share2, label: '分享', onPress: () => {} },
      ]}
      picture={
        hasPicture
          ? ({ groups }) => (
              <AlbumCarousel groups={groups} onPress={() => NavigationService.goPage({ groups }, 'AlbumDemo')} />
            )
          : undefined
      }
      intro={({ name }) => <Card title={name} height={400} />}
      sections={() =>
        names.map((tab, index) => ({ tab, content: tab !== '带看' && <Card title={tab} height={300 + index * 60} /> }))
      }
      mainButton={{ text: '查看业主', onPress: () => {} }}
    />
  );
}

/**
 * Scales the height itself, so callers pass unscaled numbers.
 */
const Card = ({ title, height }: { title: string; height: number }) => (
  <View style={[styles.card, { height: scaleSize(height) }]}>
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});
