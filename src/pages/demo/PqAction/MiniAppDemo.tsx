/*
 * Offers a button that opens a mini app with the stored city, and below it a text box that shows
 * typed text with a fixed ending. The box is two layers: a transparent input takes the typing, and
 * a text laid over it draws what is seen.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Button, Field } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

function openCollege() {
  // A missing entry becomes an empty text, so the mini app is not handed null or undefined.
  const read = (key: string) => AppStorage.get(key) ?? '';
  const cityData = { cityCode: read('regionCode'), cityName: read('regionString'), city: read('region') };
  // The city fields are passed twice, once flat and once nested under cityData.
  const extraPros = { ...cityData, cityData };
  NavigationService.openUniApp('college-mini', { params: { path: 'pages/home/index' }, extraPros });
}

export function MiniAppDemo() {
  const [id, setId] = useState('');
  // Holds only what is typed, at most ten characters; the ending is added when drawing, so "hello
  // " shows as "hello world".
  const [text, setText] = useState('');
  return (
    <View style={styles.page}>
      <Field title="小程序支付" value={id} onChangeText={setId} style={styles.field} />
      <Button type="primary" text="openUniApp" onPress={openCollege} style={styles.wide} />
      <View style={styles.frame}>
        <TextInput
          cursorColor={TEXT_COLOR.THEME}
          multiline
          maxLength={10}
          value={text}
          onChangeText={setText}
          style={[styles.text, styles.input]}
        />
        <Text style={[styles.text, styles.drawn]}>{`${text}world`}</Text>
      </View>
    </View>
  );
}

const PADDING = scaleSize(16);

/**
 * The input and the drawn text share the text style, because padding, font size and line height
 * must match or the cursor drifts away from the visible letters. The drawn layer ignores touches,
 * so they reach the input beneath.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(24), padding: scaleSize(24) },
  field: { paddingHorizontal: PADDING },
  wide: { width: 'auto' },
  frame: { height: scaleSize(160), borderWidth: 1, borderColor: '#DDDDDD', backgroundColor: '#FFFFFF' },
  text: { padding: PADDING, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, lineHeight: scaleSize(44) },
  // Only what is drawn over it is seen.
  input: { flex: 1, color: 'transparent' },
  drawn: { position: 'absolute', left: 0, top: 0, right: 0, color: TEXT_COLOR.TITLE, pointerEvents: 'none' },
});
