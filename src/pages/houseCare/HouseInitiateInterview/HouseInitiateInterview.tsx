/*
 * Shows the agent a QR code for meeting the owner of one house. Control runs in a chain:
 * `useOwnPlace` finds the position, the position lets `useLoad` ask the server for an interview,
 * and the id and region in the answer go through `codeText` into the code. Until the chain is
 * complete, the box for the code holds a hint or stays empty, and after a failure it holds a
 * button that loads again. Below are the steps and a link to earlier interviews of the same house.
 */
import { LinearGradient } from 'expo-linear-gradient';
import X from 'lucide-react-native/icons/x';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { QrCode } from '@/component/shared/codes/QrCode';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { interviewApi } from '@/services/interviewService';
import { InterviewSteps } from './InterviewSteps';
import { useOwnPlace } from './useOwnPlace';

/**
 * `houseId` goes into both the request and the link to the records; the house's detail serves for
 * the heading of the card alone.
 */
interface Params {
  houseId: string;
  /**
   * Only the name is needed, so a caller need not have the full record. Without it, or with an
   * empty name, the card shows '-'.
   */
  houseDetail?: Pick<HouseDetailRecord, 'name'>;
}

/** The owner's app reads it: names and order of the fields are fixed. */
const codeText = ({ id, region }: { id: string; region: string }) =>
  JSON.stringify({
    identifying: 'PQZF',
    source: 'PQGJAPP',
    type: 'action_returnVisit',
    data: { id, region, cityCode: AppStorage.get('regionCode') ?? '' },
  });

/** The code that the owner scans when the agent meets him. */
export default function HouseInitiateInterview({ params: { houseId, houseDetail } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  // Added to the padding at the end of the scrolled content, so the link at the bottom can be
  // scrolled clear of the system's bar: an inset of 34 gives 34 plus scaleSize(48).
  const { bottom } = useSafeAreaInsets();
  // Undefined or null as long as the position is not known; both the request and the hint in the
  // box hang on that.
  const place = useOwnPlace();
  useWholeScreen();
  // `isWaiting` is set while there is no place, which holds the request back until real
  // coordinates are there. The 0 after `??` fills in for a missing place, as `place` may be empty
  // for the type checker. `place` is also a dependency, since the request is built from it.
  const interview = useLoad(
    () =>
      interviewApi.getInitiateInterviewId(
        { houseId, agentLatitude: place?.latitude ?? 0, agentLongitude: place?.longitude ?? 0 },
        true,
      ),
    [houseId, place],
    { isWaiting: !place, isOnce: true },
  );

  // The box tells three cases apart: no place yet gives the hint, data gives the code, and a
  // failed load gives the button. With a place but no answer yet, it is blank.
  return (
    <LinearGradient colors={['#31AFFF', '#1677FF']} style={styles.page}>
      <StatusBarSpacer />
      <IconButton icon={X} label="关闭" size={48} color="#FFFFFF" style={styles.close} onPress={closeScreen} />
      <ScrollView contentContainerStyle={[styles.body, { paddingBottom: bottom + scaleSize(48) }]}>
        <Text style={styles.heading}>业主面访</Text>
        <View style={styles.card}>
          <Text style={styles.house} numberOfLines={2}>
            {houseDetail?.name || '-'}
          </Text>
          <View style={styles.code}>
            {!place && (
              <View style={styles.instead}>
                <Text style={styles.insteadText}>获取定位后显示面访二维码</Text>
              </View>
            )}
            {interview.data && (
              <View role="img" aria-label="面访二维码">
                <QrCode text={codeText(interview.data)} size={CODE} />
              </View>
            )}
            {interview.status === 'failed' && (
              <Pressable style={styles.instead} onPress={interview.reload} accessibilityRole="button">
                <Text style={styles.insteadText}>加载失败，点击重新加载</Text>
              </Pressable>
            )}
          </View>
          <InterviewSteps />
        </View>
        <Pressable
          onPress={() => NavigationService.goPage({ houseId }, 'HouseInitiateInterviewRecords')}
          hitSlop={12}
          accessibilityRole="button"
        >
          <Text style={styles.more}>{'查看更多面访记录>>'}</Text>
        </Pressable>
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * Side of the code and of the box around it, so the steps below do not move when hint, code or
 * button take turns. It has to stand above `styles`, which reads it as soon as the module runs;
 * the component reads it only when rendering.
 */
const CODE = scaleSize(480);

/**
 * The house name is limited to twelve times its own font size, about twelve full-width characters
 * a line or 24 on its two lines. If that font size changes, the factor in `maxWidth` must follow.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: 'flex-start', padding: scaleSize(20) },
  body: { alignItems: 'center', gap: scaleSize(36), paddingHorizontal: scaleSize(32) },
  heading: { fontSize: setSpText(48), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  card: {
    width: '100%',
    alignItems: 'center',
    gap: scaleSize(32),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(40),
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  house: {
    maxWidth: setSpText(40) * 12,
    textAlign: 'center',
    fontSize: setSpText(40),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  code: { width: CODE, height: CODE },
  instead: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  insteadText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  more: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF', textDecorationLine: 'underline' },
});
