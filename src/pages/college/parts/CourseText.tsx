import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { HtmlFrame } from '@/device/HtmlFrame';

/** Pictures stand in the middle, and lines closer than in a letter; in a low window they must not touch. */
const look = `body > :first-child { margin-top: 0; } p { color: #444; line-height: max(${scaleSize(44)}px, 1.35em); } img, video { margin-left: auto; margin-right: auto; }`;

/** What a teacher has written: HTML. */
export const CourseText = ({ html }: { html: string }) => (
  <View style={styles.text}>
    <HtmlFrame html={html} look={look} />
  </View>
);

const styles = StyleSheet.create({
  text: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(28), backgroundColor: '#FFFFFF' },
});
