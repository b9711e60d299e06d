/*
 * Draws one card for each project entry and in it a text area for each field whose editFlag is
 * set. Typed text goes up through onType and comes back as fieldValue, so the entries held by the
 * parent stay the only copy. A card gets its project's name as title only from two entries on.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ReportConfigEntry } from '@/services/newHomeReportRecords';

interface Props {
  entries: ReportConfigEntry[];
  /**
   * The same fieldCode may occur in several projects, so the house id is needed to find the field.
   * The text is the whole new value, not the part just typed.
   */
  onType: (houseId: string, fieldCode: string, text: string) => void;
}

/** What each project asks for; several are told apart by their names. */
export const ProjectFields = ({ entries, onType }: Props) =>
  entries.map(({ houseId, houseName, fields }) => (
    <FormCard key={houseId} title={entries.length > 1 ? houseName : undefined}>
      {fields.map(
        ({ fieldCode, fieldName, fieldValue, required, editFlag }) =>
          editFlag && (
            <View key={fieldCode} style={styles.field}>
              <Text style={styles.name} numberOfLines={1}>
                {fieldName}
                {required && <Text style={styles.mark}>*</Text>}
              </Text>
              <TextArea
                value={fieldValue}
                onChangeText={(text) => onType(houseId, fieldCode, text)}
                placeholder={`请输入${fieldName}`}
                accessibilityLabel={fieldName}
                maxLength={50}
                border={false}
                textAreaViewStyle={styles.area}
              />
            </View>
          ),
      )}
    </FormCard>
  ));

const styles = StyleSheet.create({
  field: { paddingVertical: scaleSize(20) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '600', color: TEXT_COLOR.TEXT_VVI_COLOR },
  mark: { fontWeight: '400', color: TEXT_COLOR.TEXT_E64340_COLOR },
  area: { minHeight: scaleSize(88) },
});
