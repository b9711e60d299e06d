/*
 * Shows knowledge base questions beside a column of tags. The chosen tag id ties the two halves
 * together: a tap on a tag sets it, and the paged list depends on it and asks the API with the new
 * tag. The tags come from a request of their own, so the list doesn't wait for them. The search
 * box only leads to the search screen.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchEntry } from '@/component/shared/lists/SearchEntry';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { helpApi, type KnowledgeTag } from '@/services/helpService';
import { KnowledgeRow } from '../parts/KnowledgeRow';

/**
 * Stands for no filter: it is put in front of the loaded tags and is the choice at the start.
 */
const ALL: KnowledgeTag = { id: '', name: '全部' };
/**
 * Given both to the list as its row height and to the row itself; the two have to stay equal, or
 * the list would reckon with wrong positions.
 */
const ROW = scaleSize(168);

/** Questions of the trade by their tags. */
export function KnowledgeBaseTab() {
  const [tagId, setTagId] = useState(ALL.id);
  // While there is no data, the column shows just the ALL entry, so the tab can be used before the
  // tags arrive.
  const tags = useLoad(helpApi.getKnowledgeBaseTagList, []);
  const list = usePagedList(
    (page) => helpApi.getKnowledgeBaseList({ tagId: tagId || undefined, page, size: 10 }),
    [tagId],
  );

  // Replaces the list's own refresh, so that one gesture also brings back tags that failed to
  // load. Tags that loaded well are not asked for again. The list's result is returned, so a
  // caller that waits does so for the list and not for the tags.
  const refresh = () => {
    if (tags.status === 'failed') tags.reload();
    return list.refresh();
  };

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchEntry
          placeholder="搜索问题或答案"
          onPress={() => NavigationService.goPage({}, 'KnowledgeBaseSearch')}
          style={styles.field}
        />
      </View>
      <View style={styles.columns}>
        <ScrollView style={styles.tags} showsVerticalScrollIndicator={false}>
          {[ALL, ...(tags.data ?? [])].map(({ id, name }) => (
            <Tag key={id} name={name} isChosen={isSameId(id, tagId)} onPress={() => setTagId(id)} />
          ))}
        </ScrollView>
        <View style={styles.entries}>
          <PagedList
            list={{ ...list, refresh }}
            skeleton="smallList"
            rowHeight={() => ROW}
            onEndReachedThreshold={0.1}
            renderItem={(entry) => <KnowledgeRow entry={entry} height={ROW} />}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Announced as a radio button, because choosing one tag replaces the earlier choice.
 */
const Tag = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable
    style={[styles.tag, isChosen && styles.chosen]}
    onPress={onPress}
    accessibilityRole="radio"
    aria-checked={isChosen}
  >
    <Text style={[styles.tagText, isChosen && styles.chosenText]} numberOfLines={1}>
      {name}
    </Text>
  </Pressable>
);

/**
 * A ScrollView grows by default; flexGrow: 0 on the tags holds their column at its fixed width and
 * leaves the rest to the entries.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { height: scaleSize(112), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  field: {
    borderWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  columns: { flex: 1, flexDirection: 'row', borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  tags: { flexGrow: 0, width: scaleSize(175) },
  tag: { height: scaleSize(80), alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(12) },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tagText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  chosenText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  entries: { flex: 1, borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
