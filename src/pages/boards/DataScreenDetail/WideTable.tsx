/*
 * Shows the detail table along the long side of the phone, with a row of buttons above it. It
 * takes the same props as the upright table and hands them on untouched, so list and sort order
 * carry over between the two. Only the two callbacks are kept here: one turns back to the upright
 * table, the other leaves.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WideFace } from '@/component/shared/page/WideFace';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { DetailTable, type DetailTableProps } from './DetailTable';

interface Props extends DetailTableProps {
  /**
   * Called by the phone button and handed to WideFace as well, so both ways back end in the same
   * place.
   */
  onTurnBack: () => void;
  /** Leaves the table altogether. */
  onClose: () => void;
}

/** The table along the phone's long side. */
export const WideTable = ({ onTurnBack, onClose, ...table }: Props) => (
  <WideFace onTurnBack={onTurnBack}>
    <StatusBarSpacer direction="transverse" />
    <View style={styles.buttons}>
      <IconButton icon={X} label="关闭" size={44} color={TEXT_COLOR.TITLE} onPress={onClose} />
      <IconButton icon={Smartphone} label="竖屏查看" size={40} color={TEXT_COLOR.THEME} onPress={onTurnBack} />
    </View>
    <View style={styles.table}>
      <DetailTable {...table} isWide />
    </View>
  </WideFace>
);

/**
 * The buttons take a fixed 88 design units, and flex gives the table the height that is left.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(32),
  },
  table: { flex: 1, marginRight: scaleSize(24) },
});
