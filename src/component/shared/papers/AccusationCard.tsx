/*
 * Draws a report against a paper as one titled card: a group with its reason and time, and below
 * that the photos handed in with it. The caller's colon ends all three labels; an absent or empty
 * time shows as "-", while the reason goes on as it came.
 */
import { View } from 'react-native';
import { FactGroup } from '../approval/FactGroup';
import { TitledCard } from '../details/TitledCard';
import type { PaperWords } from './accusedRows';
import { LabelledPhotos } from './LabelledPhotos';

interface Props {
  title: string;
  reason?: string | null;
  time?: string | null;
  /** Addresses. */
  photos: string[];
  words: PaperWords;
  canSave?: boolean;
}

/** What somebody says against a paper. */
export const AccusationCard = ({ title, reason, time, photos, words: { colon }, canSave }: Props) => (
  <TitledCard title={title}>
    <View>
      <FactGroup
        facts={[
          [`举报原因${colon}`, reason],
          [`举报时间${colon}`, time || '-'],
        ]}
      />
      <LabelledPhotos label={`举报附件${colon}`} photos={photos} canSave={canSave} />
    </View>
  </TitledCard>
);
