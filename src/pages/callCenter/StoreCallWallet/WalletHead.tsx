/*
 * Draws the top of the wallet page: a blue ground with a person and the store, and a white panel
 * with three sums that reaches up over its lower edge. Name and photo are read from `AppStorage`,
 * the store and the sums from `detail`. The button hands the same detail on to the page with the
 * operation records.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Avatar } from '@/component/shared/contact/Avatar';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CallCenterStoreDetail } from '@/services/callCenterWalletService';

/** Whose wallet it is, and what is in it. */
export const WalletHead = ({ detail }: { detail: CallCenterStoreDetail }) => (
  <View style={styles.head}>
    <LinearGradient colors={['#337DE0', '#5B97E6']} style={styles.ground}>
      <View style={styles.person}>
        <Avatar onePhotoId={AppStorage.get('PhotoId')} style={styles.photo} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {AppStorage.get('Name')}
          </Text>
          <Text style={styles.store} numberOfLines={1}>
            {detail.storeName || '-'}
          </Text>
        </View>
        <IconButton
          icon={ReceiptText}
          label="操作记录"
          size={44}
          color="#FFFFFF"
          onPress={() => NavigationService.goPage({ storeDetail: detail }, 'ValueAddedServicesOperationRecord')}
        />
      </View>
    </LinearGradient>
    <View style={styles.money}>
      <FigureRow
        figures={[
          { name: '门店余额', value: detail.callCenterBalance },
          { name: '累计充值', value: detail.callCenterAllRecharge },
          { name: '累计消费', value: detail.callCenterAllCustom },
        ]}
      />
    </View>
  </View>
);

/**
 * Width and height alike, and halved for the radius, which makes the photo a circle. These
 * constants and the styles stand below the component, which reads them when it renders, after the
 * module has run.
 */
const PHOTO = scaleSize(96);
/**
 * Used twice, and both have to agree: the ground gets this much extra padding at the bottom, and
 * the panel moves up by the same amount. The panel thus covers empty ground, and the 36 added to
 * the padding stay visible between the person and the panel.
 */
const OVERLAP = scaleSize(64);

/**
 * `names` takes the width left over, which pushes the button to the right edge and gives long
 * names a limit at which they are cut.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  ground: {
    paddingTop: DETAILS_HEADER + scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingBottom: OVERLAP + scaleSize(36),
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  names: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  store: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: 'rgba(255,255,255,0.85)' },
  money: {
    marginTop: -OVERLAP,
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(12),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
});
