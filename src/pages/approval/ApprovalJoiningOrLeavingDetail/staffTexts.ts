import { needsIdentityCard, registerOptionLists } from '@/core/registration';

type Code = number | string | null | undefined;

/** Codes begin with 0 and come as texts as well; an empty text is none. */
export function optionText(
  list: 'clanTypeList' | 'accountTypeList' | 'typeList' | 'maritalStatusList',
  code: Code,
): string | undefined {
  if (code === '' || code === null || code === undefined) return undefined;
  return registerOptionLists[list].data.find(({ value }) => value === Number(code))?.label;
}

/** Other papers have no name here. */
export const identityCard = (type: Code) => (needsIdentityCard({ certificateType: type ?? undefined }) ? '身份证' : '');

export const graduated = (isGraduate?: boolean | null) =>
  typeof isGraduate === 'boolean' ? (isGraduate ? '是' : '否') : undefined;

export const addressesOf = (joined?: string | null) => (joined ? joined.split(',') : []);
