import type { VerifySubject } from '@/services/onlineSignRecords';

const DOOR = '门牌号';
const OTHERS = 3;

/** The door always, then a few others by chance. */
export function drawSubjects(subjects: VerifySubject[], random = Math.random) {
  const others = subjects.filter(({ desc }) => desc !== DOOR);
  const drawn = Array.from(
    { length: Math.min(OTHERS, others.length) },
    () => others.splice(Math.floor(random() * others.length), 1)[0],
  );
  return [...subjects.filter(({ desc }) => desc === DOOR), ...drawn];
}

type Answer = VerifySubject['data'][number];

/** Undefined until every subject has its answer; then whether none of them is marked as wrong. */
export function resultOf(subjects: VerifySubject[], answers: (Answer | undefined)[]) {
  if (!subjects.length || subjects.some((_, index) => !answers[index])) return undefined;
  return answers.every((answer) => Number(answer?.result ?? 1) !== 0);
}
