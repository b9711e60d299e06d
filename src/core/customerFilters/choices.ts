/*
 * Translates between the labels a user picks and the codes that are stored, for single choices on
 * a wheel and for lists with several choices.
 */
import { MULSELECTLIST, SELECTLIST } from '../pickerDictionaries';

type Wheel = 'purpose' | 'roomType' | 'usages' | 'paymentMode' | 'rentMode';

/** The code of a choice on the wheel counts from 1; no choice has none. */
export const codeOfChoice = (wheel: Wheel, text?: string) => SELECTLIST[wheel].indexOf(text ?? '') + 1 || null;

/**
 * Code 1 gives the first label; 0, null and a code beyond the list give an empty text.
 */
export const choiceOfCode = (wheel: Wheel, code?: number | null) => (code && SELECTLIST[wheel][code - 1]) || '';

export type ChoiceList = 'decoration' | 'floor' | 'bulidingAge' | 'face';

/** "东,南" is 0 and 1. */
export const keysOfLabels = (list: ChoiceList, labels = '') =>
  [...new Set(labels.split(','))].flatMap((label) =>
    MULSELECTLIST[list].filter(({ value }) => value === label).map(({ key }) => key),
  );

/**
 * The labels keep the order of the keys, and a key without an entry is dropped.
 */
export const labelsOfKeys = (list: ChoiceList, keys: readonly number[] = []) =>
  keys.flatMap((held) => MULSELECTLIST[list].filter(({ key }) => key === held).map(({ value }) => value)).join(',');
