/*
 * Puts a greeting above a pager with four tabs. Two of the tabs share one list component and
 * differ only in the topic type they ask for, their icon and the function that opens a tapped row.
 */
import BookOpenText from 'lucide-react-native/icons/book-open-text';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { HelpTopic } from '@/services/helpService';
import { FilmList } from './FilmList';
import { Greeting } from './Greeting';
import { KnowledgeBaseTab } from './KnowledgeBaseTab';
import { TOPICS, TopicList } from './TopicList';

/**
 * The detail screen loads its page by contentId, so that is what travels along; the topic's name
 * becomes the title there.
 */
const openChapter = ({ topicName, contentId }: HelpTopic) =>
  NavigationService.goPage({ title: topicName, contentId }, 'HelpCenterDetail');

/**
 * Updates open another screen and carry id in place of contentId, so the two handlers can't be
 * swapped.
 */
const openUpdate = ({ topicName, id }: HelpTopic) =>
  NavigationService.goPage({ title: topicName, id }, 'FunctionIntro');

/**
 * Built once for the module, so the elements keep their identity when the screen renders again.
 */
const pages = [
  { key: '房产知识库', content: <KnowledgeBaseTab /> },
  { key: '帮助手册', content: <TopicList type={TOPICS.handbook} icon={BookOpenText} onOpen={openChapter} /> },
  { key: '视频指南', icon: Clapperboard, content: <FilmList /> },
  { key: '更新介绍', content: <TopicList type={TOPICS.intro} icon={Sparkles} onOpen={openUpdate} /> },
];

/** How the app works, and what an agent looks up while somebody asks him. */
export default function HelpCenter() {
  return (
    <Page title="帮助中心" hideUnderLine style={styles.page}>
      <Greeting />
      <CaptionedPager pages={pages} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
