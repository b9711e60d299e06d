/*
 * Shows the rules for photographed papers, then sample pictures of a certificate. The texts and
 * pictures are constants drawn in the order of their arrays, so the order here is the order on the
 * screen. Nothing is loaded and no state is held.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Each text carries its own number and also serves as its React key, so no two may be equal. The
 * fourth ends in a colon and is continued by the list below, so it has to stay last.
 */
const rules = [
  '1.上传的证件图片必须与房源真实对应。',
  '2.所有上传的证件图片，必须对应至正确的证件类别。',
  '3.所有上传的证件图片，必须完整、清晰可见、方正、可辨认，严禁任何遮损，严禁打马赛克，禁止倾斜、模糊，必须按1:1比例上传，不可缩放或扩放。',
  '4.所有上传的证件图片，必须按照顺序上传该备件的全部内容页，禁止遗漏、错序。具体来说：',
];

/**
 * Drawn in red and indented between rules 4 and 5; rule 5 therefore stands in the JSX and not in
 * the array above.
 */
const pagesOfPapers = [
  '*房产证的每一页（包括测绘图和房屋登记表等）都需要按顺序上传。',
  '*身份证的正反面都需要上传。',
  '*房屋核验报告的每一页都需要按顺序上传。',
  '*契税票的每一页都需要按顺序上传。',
  '*书面委托协议都需要按顺序上传。',
  '*原始购房合同都需要按顺序上传。',
];

/** The pages of a certificate in their order, as a phone takes them. */
const examples = [
  require('@/images/housePapers/certificate1.jpg'),
  require('@/images/housePapers/certificate2.jpg'),
  require('@/images/housePapers/certificate3.jpg'),
  require('@/images/housePapers/certificate4.jpg'),
  require('@/images/housePapers/certificate5.jpg'),
  require('@/images/housePapers/certificate6.jpg'),
];
/**
 * Counted from 0, so this is the third picture, the one framed at 800:600 instead of 428:272.
 */
const LARGE = 2;

/** Which photos of papers are accepted. */
export default function PhotoExample() {
  return (
    <Page title="合格图片样式" scroll style={styles.page}>
      <Text style={styles.heading}>图片要求</Text>
      {rules.map((rule) => (
        <Text key={rule} style={styles.text}>
          {rule}
        </Text>
      ))}
      {pagesOfPapers.map((rule) => (
        <Text key={rule} style={[styles.text, styles.important]}>
          {rule}
        </Text>
      ))}
      <Text style={styles.text}>5. 上传证件信息时手动录入的信息，必须与图片一致。</Text>
      <Text style={styles.heading}>正确示范</Text>
      <Text style={styles.text}>
        以房产证为例，如果使用手机拍摄，则按顺序应上传的图片如下（图中的信息为虚拟信息）：
      </Text>
      <View style={styles.examples}>
        {examples.map((picture, index) => (
          <View key={index} style={[styles.example, index === LARGE && styles.large]}>
            <Image source={picture} style={styles.picture} accessibilityLabel={`房产证第${index + 1}页`} />
          </View>
        ))}
      </View>
    </Page>
  );
}

/**
 * Frames take the full width and get their height from aspectRatio: at a width of 300 that is
 * about 191 for example and 225 for large. The large style comes later in the style array and so
 * overrides the ratio.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(24), backgroundColor: '#FFFFFF' },
  heading: {
    marginVertical: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(46), color: TEXT_COLOR.T_666 },
  important: { paddingLeft: scaleSize(24), color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  examples: { gap: scaleSize(16), marginVertical: scaleSize(16) },
  example: { aspectRatio: 428 / 272, borderRadius: scaleSize(12), overflow: 'hidden' },
  large: { aspectRatio: 800 / 600 },
  picture: { width: '100%', height: '100%' },
});
