/*
 * Turns a company's two status numbers into the words and colours shown for it. Certification
 * comes first, and authorisation counts only once `certStatus` is CERTIFIED. `tagOf` serves the
 * row, `nextStepOf` the button and `stampOf` the stamp, each with a fallback for a number its
 * table lacks.
 */
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { CompanyCertificate } from '@/services/certificationService';

export const CERTIFIED = 100;
export const REFUSED = -1;
const TO_AUTHORISE = 0;
const AUTHORISED = 99;

type States = Pick<CompanyCertificate, 'certStatus' | 'authStatus'>;

const tags: Record<number, { text: string; color: string } | undefined> = {
  [REFUSED]: { text: '重新认证', color: TEXT_COLOR.TEXT_E64340_COLOR },
  0: { text: '未认证', color: TEXT_COLOR.T_333 },
  1: { text: '认证中', color: '#F5A623' },
  [CERTIFIED]: { text: '已认证', color: TEXT_COLOR.T_3CB298 },
};
/**
 * Has no entry for CERTIFIED, because `nextStepOf` then decides by `authStatus` before it would
 * look here.
 */
const buttons: Record<number, string | undefined> = { [REFUSED]: '认证失败', 0: '去认证', 1: '查看进度' };
const stamps: Record<number, string | undefined> = { [REFUSED]: '认证失败', 1: '认证中', [CERTIFIED]: '已认证' };

/**
 * Both must hold: an `authStatus` of 99 beside a `certStatus` of 1 is not enough.
 */
export const isAuthorised = ({ certStatus, authStatus }: States) =>
  certStatus === CERTIFIED && authStatus === AUTHORISED;

interface Tag {
  text: string;
  color: string;
  /** Asks for something to be done. */
  isToDo: boolean;
  /** Whether a certified company signs online. */
  more?: string;
  moreColor?: string;
  border?: string;
}

/** What a company's row says. */
export function tagOf({ certStatus, authStatus }: States): Tag {
  // An unknown number, say 7, reads as not certified, but `isToDo` stays false for it.
  const tag = tags[certStatus] ?? { text: '未认证', color: TEXT_COLOR.T_333 };
  const isToDo = certStatus === 0 || certStatus === REFUSED;
  if (certStatus !== CERTIFIED) return { ...tag, isToDo };
  if (authStatus === AUTHORISED) return { ...tag, isToDo, more: '·已授权', moreColor: tag.color };
  // A certified company with an `authStatus` other than 0 or 99 gets the plain tag, without an
  // addition or a border.
  if (authStatus !== TO_AUTHORISE) return { ...tag, isToDo };
  return { ...tag, isToDo, more: '·待授权', moreColor: TEXT_COLOR.T_666, border: TEXT_COLOR.T_999 };
}

/** What leads a company on; nothing once it signs online. */
export function nextStepOf({ certStatus, authStatus }: States) {
  if (certStatus !== CERTIFIED) return buttons[certStatus] ?? '去认证';
  if (authStatus === AUTHORISED) return undefined;
  // For 0 this is a step to take; for other numbers it merely states that the company is
  // certified.
  return authStatus === TO_AUTHORISE ? '去授权' : '已认证';
}

export const stampOf = ({ certStatus }: States) => stamps[certStatus] ?? '未认证';
