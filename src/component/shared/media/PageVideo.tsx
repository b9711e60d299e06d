/*
 * Shows a video within a page and hands it over to a second player that covers the screen. The
 * place travels both ways: the corner button of the page's player puts it into `whole`, and that
 * of the whole screen gives it back through `onLeave` as the new start. Meanwhile the first player
 * stays mounted but paused, so that the two don't play at once.
 */
import Maximize from 'lucide-react-native/icons/maximize';
import Minimize from 'lucide-react-native/icons/minimize';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { lockToLandscape, lockToPortrait } from '@/device/orientation';
import { type VideoPlace, VideoPlayer } from './VideoPlayer';

type Props = Pick<ComponentProps<typeof VideoPlayer>, 'url' | 'thumb' | 'isPaused' | 'onPlayingChange'>;

/** A video that is part of a page; it can fill the whole screen, and plays on where it stood. */
export function PageVideo({ isPaused = false, ...video }: Props) {
  // Both the switch and the start of the whole screen: undefined while the video is in its page.
  const [whole, setWhole] = useState<VideoPlace>();
  const [time, setTime] = useState(0);
  const leave = (place: VideoPlace) => {
    setTime(place.time);
    setWhole(undefined);
  };
  return (
    <>
      <VideoPlayer
        {...video}
        isInPage
        isPaused={isPaused || whole !== undefined}
        startsAt={time}
        corner={{ icon: Maximize, label: '全屏', onPress: setWhole }}
      />
      {whole && (
        <OverlayPortal>
          <WholeScreenVideo {...video} {...whole} onLeave={leave} />
        </OverlayPortal>
      )}
    </>
  );
}

type WholeProps = Pick<Props, 'url' | 'thumb'> & VideoPlace & { onLeave: (place: VideoPlace) => void };

function WholeScreenVideo({ url, thumb, time, isWide, onLeave }: WholeProps) {
  const isShown = useIsShown();
  useWholeScreen();
  useEffect(() => {
    // A film that isn't wide leaves the orientation alone. For a wide one the cleanup turns back
    // to portrait, when the view goes and also when its page is no longer shown.
    if (!isWide || !isShown) return;
    lockToLandscape();
    return () => void lockToPortrait();
  }, [isWide, isShown]);

  return (
    <View style={styles.screen}>
      <VideoPlayer
        url={url}
        thumb={thumb}
        startsAt={time}
        corner={{ icon: Minimize, label: '退出全屏', isBack: true, onPress: onLeave }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' } });
