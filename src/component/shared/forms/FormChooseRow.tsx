/*
 * Renders a form row with a label at the left and, depending on type, either a set of radio
 * choices or a single line of text. It keeps no state: the text and the chosen index come in as
 * props, and taps go out through chooseItemClickFunc or itemClickFunc, after which the screen must
 * pass new props for the row to change. Both kinds of row put the keyboard away on a tap.
 */
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { ChosenMark } from './ChosenMark';
import { useRowEdge } from './rowEdge';

interface Props {
  lable: string;
  /** 1: tells taps and shows an icon; 2: one of several choices; else a value that stays as it is. */
  type?: number;
  /**
   * The star shows unless this is false, and it is only a sign: nothing here checks that a value
   * was given.
   */
  isShowMandatory?: boolean;
  inputText?: string;
  placeholder?: string;
  iconResource?: PictureSource;
  iconStyle?: StyleProp<ViewStyle>;
  itemClickFunc?: () => void;
  /**
   * Each text is also the key of its button, so the texts must differ.
   */
  chooseArr?: readonly string[];
  /**
   * Counts from 0; when it is absent or outside chooseArr, no choice is marked.
   */
  currentSeletedIndex?: number;
  /**
   * Also called for a tap on the choice that is already chosen.
   */
  chooseItemClickFunc?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
}

/** A labelled value or choice, which its screen holds. */
export function FormChooseRow({ lable, isShowMandatory = true, containerStyle, titleStyle, ...row }: Props) {
  // Pads the label's left and the row's right alike; containerStyle and titleStyle come after it
  // and can replace it.
  const edge = useRowEdge();
  return (
    <View style={[styles.row, { paddingRight: edge }, containerStyle]}>
      <Text style={[styles.label, { paddingLeft: edge }, titleStyle]}>
        {lable}
        {isShowMandatory && <Text style={styles.mandatory}> *</Text>}
      </Text>
      {row.type === 2 ? <Choices {...row} /> : <Value {...row} />}
    </View>
  );
}

type EntryProps = Omit<Props, 'lable'>;

const Choices = ({ chooseArr = [], currentSeletedIndex, chooseItemClickFunc, contentStyle }: EntryProps) => (
  <View style={styles.entry} accessibilityRole="radiogroup">
    {chooseArr.map((choice, index) => {
      const isChosen = index === currentSeletedIndex;
      return (
        <Pressable
          key={choice}
          style={styles.choice}
          onPress={() => {
            Keyboard.dismiss();
            chooseItemClickFunc?.(index);
          }}
          accessibilityRole="radio"
          aria-checked={isChosen}
        >
          <ChosenMark isChosen={isChosen} />
          <Text style={[styles.text, contentStyle]}>{choice}</Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The hint style stands last, so an empty text shows the placeholder in grey even if contentStyle
 * sets a colour.
 */
const Value = ({ type, inputText, placeholder, iconResource, iconStyle, itemClickFunc, contentStyle }: EntryProps) => (
  <Pressable
    style={styles.entry}
    onPress={() => {
      Keyboard.dismiss();
      // Other types still take the tap, but only to dismiss the keyboard.
      if (type === 1) itemClickFunc?.();
    }}
    accessibilityRole={type === 1 ? 'button' : undefined}
  >
    <Text style={[styles.text, styles.value, contentStyle, !inputText && styles.hint]} numberOfLines={1}>
      {inputText || placeholder}
    </Text>
    {type === 1 && iconResource && (
      <Picture source={iconResource} style={[styles.icon, iconStyle]} color={TEXT_COLOR.T_999} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(108),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  label: { width: scaleSize(232), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  mandatory: { color: '#E64340' },
  entry: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: '100%',
    marginRight: scaleSize(48),
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#333333' },
  value: { flex: 1 },
  hint: { color: '#999999' },
  icon: { width: scaleSize(40), height: scaleSize(40), padding: scaleSize(4) },
});
