/*
 * Draws the coloured bar at the top of a ranking, with a back button, an optional title and a
 * share button. The left button closes the screen through useScreen, while the right one calls
 * onShare and leaves the sharing to the caller. Without a title the middle Text stays in place,
 * empty.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  color: string;
  /** Once the page's own one has been scrolled away. */
  title?: string;
  onShare: () => void;
}

/** On the colour of the ranking shown. */
export function RankHeader({ color, title, onShare }: Props) {
  const { closeScreen } = useScreen();
  // One style object for the spacer and the bar, so that both change colour together when another
  // ranking is shown.
  const ground = { backgroundColor: color };
  return (
    <>
      <StatusBarSpacer containStyle={ground} />
      <View style={[styles.bar, ground]}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color="#FFFFFF" onPress={closeScreen} />
        <Text style={styles.title}>{title}</Text>
        <IconButton icon={Share2} label="分享" size={40} color="#FFFFFF" onPress={onShare} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(24),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
});
