/*
 * Draws the top and the bottom of the invitation poster from text, icons and a gradient, without
 * any image file. Both parts get their width from the caller and work out their height from it as
 * a share of 750, so their proportions hold on every window: at a width of 375 the head is 515
 * high and the foot 100. The head sets its title against a white card with the steps; the foot is
 * a pale strip with two lines. Neither keeps state or reacts to a press.
 */
import { LinearGradient } from 'expo-linear-gradient';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Handshake from 'lucide-react-native/icons/handshake';
import House from 'lucide-react-native/icons/house';
import ScanLine from 'lucide-react-native/icons/scan-line';
import { StyleSheet, Text, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Drawn from top to bottom in this order, with the title as key, so titles must differ. The head's
 * height follows from the width alone and does not grow with its content, so a further step or a
 * longer text has to fit into the room that is there.
 */
const steps: { icon: PictureSource; tone: Tone; title: string; text: string }[] = [
  { icon: ScanLine, tone: 'blue', title: '扫码加入', text: '识别下方的小程序码，一分钟加入' },
  { icon: House, tone: 'green', title: '推荐房源和客源', text: '亲友想买房、卖房、租房，告诉我' },
  { icon: HandCoins, tone: 'orange', title: '成交就有分成', text: '签约后结算，每一笔都看得见' },
];

/** What the invitation is about. */
export const InvitationHead = ({ width }: { width: number }) => (
  <LinearGradient
    colors={['#1B5FBC', '#337DE0', '#8DBBF5']}
    style={[styles.head, { width, height: (width * 1030) / 750 }]}
  >
    <Handshake size={scaleSize(420)} color="rgba(255,255,255,0.12)" strokeWidth={1} style={styles.ground} />
    <View>
      <Text style={styles.invitation}>诚邀您成为</Text>
      <Text style={styles.title}>Pelqo合伙人</Text>
      <Text style={styles.invitation}>一起来赚钱！</Text>
    </View>
    <View style={styles.steps}>
      {steps.map(({ icon, tone, title, text }) => (
        <View key={title} style={styles.step}>
          <SoftIcon icon={icon} tone={tone} size={88} />
          <View style={styles.texts}>
            <Text style={styles.name}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </View>
      ))}
    </View>
  </LinearGradient>
);

/** Whose invitation it is. */
export const InvitationFoot = ({ width }: { width: number }) => (
  <View style={[styles.foot, { width, height: (width * 200) / 750 }]}>
    <Text style={styles.promise}>Pelqo 全员联动</Text>
    <Text style={styles.footText}>专业经纪人全程服务，您只需牵线搭桥</Text>
  </View>
);

/**
 * `space-between` on `head` puts the spare height between title and steps. `ground` is positioned
 * absolutely and so takes no part in that; as the first child it lies behind the text. Its
 * negative `right` pushes it 60 units over the edge, where `overflow: 'hidden'` cuts it off.
 */
const styles = StyleSheet.create({
  head: { justifyContent: 'space-between', padding: scaleSize(48), paddingTop: scaleSize(80), overflow: 'hidden' },
  ground: { position: 'absolute', top: scaleSize(20), right: -scaleSize(60) },
  invitation: { fontSize: setSpText(40), lineHeight: setSpText(60), color: '#FFFFFF' },
  title: { fontSize: setSpText(84), lineHeight: setSpText(120), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  steps: { gap: scaleSize(32), padding: scaleSize(36), borderRadius: scaleSize(24), backgroundColor: '#FFFFFF' },
  step: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_666 },
  foot: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(12), backgroundColor: '#EAF2FD' },
  promise: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  footText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
