/*
 * Draws one sealed account as a card of fixed height, with photo, name, three facts and two
 * buttons. It keeps no state: both presses go to the callbacks of the parent. The height is
 * exported with the card because the list has to know the size of a row without measuring it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { Avatar } from '@/component/shared/contact/Avatar';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SealedAccount } from '@/services/accountUnsealingService';

interface Props {
  account: SealedAccount;
  onUnseal: () => void;
  onShowLog: () => void;
}

/**
 * Chosen with `||`, so it stands in for an empty string as well as for a missing value.
 */
const NOTHING = '暂无数据';

export function SealedAccountCard({ account, onUnseal, onShowLog }: Props) {
  const { name, cellPhone, itCode, ogzStoreName, photoUrl } = account;
  // Each key is both the label on the card and the React key, so labels must differ. The rows
  // appear in the order written here.
  const facts = { 手机号: cellPhone, 登录账号: itCode, 所在门店: ogzStoreName };
  return (
    <View style={styles.card}>
      <Avatar onePhotoId={photoUrl} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name || NOTHING}
        </Text>
        {Object.entries(facts).map(([title, fact]) => (
          <Text key={title} style={styles.fact} numberOfLines={1}>
            {`${title}：${fact || NOTHING}`}
          </Text>
        ))}
      </View>
      <View style={styles.buttons}>
        <Button
          size="small"
          text="解封"
          onPress={onUnseal}
          style={[styles.button, styles.main]}
          textStyle={styles.mainText}
        />
        <Button size="small" line text="操作日志" onPress={onShowLog} style={styles.button} textStyle={styles.log} />
      </View>
    </View>
  );
}

const CARD = scaleSize(264);
const GAP = scaleSize(16);
/**
 * A row takes up the card and the margin above it: 264 + 16 = 280 in unscaled units. Build any new
 * outer margin into this sum, or the list will reckon with wrong row positions.
 */
export const ACCOUNT_HEIGHT = CARD + GAP;
const PHOTO = scaleSize(112);

/**
 * `height` and `marginTop` use the same constants as `ACCOUNT_HEIGHT`, which keeps the two in
 * step. Long texts are cut to one line so that they fit the fixed height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: CARD,
    marginTop: GAP,
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: scaleSize(12) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: {
    marginBottom: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  buttons: { gap: scaleSize(24) },
  button: { width: scaleSize(140), height: scaleSize(60) },
  main: { borderWidth: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF },
  mainText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  log: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
