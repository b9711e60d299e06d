import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ShownContext, useIsShown } from '@/core/hooks/useIsShown';
import { NavigationService } from '@/core/NavigationService';
import { type Announcement, announcementApi } from '@/services/announcementService';
import { AnnouncementRow, ROW_HEIGHT } from './AnnouncementRow';
import { COLLECTED } from './categories';

const PAGE_SIZE = 20;

export interface CategoryListHandle {
  renew(): void;
}

interface Props {
  category: number;
  /** Part of the titles that are wanted; empty for all. */
  title: string;
  /** The user's last tap on a category: a new one loads the list anew. */
  choice: object;
  isShown: boolean;
  ref: Ref<CategoryListHandle>;
}

/** The announcements of one category. They load at once, and are drawn when first looked at. */
export function CategoryList({ category, title, choice, isShown, ref }: Props) {
  /** While another category is shown, the list stays as it is. */
  const asked = useRef({ title, choice });
  if (isShown) asked.current = { title, choice };
  const list = usePagedList(
    (page) =>
      announcementApi.announcementList({
        page,
        size: PAGE_SIZE,
        ...(category === COLLECTED ? { category: null, isCollect: 1 } : { category, isCollect: null }),
        isApp: 1,
        title: asked.current.title || null,
      }),
    [category, asked.current.title, asked.current.choice],
  );
  const { renew } = list;
  useImperativeHandle(ref, () => ({ renew }), [renew]);
  const isPageShown = useIsShown();

  const wasShown = useRef(isShown);
  wasShown.current ||= isShown;
  if (!wasShown.current) return null;

  return (
    <ShownContext.Provider value={isPageShown && isShown}>
      <View style={isShown ? styles.shown : styles.hidden}>
        <PagedList
          list={list}
          skeleton="rejectReasonList"
          rowHeight={() => ROW_HEIGHT}
          onEndReachedThreshold={0.2}
          empty={<EmptyStates Type="noNews" _Flex />}
          renderItem={(announcement) => (
            <AnnouncementRow announcement={announcement} onPress={() => openAnnouncement(announcement)} />
          )}
        />
      </View>
    </ShownContext.Provider>
  );
}

const openAnnouncement = ({ id, category, likeCommentCollectButton = 0 }: Announcement) =>
  NavigationService.goPage({ id, type: category, isOpenButton: likeCommentCollectButton }, 'AnnouncementDetail');

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
