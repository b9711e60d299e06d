/*
 * Lays out a poster for a new-home project entirely from the record in params; it makes no request
 * itself. Price, area and rooms become the three figures, and missing values turn into words
 * instead of blanks. Type and video chips go below them.
 */
import { Chip, LabelChip } from '@/component/shared/houseCards/cardParts';
import type { ScreenProps } from '@/core/routes';
import { returnhousekeeperType, showRoomsStres } from '@/core/utils/newHomeDictionaries';
import { restImageList } from '@/core/utils/projectAlbums';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { HousePosterPage } from '../parts/HousePosterPage';
import { PosterFacts } from '../parts/PosterFacts';

interface Params {
  cardData: NewHouseDetailRecord;
  cardId: string;
  /** 1: the project was opened from the agent's web shop. */
  whichPage?: number;
}

/** A poster of a new-home project. */
export default function NewHousePoster({ params }: ScreenProps<Params>) {
  const { cardData, cardId, whichPage } = params;
  const { newHouseName, salePrice, roomModelTotal, housekeeperType, houseVideoList } = cardData;
  // Missing and zero bounds are dropped, then the Set merges equal ones: 75 and 110 give "75-110",
  // 0 and 110 give "110", and two missing bounds give an empty string, which the figure below
  // relies on.
  const area = areaText(cardData);
  // A unit appears only next to a real number: without a price the figure reads "价格待定" with no
  // unit, and an empty area text likewise leaves its unit empty.
  return (
    <HousePosterPage
      kind="project"
      cardId={cardId}
      whichPage={whichPage}
      isPublished={Boolean(cardData.isShowOutSide)}
      photoGroups={restImageList(cardData.imageList)}
      format="jpg"
    >
      <PosterFacts
        name={newHouseName}
        figures={[
          { title: '均价', amount: salePrice || '价格待定', unit: salePrice ? '元/m²' : '' },
          { title: '建筑面积', amount: area || '暂无数据', unit: area && 'm²' },
          { title: '居室', amount: showRoomsStres(roomModelTotal) },
        ]}
      >
        <Chip text={returnhousekeeperType(housekeeperType)} />
        {Boolean(houseVideoList?.length) && <LabelChip label="视频" />}
      </PosterFacts>
    </HousePosterPage>
  );
}

/** "80-120", or "90" where all are alike. */
const areaText = ({ minArea, maxArea }: NewHouseDetailRecord) =>
  [...new Set([minArea, maxArea].filter(Boolean))].join('-');
