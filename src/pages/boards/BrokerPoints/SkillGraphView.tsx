import { StoreLocationCard } from '@/component/shared/work/StoreLocationCard';
import { CardScroll } from '../parts/CardScroll';
import { FollowUpSection } from './FollowUpSection';
import { LookStatisticalSection } from './LookStatisticalSection';
import { MainAreaSection } from './MainAreaSection';
import { TakeLookRangeSection } from './TakeLookRangeSection';

/** Where an agent works, and how. */
export const SkillGraphView = ({ Id }: { Id: string }) => (
  <CardScroll>
    <StoreLocationCard Id={Id} />
    <MainAreaSection Id={Id} />
    <TakeLookRangeSection Id={Id} />
    <LookStatisticalSection Id={Id} />
    <FollowUpSection Id={Id} />
  </CardScroll>
);
