/*
 * Fills the place of an empty partner list with an icon, a few lines of text and a button. It
 * keeps no state: a press goes straight to the `onInvite` that was handed in.
 */
import Handshake from 'lucide-react-native/icons/handshake';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Each line becomes a Text of its own, so the breaks between them are fixed here whatever the
 * width. The line is its own key too, so no two may be alike.
 */
const lines = ['还没有和您绑定的经纪人，', '赶紧去邀请好友成为Pelqo合伙人吧，', '一起来赚钱！'];

/** In place of the partners: how to get the first one. */
export const NoPartners = ({ onInvite }: { onInvite: () => void }) => (
  <View style={styles.place}>
    <SoftIcon icon={Handshake} tone="blue" size={200} />
    <View>
      {lines.map((line) => (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ))}
    </View>
    <Button type="primary" text="分享" onPress={onInvite} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(40), paddingBottom: scaleSize(160) },
  text: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(46),
    color: TEXT_COLOR.T_666,
  },
  button: { width: scaleSize(480), height: scaleSize(88) },
});
