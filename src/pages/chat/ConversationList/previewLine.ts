import { groupNickFlag } from '@/im/groupNotices';
import type { LatestMessageEntry } from '@/im/imReducer';

interface PreviewLine {
  /** Whether the other side has read the own message that came last. */
  readMark?: '[已读]' | '[未读]';
  prefix: string;
  /** The prefix names who wrote, and is no mark of its own. */
  isSender?: boolean;
  text: string;
}

const without = (text: string, ...parts: string[]) => parts.reduce((rest, part) => rest.replace(part, ''), text);

/** What the last message of a conversation is told in; an unsent draft goes before it. */
export function previewLine({ draft, preString, content }: LatestMessageEntry): PreviewLine {
  if (draft) return { prefix: '[草稿]', text: draft.trim() };
  const text = content.trim();
  if (preString.includes('已读')) return { readMark: '[已读]', prefix: without(preString, '[已读]', '已读'), text };
  if (preString.includes('未读')) return { readMark: '[未读]', prefix: without(preString, '[未读]', '未读'), text };
  if (preString.includes(groupNickFlag)) return { prefix: without(preString, groupNickFlag), isSender: true, text };
  return { prefix: preString, text };
}
