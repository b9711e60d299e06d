/*
 * Draws a placeholder with a list of rows below it, each of which opens another screen or signs
 * the user out. All rows come from the same Row component, which takes a text and a press handler.
 * Rows for the demo pages are added only in the test environment, while changing the role and
 * signing out are offered in each.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { config } from '@/core/config';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { signOut } from '@/store/actions/loginActions';
import { useAppDispatch } from '@/store/appStore';

/**
 * Settled once, when the module loads. An entry serves as row text, React key and route name at
 * the same time, so it has to be unique and name an existing route. Outside the test environment
 * the empty list simply draws no rows.
 */
const demos = config.APP_ENV === 'test' ? ['PqUIMain', 'ListDemo', 'SpringDemo', 'SkeletonDemo'] : [];

/** Until there is a personal centre: the ways out of the session, and for testers to the kit's demo pages. */
export default function EmptyMinePage() {
  const dispatch = useAppDispatch();
  const [, run] = useBusy();
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <EmptyStates Type="underDevelopment" _Flex />
      <View style={styles.rows}>
        {demos.map((name) => (
          <Row key={name} text={name} onPress={() => NavigationService.pushPage({}, name)} />
        ))}
        <Row text="切换角色" onPress={() => NavigationService.goPage({}, 'ChooseRole')} />
        <Row text="退出登录" onPress={() => run(() => dispatch(signOut()))} />
      </View>
    </View>
  );
}

/**
 * The separator lies inside the Pressable, so a tap on it counts as a tap on the row, and the last
 * row has one as well.
 */
const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable onPress={onPress} accessibilityRole="button">
    <View style={styles.row}>
      <Text style={styles.text}>{text}</Text>
      <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
    </View>
    <View style={PublicStyles.rowSeparator} />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { backgroundColor: '#FFFFFF' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(100),
    paddingHorizontal: scaleSize(32),
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_333 },
});
