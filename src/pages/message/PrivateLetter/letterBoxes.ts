/*
 * Holds the fixed tables for letters: the two boxes with their filter states, and the colour of
 * each state.
 */
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { LetterBox, PrivateLetter } from '@/services/privateLetterService';

interface StatusOption {
  label: string;
  value: number;
}

/** The tabs of the list, each with the states its letters can be filtered by. */
export const letterBoxes: { key: LetterBox; title: string; options: StatusOption[] }[] = [
  {
    key: 'initiated',
    title: '我已发起',
    options: [
      { label: '全部已读', value: 1 },
      { label: '未读', value: 2 },
      { label: '部分已读', value: 3 },
    ],
  },
  {
    key: 'received',
    title: '我收到的',
    options: [
      { label: '已读', value: 1 },
      { label: '未读', value: 2 },
    ],
  },
];

/**
 * Matches the 未读 option in both boxes; the list uses it to tell whether a row needs renewing.
 */
export const UNREAD = 2;

/**
 * The Record type makes a missing colour a compile error when a state is added.
 */
export const statusColors: Record<PrivateLetter['status'], string> = {
  1: TEXT_COLOR.TEXT_ORANGE_COLOR,
  2: TEXT_COLOR.TEXT_RED_VI_COLOR,
  3: TEXT_COLOR.T_3CB298,
};
