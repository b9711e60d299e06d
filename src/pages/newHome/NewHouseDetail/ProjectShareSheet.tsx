/*
 * Maps one project record onto the props of a generic share sheet and adds a single extra action,
 * the poster page. Caller's ref goes straight through to that sheet, so opening and closing are
 * driven from outside and no state is kept here.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import type { Ref } from 'react';
import { ShareSheet, type ShareSheetHandle } from '@/component/shared/sharing/ShareSheet';
import { NavigationService } from '@/core/NavigationService';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { areaRange } from './rules';

interface Props {
  cardData: NewHouseDetailRecord;
  cardId: string;
  whichPage: number;
  ref: Ref<ShareSheetHandle>;
}

/** Sends the project to a customer. */
export const ProjectShareSheet = ({ cardData, cardId, whichPage, ref }: Props) => (
  <ShareSheet
    ref={ref}
    kind="project"
    cardId={cardId}
    whichPage={whichPage}
    isPublished={Boolean(cardData.isShowOutSide)}
    name={cardData.newHouseName}
    address={cardData.newHouseAddress}
    price={cardData.salePrice ? `${cardData.salePrice}元/m²` : '价格待定'}
    facts={areaRange(cardData, '')}
    shareImg={cardData.imageList?.[0]?.imgUrl}
    more={[
      {
        text: '生成海报',
        icon: ImageIcon,
        tone: 'violet',
        // The poster page gets the whole record, so it can draw from data already loaded.
        onPress: () => NavigationService.goPage({ cardData, cardId, whichPage }, 'NewHousePoster'),
      },
    ]}
  />
);
