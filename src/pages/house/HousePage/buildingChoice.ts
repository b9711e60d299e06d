import { isSameId } from '@/core/utils/isSameId';
import type { AddressChoice } from '@/store/houseParameters';

/** Building, unit, floor and door, chosen one after the other. */
export const STEPS = ['选择楼栋', '选择单元', '选择楼层', '选择门牌'];

const FIELDS = ['blockId', 'cellId', 'floor', 'doorId'] as const;
const MISSING = ['', '请选择楼栋', '请选择单元', '请选择楼层'];

/** What hangs on each step's choice and goes when that changes. */
const BELOW: (keyof AddressChoice)[][] = [
  ['cellId', 'cellIndex', 'cellListData', 'floor', 'floorListData', 'doorId', 'doorNo', 'doorListData'],
  ['floor', 'floorListData', 'doorId', 'doorNo', 'doorListData'],
  ['doorId', 'doorNo', 'doorListData'],
  [],
];

interface StepOption {
  id: string | number;
  text: string;
}

export const chosenAt = (choice: AddressChoice, step: number) => choice[FIELDS[step]];

export function optionsAt(choice: AddressChoice, step: number, blocks: { id: string; index: string }[]): StepOption[] {
  if (step === 0) return blocks.map(({ id, index }) => ({ id, text: index }));
  if (step === 1) return (choice.cellListData ?? []).map(({ id, unit }) => ({ id, text: unit }));
  if (step === 2) return (choice.floorListData ?? []).map(({ id, name }) => ({ id, text: name }));
  return (choice.doorListData ?? []).map(({ id, number }) => ({ id, text: number }));
}

/** Why a step cannot be entered yet; empty when it can. */
export const whatIsMissing = (choice: AddressChoice, step: number) =>
  step > 0 && chosenAt(choice, step - 1) === undefined ? MISSING[step] : '';

/** The choice with another option at one step; without an option the step is cleared. */
export function withOption(choice: AddressChoice, step: number, option: StepOption | undefined): AddressChoice {
  const next = { ...choice };
  if (!isSameId(option?.id, chosenAt(choice, step))) for (const field of BELOW[step]) delete next[field];
  const named = { 0: 'blockIndex', 1: 'cellIndex', 3: 'doorNo' } as const;
  const name = named[step as keyof typeof named];
  const fields = { [FIELDS[step]]: option?.id, ...(name ? { [name]: option?.text } : {}) };
  return Object.fromEntries(Object.entries({ ...next, ...fields }).filter(([, value]) => value !== undefined));
}

/** "5栋/2单元/12层/1201" */
export const summaryOf = ({ blockId, blockIndex, cellId, cellIndex, floor, doorId, doorNo }: AddressChoice) =>
  blockId ? [blockIndex, cellId && cellIndex, floor && `${floor}层`, doorId && doorNo].filter(Boolean).join('/') : '';

/** A late list belongs to the choice it was asked for. */
export const isSameAbove = (one: AddressChoice, other: AddressChoice, step: number) =>
  FIELDS.slice(0, step).every((field) => one[field] === other[field]);
