import BookOpenText from 'lucide-react-native/icons/book-open-text';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useIsShown } from '@/core/hooks/useIsShown';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { helpApi, type IntroContent } from '@/services/helpService';
import { HelpFilm } from '../parts/HelpFilm';
import { HELP_ROW_HEIGHT, HelpRow } from '../parts/HelpRow';

const TEXTS = '文字介绍';
const FILMS = '视频介绍';

/** What an update of the app has brought. */
export default function FunctionIntro({ params: { title, id } }: ScreenProps<{ title: string; id: string }>) {
  const [index, setIndex] = useState(0);
  const pages = [
    { key: TEXTS, content: <Texts id={id} /> },
    { key: FILMS, content: <Films id={id} /> },
  ];
  return (
    <Page title={title} hideUnderLine style={styles.page}>
      <CaptionTabs
        captions={[TEXTS, FILMS]}
        icons={{ [FILMS]: Clapperboard }}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
      />
      <SwipePager pages={pages} index={index} onChange={setIndex} />
    </Page>
  );
}

/** Each list waits until it is first shown. */
const useContents = (type: number, id: string) =>
  usePagedList((page) => helpApi.helpCenterUpdateList({ type, size: 10, page, id }), [id], {
    isWaiting: !useIsShown(),
  });

const openText = ({ title, ossText, id }: IntroContent) =>
  NavigationService.goPage({ title, ossText, contentId: id }, 'HelpCenterDetail');

const Texts = ({ id }: { id: string }) => (
  <PagedList
    list={useContents(0, id)}
    skeleton="singleLine"
    rowHeight={() => HELP_ROW_HEIGHT}
    onEndReachedThreshold={0.1}
    renderItem={(text) => <HelpRow icon={BookOpenText} title={text.title} onPress={() => openText(text)} />}
  />
);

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
  tabs: { borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  film: { marginHorizontal: scaleSize(24), marginTop: scaleSize(24) },
});
