/*
 * Draws a line with a file icon that opens the preview of an entrust signed online. Nothing is
 * fetched here: the house, its type and what is known of the file travel as parameters to that
 * screen.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  houseId?: string;
  /**
   * Reaches the screen as a word: "preOwned" for a sale, "rent" otherwise.
   */
  isSale: boolean;
  /**
   * This and the address below are gathered by `...file`, so a further prop declared here would
   * reach the screen as well.
   */
  perSignStatus?: string;
  delegatePdfUrl?: string;
}

/** Opens what the owner has signed online; it stands where a paper has its photos. */
export const SignedFile = ({ houseId = '', isSale, ...file }: Props) => (
  <Pressable
    style={styles.file}
    onPress={() =>
      NavigationService.goPage(
        { houseId, houseType: isSale ? 'preOwned' : 'rent', ...file },
        'WrittenEntrustPreviewPdf',
      )
    }
    accessibilityRole="button"
  >
    <Text style={styles.label}>文件协议:</Text>
    <FileText size={scaleSize(56)} color={TEXT_COLOR.TEXT_E64340_COLOR} strokeWidth={1.5} />
  </Pressable>
);

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), marginTop: scaleSize(24) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
