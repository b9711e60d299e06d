/*
 * Renders a phone button that passes the number and callQuestion to callNumber, or nothing if the
 * number is undefined or empty, so callers can hand over an optional phone unchecked.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

export const callQuestion = { text: '拨打电话: ', confirmText: '确认', isReadOff: true };

/** Asks, then calls; there is none without a number. */
export const CallPhoneButton = ({ cellPhone }: { cellPhone?: string }) =>
  cellPhone ? (
    <IconButton
      icon={Phone}
      label={`拨打${cellPhone}`}
      size={36}
      color={TEXT_COLOR.THEME}
      onPress={() => callNumber(cellPhone, callQuestion)}
      style={styles.button}
    />
  ) : null;

/**
 * The gap belongs to the button, so it disappears along with it.
 */
const styles = StyleSheet.create({ button: { marginLeft: scaleSize(12) } });
