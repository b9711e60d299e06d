/*
 * Shows the statuses of keys as tabs, with a button beside them that begins the choice of several
 * returns. The parent holds the current status; a tap only reports the new one. The texts for
 * empty lists are kept here too, by status.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { KEY_STATUS, type KeyStatus } from '@/core/keyStatus';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

const segments = [
  { status: KEY_STATUS.borrowed, caption: '领用中' },
  { status: KEY_STATUS.returned, caption: '已归还' },
  { status: KEY_STATUS.waiting, caption: '审核钥匙归还' },
];

export const emptyTexts = {
  [KEY_STATUS.returned]: '暂无已归还钥匙的历史记录',
  [KEY_STATUS.borrowed]: '快去领用钥匙，带看房源吧',
  [KEY_STATUS.waiting]: '暂无待审核的钥匙',
};

interface Props {
  status: KeyStatus;
  mayAudit: boolean;
  onChange: (status: KeyStatus) => void;
  /** Begins the choice of several returns. */
  onChoose?: () => void;
}

export function KeyStatusBar({ status, mayAudit, onChange, onChoose }: Props) {
  // Without the right to audit, waiting is left out and positions 0 and 1 remain. The marked tab
  // and a tapped index are both resolved in this filtered array, so they agree whatever is left
  // out.
  const shown = segments.filter((segment) => mayAudit || segment.status !== KEY_STATUS.waiting);
  // KeyManagement withholds onChoose while the choice is under way, which takes the button away
  // until the mode ends.
  return (
    <View style={styles.bar}>
      <CaptionTabs
        style={styles.segments}
        captions={shown.map(({ caption }) => caption)}
        index={shown.findIndex((segment) => segment.status === status)}
        onChange={(index) => onChange(shown[index].status)}
      />
      {mayAudit && status === KEY_STATUS.waiting && onChoose && (
        <Pressable style={styles.choose} onPress={onChoose} accessibilityRole="button">
          <Text style={styles.chooseText}>多选</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  segments: { flex: 1 },
  choose: { justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  chooseText: { fontSize: setSpText(28), color: TEXT_COLOR.THEME },
});
