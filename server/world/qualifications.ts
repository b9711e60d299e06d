import type { QualificationRecord } from '@/services/qualificationService';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { tell } from './tell';
import type { World } from './world';

/** Numbers that no certificate belongs to, or none yet, by the account that has given them. */
const unmatched = recordsOf(() => new Map<string, { code: string; isRefused: boolean }>());

const MATCHING_LASTS = 60_000;
const inArchive = /^3205\d{9}$/;

const states = { missing: 0, matching: 1, refused: 2, matched: 3 } as const;

/** What is known of somebody's licence to practise, without its certificate. */
export function licenceOf(world: World, { id, practiceNumber }: Account): Pick<QualificationRecord, 'code' | 'status'> {
  const submission = unmatched(world).get(id);
  if (submission) return { code: submission.code, status: submission.isRefused ? states.refused : states.matching };
  return { code: practiceNumber, status: practiceNumber ? states.matched : states.missing };
}

const belongsToAnother = ({ people }: World, person: Account, code: string) =>
  people.some((other) => other !== person && other.practiceNumber === code);

/** Looks a waiting number up in the archive, or takes the verdict that is given. */
export function matchLicence(world: World, person: Account, isFound?: boolean) {
  const submission = unmatched(world).get(person.id);
  if (!submission || submission.isRefused) return;
  const { code } = submission;
  if (isFound ?? (inArchive.test(code) && !belongsToAnother(world, person, code))) {
    person.practiceNumber = code;
    unmatched(world).delete(person.id);
    tell(world, [person], '系统消息', { title: '资质证书已匹配', content: `从业编号${code}的资质证书已匹配。` });
  } else {
    submission.isRefused = true;
    const content = `从业编号${code}未匹配到资质证书，请在“我的”中打开“从业资质”，检查后重新提交。`;
    tell(world, [person], '系统消息', { title: '资质证书未匹配', content });
  }
}

/** A new number takes the place of the former one; its certificate is found a little later. */
export function submitLicence(world: World, person: Account, code: string) {
  const submission = { code, isRefused: false };
  person.practiceNumber = '';
  unmatched(world).set(person.id, submission);
  setTimeout(() => {
    if (unmatched(world).get(person.id) === submission) matchLicence(world, person);
  }, MATCHING_LASTS).unref();
}
