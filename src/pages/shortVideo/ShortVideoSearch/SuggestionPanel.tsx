/*
 * Slides in from the top and offers the suggestions for the typed text, or says that there are
 * none. It holds no state: the parent decides when it is open and what it lists. Its height is
 * four fifths of the window, taken at each render, so a window of 800 gives 640. With neither
 * suggestions nor text only the divider shows.
 */
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import Search from 'lucide-react-native/icons/search';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { scaleSize, windowSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { KeywordItem } from '@/services/consumerVideoService';

interface Props {
  /**
   * Owned by the parent, which has to set it to false in `onClosed`; otherwise it would still say
   * open after the box has closed.
   */
  isOpen: boolean;
  suggestions: KeywordItem[];
  /** As typed. */
  keywords: string;
  /**
   * Gets the content as it came, so undefined for an entry without one, although its row reads
   * "-". goToNextPage turns that into an empty text.
   */
  onChoose: (keyword?: string) => void;
  onClosed: () => void;
}

const NAMED = 6;

/** Keywords that fit what is being typed. */
export const SuggestionPanel = ({ isOpen, suggestions, keywords, onChoose, onClosed }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClosed}
    position="top"
    entry="top"
    style={{ height: windowSize().height * 0.8 }}
    contentView={
      <>
        <DividerLine />
        {suggestions.length > 0 ? (
          <ScrollView keyboardShouldPersistTaps="handled">
            {suggestions.map(({ content }, index) => (
              <Pressable key={index} style={styles.row} onPress={() => onChoose(content)} accessibilityRole="button">
                <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
                <Text style={styles.text} numberOfLines={1}>
                  {content || '-'}
                </Text>
                <ArrowUpRight size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
              </Pressable>
            ))}
          </ScrollView>
        ) : (
          keywords !== '' && <NothingFound keyword={keywords} most={NAMED} />
        )}
      </>
    }
  />
);

/**
 * The text takes the spare width, which keeps the arrow at the right edge however short the
 * keyword is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(92),
    paddingHorizontal: scaleSize(32),
  },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
