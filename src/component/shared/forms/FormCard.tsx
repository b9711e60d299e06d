import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { IsInCard } from './rowEdge';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Puts a star behind the title. */
  required?: boolean;
  /** At the right end of the title's line. */
  beside?: ReactNode;
  children: ReactNode;
}

/** A group of a form's rows: a white card on the grey page. */
export const FormCard = ({ title, titleStyle, required = false, beside, children }: Props) => (
  <View style={styles.card}>
    {title && (
      <View style={styles.head}>
        <Text style={[styles.title, titleStyle]}>
          {title}
          {required && <Text style={styles.star}> *</Text>}
        </Text>
        {beside}
      </View>
    )}
    <View style={styles.rows}>
      <IsInCard.Provider value>{children}</IsInCard.Provider>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    paddingTop: scaleSize(8),
    borderRadius: scaleSize(20),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  /** The line under the last row would lie on the card's round edge: it falls outside. */
  rows: { marginBottom: -1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(20),
    paddingTop: scaleSize(24),
    paddingBottom: scaleSize(12),
  },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
  },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});
