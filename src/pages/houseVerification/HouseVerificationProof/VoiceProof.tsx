import CircleAlert from 'lucide-react-native/icons/circle-alert';
import MoveDown from 'lucide-react-native/icons/move-down';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { callNumber } from '@/component/shared/contact/callNumber';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** The owner is called through a number that stands for his own; the recorded call is the proof. */
export function VoiceProof({ number }: { number?: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.row}>
      <Text style={styles.title}>业主手机号</Text>
      <Text style={styles.mask}>********</Text>
      <Pressable onPress={() => setIsOpen(true)} hitSlop={12} accessibilityRole="button">
        <Text style={styles.look}>查看</Text>
      </Pressable>
      <TitledSheet isOpen={isOpen} title="业主联系方式" onClose={() => setIsOpen(false)} style={styles.sheet}>
        <Text style={styles.text}>通话内容需包含业主售房意向、房源物业地址、面积、在售价格并明确得到业主确认。</Text>
        <Text style={styles.heading}>参考话术</Text>
        <Text style={[styles.text, styles.script]}>
          您好，xx先生/女士，我是XX房产x店经纪人XX,您XXXX小区X幢X单元XXX室房子的维护人，咱们房子面积是XX平米报价XXX万出售是吧？
        </Text>
        <View style={styles.warning}>
          <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} />
          <Text style={styles.warningText}>业主手机号码只可以拨打一次，拨打成功后请耐心等待语音审核</Text>
        </View>
        <MoveDown size={scaleSize(40)} color={TEXT_COLOR.THEME} style={styles.arrow} />
        <Button
          type="primary"
          text={`联系业主 : ${number || '暂无数据'}`}
          style={styles.call}
          onPress={() => callNumber(number, { confirmText: '确认' })}
        />
      </TitledSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), height: scaleSize(100) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  mask: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  look: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  sheet: { gap: scaleSize(20), paddingHorizontal: scaleSize(40) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  heading: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
  script: { textDecorationLine: 'underline' },
  warning: { flexDirection: 'row', gap: scaleSize(10) },
  warningText: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(34),
    color: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  arrow: { alignSelf: 'center' },
  call: { width: '100%', height: scaleSize(88) },
});
