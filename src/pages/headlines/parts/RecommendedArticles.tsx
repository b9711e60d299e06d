/*
 * Loads a few articles for the stored region and lists them under a heading. The hook and the
 * component are separate: the caller runs the hook with the id of the open article and hands the
 * result to the component.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type HeadlineArticle, headlineApi } from '@/services/headlineService';
import { HeadlineCell } from './HeadlineCell';
import { ARTICLE } from './headlineRows';

/**
 * The region is read at each request, not when the module loads.
 */
const loadArticles = () =>
  headlineApi.getRecommendArticleList({ page: 1, size: 5, cityCode: AppStorage.get('regionCode') });

/** What else is worth reading in the user's city; not the article that is open. */
export function useRecommendedArticles(open?: string) {
  const { data } = useLoad(loadArticles, []);
  // The open article is taken out after loading, so five can become four. Until data arrives the
  // list is empty.
  return (data?.data ?? []).filter(({ id }) => !isSameId(id, open));
}

export function RecommendedArticles({ articles }: { articles: HeadlineArticle[] }) {
  // No heading without articles below it.
  if (!articles.length) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.heading}>其他</Text>
      {articles.map((article) => (
        <HeadlineCell key={article.id} articleInfo={article} informationType={ARTICLE} />
      ))}
    </View>
  );
}

/**
 * The negative margin widens the section by 24 units on either side; the heading adds them back.
 */
const styles = StyleSheet.create({
  section: { marginTop: scaleSize(32), marginHorizontal: -scaleSize(24) },
  heading: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
});
