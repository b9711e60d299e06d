/*
 * Builds the screen on which a deal's poster is chosen, previewed and shared. The commission
 * entries load first and yield the maintainer; the backgrounds wait for that request to end, and
 * their data then brings up the strip, the pager and the share bar. One index is shared by strip
 * and pager, so choosing in either moves the other. The poster ref runs through the pager to
 * GoodNewsSheet, and useViewSharing works on the view it points to.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, type View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { posterApi } from '@/services/postersService';
import { loadBackgrounds } from '../parts/loadBackgrounds';
import { LogoChooser, LogoRow, useLogos } from '../parts/logos';
import { PosterPager } from '../parts/PosterPager';
import { GoodNewsSheet } from './GoodNewsSheet';
import { GroundStrip } from './GroundStrip';

interface Params {
  /** The contract of the deal. */
  data?: ContractDetailRecord;
}

/**
 * The role whose holder the poster prints as 维护人; with several such entries the first is taken.
 */
const MAINTAINER = 2;

/** Announces a deal. */
export default function CreatePosters({ params: { data } }: ScreenProps<Params>) {
  const parts = useLoad(() => posterApi.contractPerformanceDetails(data?.contractId ?? '', true), [], { isOnce: true });
  const maintainer = parts.data?.find(({ role }) => role === MAINTAINER);
  // Any status but 'loading' ends the wait, 'failed' included, so a poster can still be made
  // without the maintainer's line.
  const backgrounds = useLoad(() => loadBackgrounds({ type: 1, version: 3 }), [], {
    isWaiting: parts.status === 'loading',
  });

  const [index, setIndex] = useState(0);
  const [showsGrounds, setShowsGrounds] = useState(true);
  const scroller = useRef<ScrollView>(null);
  const logos = useLogos(maintainer?.brandLogo);
  // Empty until the pager mounts a poster, which needs the backgrounds; the share bar is held back
  // until they are there too.
  const poster = useRef<View>(null);
  const { toFriend, toAlbum, question } = useViewSharing(poster, { format: 'jpg' });

  // The strip sits at the top of the scrolled content, so without the jump to the top it could
  // open out of sight. The scroller is mounted inside the loaded content, hence the optional call.
  const toggle = () => {
    setShowsGrounds(!showsGrounds);
    scroller.current?.scrollTo({ y: 0 });
  };
  const Arrow = showsGrounds ? ChevronUp : ChevronDown;

  return (
    <Page
      midView={
        <Pressable
          style={styles.title}
          onPress={toggle}
          accessibilityRole="button"
          accessibilityLabel={showsGrounds ? '收起背景' : '选择背景'}
        >
          <Text style={styles.titleText}>生成喜报</Text>
          <Arrow size={scaleSize(36)} color={TEXT_COLOR.T_666} />
        </Pressable>
      }
      footer={backgrounds.data && <PosterShareBar toFriend={toFriend} toAlbum={toAlbum} />}
    >
      <LoadedRecord load={backgrounds} skeleton="details">
        {(grounds) => (
          <ScrollView ref={scroller}>
            {showsGrounds && <GroundStrip grounds={grounds} index={index} onChange={setIndex} />}
            <LogoChooser {...logos} />
            <PosterPager
              grounds={grounds}
              index={index}
              onChange={setIndex}
              posterRef={poster}
              renderPoster={(ground, ref) => (
                <GoodNewsSheet
                  ref={ref}
                  ground={ground}
                  logos={<LogoRow {...logos} />}
                  contract={data}
                  maintainer={maintainer}
                />
              )}
            />
          </ScrollView>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  titleText: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
