/*
 * Lays out a store's card from top to bottom: a gradient band with an icon, the name, code and
 * address, the QR picture, and a strip with the logo. It holds no state; the store's facts and the
 * picture's address come in as props. All of it sits inside one root View, so capturing what wraps
 * the card takes the brand strip along.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Store from 'lucide-react-native/icons/store';
import { Image, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';

/**
 * Each field may be missing, because the share screen passes an empty object when it was opened
 * without a store.
 */
export interface StoreFacts {
  ogzStoreName?: string;
  storeCode?: string;
  provinceName?: string;
  cityName?: string;
  countryName?: string;
  address?: string;
}

/** What is kept as a picture: the store, its code, and whose it is. */
export function StoreCodeCard({ store, qrCodeUrl }: { store: StoreFacts; qrCodeUrl?: string }) {
  // The defaults turn missing parts into empty text. In the address the parts join without spaces,
  // since JSX drops the line breaks between them: '江苏省' and '苏州市' become '江苏省苏州市'.
  const { ogzStoreName = '', storeCode = '', provinceName = '', cityName = '', countryName = '', address = '' } = store;
  return (
    <View style={styles.card}>
      <LinearGradient colors={['#31AFFF', '#1677FF']} style={styles.band}>
        <View style={styles.icon}>
          <Store size={scaleSize(64)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        </View>
      </LinearGradient>
      <View style={styles.body}>
        <Text style={styles.name}>门店名称：{ogzStoreName}</Text>
        <Text style={styles.text}>{storeCode}</Text>
        <Text style={styles.text}>
          门店地址：{provinceName}
          {cityName}
          {countryName}
          {address}
        </Text>
        <View style={styles.code}>
          {qrCodeUrl && <NetworkPicture uri={qrCodeUrl} style={styles.picture} isWhole />}
        </View>
        <Text style={styles.tip}>扫描二维码，认证门店信息</Text>
      </View>
      <View style={styles.brand}>
        <Image source={require('@/images/logo.png')} style={styles.logo} />
        <Text style={styles.brandName}>Pelqo找房</Text>
      </View>
    </View>
  );
}

/**
 * The frame has this size with or without a picture, so the card does not change height when the
 * QR address arrives.
 */
const CODE = scaleSize(441);

/**
 * The card's overflow clips the band and the brand strip to its rounded corners. The icon's radius
 * of 56 is half of its 112 side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(24), overflow: 'hidden', backgroundColor: '#FFFFFF' },
  band: { height: scaleSize(160), alignItems: 'center', justifyContent: 'center' },
  icon: {
    width: scaleSize(112),
    height: scaleSize(112),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(56),
    backgroundColor: '#FFFFFF',
  },
  body: { alignItems: 'center', gap: scaleSize(16), padding: scaleSize(32) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE, textAlign: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666, textAlign: 'center' },
  code: {
    width: CODE,
    height: CODE,
    marginTop: scaleSize(16),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  picture: { flex: 1 },
  tip: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(96),
    backgroundColor: '#EAF2FD',
  },
  logo: { width: scaleSize(48), height: scaleSize(48), borderRadius: scaleSize(10) },
  brandName: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
