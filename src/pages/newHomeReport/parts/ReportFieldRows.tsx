/*
 * Lays out the fields that reportFields built, one row each, with buttons to copy, call or open
 * where a field asks for them. A missing value is shown as NO_VALUE and gets neither a copy nor a
 * call button. Calls go to onCall with the whole field, so a caller can treat some numbers
 * differently; by default the shown number is dialled after a confirmation.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Phone from 'lucide-react-native/icons/phone';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NO_VALUE, type ReportDetailField } from './reportFields';

/**
 * These names start a group of rows: each gets a line above it and a tag made of the name without
 * its last two characters, so 报备人姓名 gives 报备人. They must match the names that reportFields
 * produces; 成交人姓名 is the one used after a deal.
 */
const NAMES = ['客源姓名', '报备人姓名', '案场姓名', '成交人姓名'];

interface Props {
  fields: ReportDetailField[];
  onCall?: (field: ReportDetailField) => void;
}

export const askToCall = (phone?: string) => callNumber(phone, { confirmText: '确认' });
/**
 * Dials the shown value, which for phone fields is the first number only, even if the copy button
 * yields several.
 */
const call = ({ fieldValue }: ReportDetailField) => askToCall(fieldValue);

/** The facts of a report; a line and a tag open the groups of its people. */
export const ReportFieldRows = ({ fields, onCall = call }: Props) => (
  <FactList>
    {fields.map((field, index) => {
      const { fieldName, fieldValue, contentColor, showCopyIcon, showPhoneIcon, onPress } = field;
      const opensPerson = NAMES.includes(fieldName);
      // The buttons of a disabled row would count as disabled, too.
      const Row = onPress ? Pressable : View;
      // The name alone is no unique key, since a report with several contacts repeats 案场姓名 and
      // 案场电话; the index tells them apart.
      return (
        <View key={`${fieldName}-${index}`}>
          {(opensPerson || fieldName === '报备保护期') && <View style={styles.line} />}
          <Row style={styles.row} {...(onPress && { onPress, role: 'button' })}>
            <FactRow
              label={`${fieldName}：`}
              value={fieldValue || NO_VALUE}
              style={styles.fact}
              valueStyle={contentColor !== undefined && { color: contentColor }}
            />
            {showCopyIcon && fieldValue && <CopyButton text={field.copiedValue ?? fieldValue} name={fieldName} />}
            {showPhoneIcon && fieldValue && (
              <IconButton
                icon={Phone}
                label={`拨打${fieldName}`}
                size={30}
                color={TEXT_COLOR.THEME}
                onPress={() => onCall(field)}
              />
            )}
            {opensPerson && <Text style={styles.tag}>{fieldName.slice(0, -2)}</Text>}
            {onPress && <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />}
          </Row>
        </View>
      );
    })}
  </FactList>
);

const styles = StyleSheet.create({
  line: { height: pixelRatio(1), marginTop: scaleSize(24), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(32), marginTop: scaleSize(24) },
  fact: { flex: 1 },
  tag: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF,
  },
});
