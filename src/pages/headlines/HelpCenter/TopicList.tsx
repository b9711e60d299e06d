import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { type HelpTopic, helpApi } from '@/services/helpService';
import { HELP_ROW_HEIGHT, HelpRow } from '../parts/HelpRow';

/** What the topics of a tab are asked for by. */
export const TOPICS = { handbook: 0, video: 1, intro: 2 } as const;

/** The topics of one tab; they wait until it is first shown. */
export const useTopics = (type: number) =>
  usePagedList((page) => helpApi.helpCenterLisData({ page, size: 10, type }), [type], { isWaiting: !useIsShown() });

interface Props {
  type: number;
  icon: Parameters<typeof HelpRow>[0]['icon'];
  onOpen: (topic: HelpTopic) => void;
}

export const TopicList = ({ type, icon, onOpen }: Props) => (
  <PagedList
    list={useTopics(type)}
    skeleton="singleLine"
    rowHeight={() => HELP_ROW_HEIGHT}
    onEndReachedThreshold={0.1}
    renderItem={(topic) => <HelpRow icon={icon} title={topic.topicName} onPress={() => onOpen(topic)} />}
  />
);
