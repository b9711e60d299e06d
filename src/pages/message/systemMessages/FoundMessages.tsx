/*
 * Loads search results page by page and shows them as message cards, each opening its detail
 * screen. The keyword and the exact flag come from the parent and drive the paged list, while the
 * read marks drop a card's dot once its message is announced as read.
 */
import { StyleSheet, View } from 'react-native';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { messageCenterApi, type SystemMessage } from '@/services/messageService';
import { categoryTitle } from '../categoryTitle';
import { MessageCard, messageCardHeight } from './MessageCard';
import { useReadMarks } from './readMarks';

const PAGE_SIZE = 10;

interface Props {
  keyword: string;
  isExact: boolean;
}

export function FoundMessages({ keyword, isExact }: Props) {
  // Both values are dependencies because the request closes over them; without them a changed
  // search would keep showing the old results.
  const list = usePagedList(
    (page) => messageCenterApi.messageSearch({ keyword, isExact, page, size: PAGE_SIZE }),
    [keyword, isExact],
  );
  const isUnread = useReadMarks();

  // Results mix categories, so the title of the detail screen is derived from each message's own
  // type and not handed down by the parent.
  const open = ({ id, type }: SystemMessage) =>
    NavigationService.goPage({ title: categoryTitle(type), id }, 'MessageDetail');

  return (
    <View style={styles.results}>
      <PagedList
        list={list}
        skeleton="bigList"
        rowHeight={messageCardHeight}
        empty={<NothingFound key={keyword} keyword={keyword} />}
        renderItem={(message) => (
          <MessageCard
            message={message}
            isUnread={isUnread(message)}
            label={categoryTitle(message.type)}
            onPress={() => open(message)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ results: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR } });
