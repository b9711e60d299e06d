/*
 * The entry screen of the demos: a scrolling list of rows, some of which act on the spot while the
 * others open a page. Photo picking, the two image viewers and the payment are handled here; the
 * remaining rows come from the demos table and go through NavigationService. Both viewers show the
 * same sample images.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { Header, ImagePreview, Toast } from '@/component/PQComponent';
import { type ImageViewerHandle, ImageViewerModal } from '@/component/shared/photos/ImageViewerModal';
import { config } from '@/core/config';
import { useScreen } from '@/core/hooks/useScreen';
import { deviceWidth, pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { pickPhotos, toPhoto } from '@/device/photos';
import { weChatPay } from '@/device/weChatPay';
import { demos } from './demos';

/**
 * Gives six addresses that alternate between two pictures: index 0 ends in room-1, index 1 in
 * room-7, index 2 in room-1 again. Being a function, it reads the domain when the screen mounts
 * and not when the module loads.
 */
const samples = () => Array.from({ length: 6 }, (_, index) => `${config.getDomain()?.IMG}room-${index % 2 ? 7 : 1}`);

/** Where testers find every part of the kit. */
export default function PqUIMain() {
  const { closeScreen } = useScreen();
  const viewer = useRef<ImageViewerHandle>(null);
  const [picked, setPicked] = useState('');
  // The function itself is passed, so React calls it for the initial state only and later renders
  // keep the same array.
  const [images] = useState(samples);

  // Picks photos, converts the first one and shows it below the row. Errors pass through to the
  // row's handler, which drops them.
  const pick = async () => {
    const [first] = await pickPhotos({ limit: 9, quality: 0.8 });
    // Nothing was picked: the earlier picture stays, and since the loading sign isn't up yet there
    // is nothing to take down.
    if (!first) return;
    const endLoading = surroundings.showLoading('处理中，请稍后...');
    try {
      setPicked((await toPhoto(first)).url);
    } finally {
      // Runs on failure too; otherwise a photo that can't be converted would leave the loading
      // sign on screen.
      endLoading();
    }
  };

  // Unlike a failed pick, a failed payment is shown to the tester, with the error's own message.
  const pay = () => weChatPay(config.demoPayment).catch((error: Error) => Toast.show(error.message));

  // A demo without a route still gets its row, but a tap on it does nothing. Missing params are
  // sent as an empty object.
  return (
    <View style={styles.page}>
      <Header title="PqUIComponent" backClick={closeScreen} />
      <ScrollView>
        <Row text="相册选择器" onPress={() => pick().catch(() => undefined)} />
        {picked !== '' && <Image source={{ uri: picked }} resizeMode="contain" style={styles.picked} />}
        <Row text="旧图片预览组件" onPress={() => viewer.current?.open()} />
        <Row text="新图片预览组件" onPress={() => ImagePreview.show({ images, closeOnClickOverlay: true })} />
        <MaskedText />
        {demos.map(({ text, route, params = {} }) => (
          <Row key={text} text={text} onPress={() => route && NavigationService.goPage(params, route)} />
        ))}
        <Row text="微信支付" onPress={pay} />
      </ScrollView>
      <ImageViewerModal ref={viewer} selectImage={images} urlKind="AllUrl" saveToLocalByLongPress coverScreen />
    </View>
  );
}

/**
 * The style is a function so that the background can change while a finger is down.
 */
const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
  </Pressable>
);

/**
 * The letters are filled through url(#mask), so that name has to match the gradient's id. The
 * gradient runs from blue at the top to red at the bottom.
 */
const MASKED = 'Basic Mask';

/** Letters cut out of a gradient. */
const MaskedText = () => (
  <Svg width={deviceWidth} height={30}>
    <Defs>
      <LinearGradient id="mask" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="blue" />
        <Stop offset="1" stopColor="red" />
      </LinearGradient>
    </Defs>
    <SvgText
      x={deviceWidth / 2}
      y={23}
      textAnchor="middle"
      fontSize={22}
      fontWeight="bold"
      fontFamily="sans-serif"
      fill="url(#mask)"
    >
      {MASKED}
    </SvgText>
  </Svg>
);

/**
 * A picked photo is 500 wide, but shrinks to the width of its container on narrower screens;
 * "contain" keeps its proportions.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(100),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_333 },
  picked: { width: 500, maxWidth: '100%', height: 500, marginVertical: scaleSize(16), alignSelf: 'center' },
});
