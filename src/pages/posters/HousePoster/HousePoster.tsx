/*
 * Lays out a shareable poster for one house from the record handed over in params, and fetches
 * only its survey photos by itself. The photos come grouped by room and start as an empty list, so
 * the page is drawn before they arrive. houseKind decides the whole variant: the kind of poster,
 * price or rent, and label chips or a line with floor and orientation.
 */
import { LabelChip } from '@/component/shared/houseCards/cardParts';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { roomNames, surveyGroups } from '@/component/shared/photos/surveyGroups';
import { countShare } from '@/component/shared/sharing/countShare';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { floorLevelShow, orientationShow } from '@/core/utils/houseDictionaries';
import { houseLabelVr } from '@/core/utils/houseTags';
import { unitConversion } from '@/core/utils/money';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import { HousePosterPage } from '../parts/HousePosterPage';
import { PosterFacts, PosterLine } from '../parts/PosterFacts';

interface Params {
  cardData: HouseDetailRecord;
  /** For sale, else for rent. */
  houseKind: boolean;
  /** 1: the house was opened from the agent's web shop. */
  whichPage?: number;
  cardId: string;
}

const WAITS_FOR_REVIEW = 0;

/** What a school takes in changes every year: no poster promises it. */
const SCHOOL = 4;

/**
 * A name that roomNames lacks yields -1, so such a group sorts ahead of the known rooms.
 */
const placeOf = ({ name }: AlbumGroup) => roomNames.indexOf(name);

/** A poster of a house for sale or for rent. */
export default function HousePoster({ params }: ScreenProps<Params>) {
  const { cardData, houseKind, whichPage, cardId } = params;
  const { data: photoGroups = [] } = useLoad(async () => {
    // A null answer becomes an empty array here, so the check below can read it without failing.
    const survey = (await houseApi.getHouseSurveyImg(cardId, houseKind)) ?? [];
    // The answer is either an array or a single record with a status; only the record can say that
    // it is waiting, and then no photos are offered.
    const isWaiting = !Array.isArray(survey) && survey.surveyStatus === WAITS_FOR_REVIEW;
    return isWaiting ? [] : surveyGroups(survey).sort((one, other) => placeOf(one) - placeOf(other));
  }, []);

  // The defaults stand in for undefined only, so a record without room counts reads "0室0厅".
  const { area = 0, roomNum = 0, parlorNum = 0, totalPrice, rentPrice } = cardData;
  return (
    <HousePosterPage
      kind={houseKind ? 'sale' : 'rent'}
      cardId={cardId}
      whichPage={whichPage}
      isPublished={Boolean(cardData.showStatus)}
      photoGroups={photoGroups}
      format="png"
      onPassedOn={() => countShare(cardId)}
    >
      <PosterFacts
        name={cardData.name}
        figures={[
          houseKind
            ? { title: '总价', amount: unitConversion(totalPrice), unit: '万' }
            : { title: '租金', amount: unitConversion(rentPrice), unit: '元/月' },
          { title: '建筑面积', amount: area, unit: 'm²' },
          { title: '居室', amount: `${roomNum}室${parlorNum}厅` },
        ]}
      >
        {houseKind ? (
          houseLabelVr(cardData.tags?.filter((tag) => Number(tag) !== SCHOOL)).map((label) => (
            <LabelChip key={label} label={label} />
          ))
        ) : (
          <PosterLine text={rentalLine(cardData)} />
        )}
      </PosterFacts>
    </HousePosterPage>
  );
}

/** "中/18 · 南" */
function rentalLine({ floorAttributes, locationTotalFloor, orientation }: HouseDetailRecord) {
  const level = floorAttributes ? floorLevelShow(floorAttributes) : '';
  const floor = locationTotalFloor ? `${level}/${locationTotalFloor}` : level;
  // Empty parts drop out before joining: with no orientation text the line is just "中/18", without
  // a dangling dot.
  return [floor, orientationShow(orientation)].filter(Boolean).join(' · ');
}
