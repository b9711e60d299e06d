/*
 * Shows the cover of a VR tour as a full-width picture; a tap opens the tour's address in the
 * `WebViewH5` screen under the same title as the card. The order page renders it only when there
 * is a `vrUrl`.
 */
import { StyleSheet } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';

const TITLE = 'VR看房';

/** The finished tour. */
export const TourCard = ({ cover, url }: { cover: string; url?: string }) => (
  <TitledCard title={TITLE}>
    <PressableCard onPress={() => NavigationService.goPage({ url, title: TITLE }, 'WebViewH5')} aria-label="打开VR">
      <HousePicture uri={cover} hasVr style={styles.cover} />
    </PressableCard>
  </TitledCard>
);

const styles = StyleSheet.create({ cover: { width: '100%', height: scaleSize(386) } });
