/*
 * Lays out the parts that `getCertificateReportInfo` has read, one below the other, with a divider
 * before each but the first. A part shows its rows, with the caller's colon put behind each label,
 * and then either the signed file or the labelled photos, never both. Nothing is loaded here: the
 * accusation serves just to tell the signed file its house and, by house type 0, that it is a
 * sale.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { isCode } from '@/core/utils/isCode';
import { FactGroup } from '../approval/FactGroup';
import { DividerLine } from '../details/DividerLine';
import type { PaperWords } from './accusedRows';
import type { Accusation, AccusedPart } from './getCertificateReportInfo';
import { LabelledPhotos } from './LabelledPhotos';
import { SignedFile } from './SignedFile';

interface Props {
  accusation: Pick<Accusation, 'houseId' | 'houseType'>;
  /** Of `getCertificateReportInfo`, which takes the same words. */
  parts: AccusedPart[];
  words: PaperWords;
  canSave?: boolean;
}

/** Lines of what an agent has written about a house. */
const LONGEST = 50;

/** The paper that somebody says is false. */
export const AccusedPaper = ({ accusation: { houseId, houseType }, parts, words, canSave }: Props) =>
  parts.map(({ rows, photos, file }, index) => (
    <Fragment key={index}>
      {index > 0 && <DividerLine />}
      <View>
        <FactGroup facts={rows.map(([label, value]) => [label + words.colon, value])} numberOfLines={LONGEST} />
        {file ? (
          <SignedFile houseId={houseId} isSale={isCode(houseType, 0)} {...file} />
        ) : (
          <LabelledPhotos label={words.photos + words.colon} photos={photos} canSave={canSave} />
        )}
      </View>
    </Fragment>
  ));
