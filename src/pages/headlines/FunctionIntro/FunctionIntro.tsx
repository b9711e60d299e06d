/*
 * Shows the contents of one app update on two pages, one for texts and one for films, each a paged
 * list of its own. Both lists come from useContents, which calls the same endpoint with type 0 for
 * texts and 1 for films, ten entries to a page, and waits while useIsShown says no. Pressing a
 * text opens its detail page; a film is left to HelpFilm.
 */
import BookOpenText from 'lucide-react-native/icons/book-open-text';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { helpApi, type IntroContent } from '@/services/helpService';
import { HelpFilm } from '../parts/HelpFilm';
import { HELP_ROW_HEIGHT, HelpRow } from '../parts/HelpRow';

/** What an update of the app has brought. */
export default function FunctionIntro({ params: { title, id } }: ScreenProps<{ title: string; id: string }>) {
  return (
    <Page title={title} hideUnderLine style={styles.page}>
      <CaptionedPager
        pages={[
          { key: '文字介绍', content: <Texts id={id} /> },
          { key: '视频介绍', icon: Clapperboard, content: <Films id={id} /> },
        ]}
      />
    </Page>
  );
}

/** Each list waits until it is first shown. */
const useContents = (type: number, id: string) =>
  usePagedList((page) => helpApi.helpCenterUpdateList({ type, size: 10, page, id }), [id], {
    isWaiting: !useIsShown(),
  });

/**
 * The entry's id travels under the name contentId, along with the title and ossText.
 */
const openText = ({ title, ossText, id }: IntroContent) =>
  NavigationService.goPage({ title, ossText, contentId: id }, 'HelpCenterDetail');

/**
 * The hook is called in the page's own component, not in FunctionIntro, so that useIsShown is
 * asked for each page separately. The row height is the constant kept with HelpRow.
 */
const Texts = ({ id }: { id: string }) => (
  <PagedList
    list={useContents(0, id)}
    skeleton="singleLine"
    rowHeight={() => HELP_ROW_HEIGHT}
    onEndReachedThreshold={0.1}
    renderItem={(text) => <HelpRow icon={BookOpenText} title={text.title} onPress={() => openText(text)} />}
  />
);

/**
 * The whole entry is spread into HelpFilm, and its id is passed once more as contentId. No row
 * height is given here, unlike for the texts.
 */
const Films = ({ id }: { id: string }) => (
  <PagedList
    list={useContents(1, id)}
    skeleton="renderVideoList"
    onEndReachedThreshold={0.1}
    renderItem={(film) => <HelpFilm {...film} contentId={film.id} height={300} lines={1} style={styles.film} />}
  />
);

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  film: { marginHorizontal: scaleSize(24), marginTop: scaleSize(24) },
});
