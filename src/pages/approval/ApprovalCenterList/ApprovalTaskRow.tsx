/*
 * Draws one approval as a card and opens the detail screen that fits its type. The route comes
 * from `ApprovalDetailRouter`; a type without one gives a toast and no navigation. Tasks with
 * `canExamine` also carry a button that starts the change of approvers, with its own hooks in a
 * component of its own.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { useApproverChange } from '@/component/shared/approval/useApproverChange';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalTask } from '@/services/approvalService';
import { ApprovalDetailRouter } from './ApprovalDetailRouter';

/**
 * Type 41 opens `CertificateSurveyInfoExamine`, for example, while type 10 has no route and ends
 * at the toast.
 */
function open({ taskId, type }: ApprovalTask) {
  const route = ApprovalDetailRouter.jumpDetailPage(type);
  // Has to come before the navigation, which would otherwise be given a route that names no
  // screen.
  if (!route) return Toast.show('无相关页面');
  // The type goes along with the id because several types can share a screen: 19 and 40 both open
  // `ApprovalJoiningOrLeavingDetail`, which needs the type to fetch its record.
  NavigationService.goPage({ taskId, type }, route);
}

/**
 * Missing texts get a placeholder, and a task without a `statusColor` gets the default text
 * colour. `holdsButton` follows the same `canExamine` that decides whether the button is drawn, so
 * the two must change together.
 */
export function ApprovalTaskRow({ task }: { task: ApprovalTask }) {
  return (
    <PressableCard style={styles.row} onPress={() => open(task)} holdsButton={task.canExamine}>
      <View style={styles.top}>
        <Text style={styles.title} numberOfLines={2}>
          {task.content || '暂无内容'}
        </Text>
        <Text style={[styles.status, { color: task.statusColor || TEXT_COLOR.T_333 }]}>{task.statusValue}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>审核类型：</Text>
        <Text style={styles.type}>{task.typeName}</Text>
      </View>
      <Text style={styles.text}>{`发起人：${task.processUser || '暂无数据'}`}</Text>
      <View style={styles.last}>
        <Text style={styles.text}>{`提交时间：${task.processTime || '暂无数据'}`}</Text>
        {task.canExamine && <ChangeApprovers task={task} />}
      </View>
    </PressableCard>
  );
}

/**
 * A component of its own, so that its hooks run only for rows that show the button; inside the row
 * they could not be called conditionally.
 */
function ChangeApprovers({ task }: { task: ApprovalTask }) {
  const changeApprovers = useApproverChange();
  // Only the runner is taken; the busy flag is dropped, so the button looks the same while the
  // change is under way.
  const [, run] = useBusy();

  return (
    <Pressable
      style={({ pressed }) => [styles.change, pressed && styles.pressed]}
      onPress={() => run(() => changeApprovers(task))}
      hitSlop={6}
      accessibilityRole="button"
    >
      <Text style={styles.changeText}>修改审批人</Text>
    </Pressable>
  );
}

/**
 * The thick bottom border in the background colour is what separates one card from the next.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(14),
    borderBottomWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  top: { flexDirection: 'row', gap: scaleSize(24) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  type: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  last: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scaleSize(52) },
  change: {
    height: scaleSize(52),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(20),
    borderWidth: 1,
    borderColor: TEXT_COLOR.THEME,
    borderRadius: scaleSize(10),
  },
  pressed: { opacity: 0.6 },
  changeText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
