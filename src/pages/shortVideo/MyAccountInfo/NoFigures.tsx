/*
 * Fills the place of missing figures with an icon in a round ground and a line of text. Callers
 * choose a kind, and without one it says that there are no data.
 */
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * The 100 fans are only named in the text. Whether an account has them is for the caller to
 * decide.
 */
const kinds = {
  nothing: { icon: ChartNoAxesColumn, text: '暂无数据' },
  fewFans: { icon: UsersRound, text: '粉丝数达到100后，开启粉丝画像模块' },
};

/** In the place of a chart or a list that has nothing to show. */
export function NoFigures({ kind = 'nothing' }: { kind?: keyof typeof kinds }) {
  // Renamed with a capital, as JSX takes a lower-case tag for a built-in element.
  const { icon: Icon, text } = kinds[kind];
  return (
    <View style={styles.place}>
      <View style={styles.ground}>
        <Icon size={scaleSize(64)} color={TEXT_COLOR.TEXT_BLUE_NODATE_COLOR} strokeWidth={1.5} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The radius of 64 is half of 128, which makes the ground a circle.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(20), paddingVertical: scaleSize(48) },
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(128),
    height: scaleSize(128),
    borderRadius: scaleSize(64),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
