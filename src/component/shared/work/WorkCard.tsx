import { CloudScoreCard, type CloudScoreCardProps } from './CloudScoreCard';
import { StoreLocationCard } from './StoreLocationCard';
import type { WorkCardLoad } from './useWorkCard';

interface Props extends Omit<CloudScoreCardProps, 'score'> {
  /** Of `useWorkCard`. */
  work: WorkCardLoad;
}

/** The cloud score of an agent, or the store of who leads one; others have neither. */
export function WorkCard({ work: { userType, score }, ...card }: Props) {
  if (userType === 1) return <CloudScoreCard score={score} {...card} />;
  if (userType === 2) return <StoreLocationCard Id={card.details.Id} />;
  return null;
}
