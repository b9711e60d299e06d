import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { Device } from '@/core/metrics';
import { MOST_TOPICS, topicsOf, withinTopics } from './topics';

export const videoTitleMaxLength = 120;

const tellFull = () => Toast.show(`最多添加${MOST_TOPICS}个话题`);

/** The title with its topics, of which there is room for three. */
export function useTitle(given = '') {
  const [videoTitle, setVideoTitle] = useState(given);
  /** Of the title, what may stay. */
  const accepted = useRef(given);
  const input = useRef<TextInput>(null);

  return {
    videoTitle,
    input,
    change(next: string) {
      accepted.current = withinTopics(accepted.current, next);
      setVideoTitle(next);
      if (accepted.current === next) return;
      tellFull();
      // The phone's input takes back only what it has drawn.
      setTimeout(() => setVideoTitle(accepted.current), 1);
    },
    /** An iPhone gives what its keyboard has just completed its colour only when the text changes once more. */
    onEndEditing() {
      if (!Device.isiOS) return;
      setVideoTitle((typed) => `${typed} `);
      setTimeout(() => setVideoTitle((typed) => typed.replace(/ $/, '')), 1);
    },
    /** Puts a topic behind the title; without one the user types his own. */
    onPressTag(content = '') {
      const next = `${videoTitle}#${content && `${content} `}`;
      if (next.length >= videoTitleMaxLength) return Toast.show(`标题最多${videoTitleMaxLength}个字`);
      if (topicsOf(videoTitle).length >= MOST_TOPICS) return tellFull();
      accepted.current = next;
      setVideoTitle(next);
      input.current?.focus();
    },
  };
}
