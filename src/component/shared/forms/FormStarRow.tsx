/*
 * Draws three stars for a rating that the parent holds. A tap works out the next value from the
 * tapped star and the current `value` and hands it to `onChange`; the stars change once the parent
 * passes that value back.
 */
import Star from 'lucide-react-native/icons/star';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';

interface Props extends FormRowTitleProps {
  TitleStyle?: StyleProp<TextStyle>;
  /** The highest lit star: 0 to 2, -1 when none is lit. */
  value?: number;
  /**
   * Gets the tapped star, or one less when it was the top lit one: at value 1 a tap on star 1
   * gives 0, and at 0 a tap on star 0 gives -1, none lit.
   */
  onChange?: (value: number) => void;
  icon?: PictureSource;
}

/**
 * Counted from 0 like `value`; the spoken label adds one.
 */
const STARS = [0, 1, 2];

/** One to three stars; a tap on the top lit one puts it out. */
export const FormStarRow = ({ TitleStyle, value = -1, onChange, icon, ...title }: Props) => (
  <View style={styles.row}>
    <FormRowTitle {...title} textStyle={TitleStyle} />
    <View style={styles.stars} accessibilityRole="radiogroup">
      {STARS.map((star) => {
        // All stars up to the value are lit, though just the one equal to it is announced as
        // checked.
        const isLit = star <= value;
        return (
          <Pressable
            key={star}
            onPress={() => onChange?.(star === value ? star - 1 : star)}
            style={styles.star}
            accessibilityRole="radio"
            accessibilityLabel={`${star + 1}星`}
            aria-checked={star === value}
          >
            <Star
              size={scaleSize(44)}
              color={isLit ? GOLD : TEXT_COLOR.T_CCC}
              fill={isLit ? GOLD : 'none'}
              strokeWidth={1.5}
            />
          </Pressable>
        );
      })}
    </View>
    {icon && <FormRowIcon icon={icon} />}
  </View>
);

const GOLD = '#F5A623';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  stars: { flex: 1, flexDirection: 'row' },
  star: { padding: scaleSize(12) },
});
