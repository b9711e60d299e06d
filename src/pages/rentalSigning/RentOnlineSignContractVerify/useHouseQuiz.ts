import { useState } from 'react';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { useLoad } from '@/core/hooks/useLoad';
import type { VerifySubject } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import { drawSubjects, resultOf } from './houseQuiz';

type Answers = (VerifySubject['data'][number] | undefined)[];

const NONE: Answers = [];

/** Questions about a house, drawn anew until all are answered rightly. */
export function useHouseQuiz(houseCode: string, isVerification: boolean) {
  const { pick } = usePickers();
  const draw = useLoad(
    async () =>
      drawSubjects((await rentOnlineSignApi.getRentOnlineSignContractVerifySubject(houseCode))?.infoList ?? []),
    [houseCode],
    // Answers belong to the subjects that were drawn: whoever comes back finds the same ones.
    { isWaiting: !isVerification, isOnce: true },
  );
  const [verifyHouseAnswer, setAnswers] = useState(NONE);
  const [verifyHouseResult, setResult] = useState<boolean>();
  const subjects = draw.data ?? [];
  /** An answer would count for the subjects that are on their way. */
  const canAnswer = draw.status === 'ready' && !verifyHouseResult;

  const answer = async (index: number) => {
    const { desc, data } = subjects[index];
    const choice = await pick({ title: desc, data: data.map(({ value }) => value) });
    if (!choice) return;
    const answers = subjects.map((_, place) => (place === index ? data[choice.indexes[0]] : verifyHouseAnswer[place]));
    const result = resultOf(subjects, answers);
    setResult(result);
    setAnswers(result === false ? NONE : answers);
    if (result === false) draw.reload();
  };

  return {
    subjects,
    answers: verifyHouseAnswer,
    /** Undefined while it is open, false after a wrong answer. */
    result: verifyHouseResult,
    isPassed: !isVerification || verifyHouseResult === true,
    answer: canAnswer ? answer : undefined,
    /** Offers to draw again when that has failed. */
    drawAgain: draw.status === 'failed' ? draw.reload : undefined,
  };
}
