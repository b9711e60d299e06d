/*
 * Turns a house record into what the general ShareSheet needs: title data, a price text, a line of
 * facts and two further ways to share. Those two open screens of their own, and a finished share
 * is counted under the house's id.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import TextQuote from 'lucide-react-native/icons/text-quote';
import type { Ref } from 'react';
import { countShare } from '@/component/shared/sharing/countShare';
import { ShareSheet, type ShareSheetHandle } from '@/component/shared/sharing/ShareSheet';
import { NavigationService } from '@/core/NavigationService';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { priceOf } from '../parts/houseCard';

interface Props {
  cardData: HouseDetailRecord;
  cardId: string;
  /** For sale, else for rent. */
  houseKind: boolean;
  shareImg: string;
  whichPage: number;
  /**
   * Passed straight on to ShareSheet, so the page opens the sheet through this ref and no open
   * state is needed here.
   */
  ref: Ref<ShareSheetHandle>;
}

/** Sends the house to a customer. */
export function HouseShareSheet({ cardData, cardId, houseKind, shareImg, whichPage, ref }: Props) {
  // Missing counts become 0, so a house without them reads 0室0厅.
  const { name, address, roomNum = 0, parlorNum = 0, area, showStatus } = cardData;
  const { amount = 0, unit } = priceOf(cardData, houseKind);
  // The area joins the facts only where it is known: 2 rooms, 1 parlour and 89 give 2室1厅 · 89m²,
  // and without an area just 2室1厅.
  return (
    <ShareSheet
      ref={ref}
      kind={houseKind ? 'sale' : 'rent'}
      cardId={cardId}
      whichPage={whichPage}
      isPublished={Boolean(showStatus)}
      name={name}
      address={address}
      price={`${amount}${unit}`}
      facts={[`${roomNum}室${parlorNum}厅`, area && `${area}m²`].filter(Boolean).join(' · ')}
      shareImg={shareImg}
      more={[
        {
          text: '生成海报',
          icon: ImageIcon,
          tone: 'violet',
          // The poster screen is handed the record itself, while the text screen below gets only
          // id and kind.
          onPress: () => NavigationService.goPage({ cardData, cardId, houseKind, whichPage }, 'HousePoster'),
        },
        {
          text: '分享文本',
          icon: TextQuote,
          tone: 'pink',
          onPress: () => NavigationService.goPage({ cardId, houseKind }, 'HouseShareText'),
        },
      ]}
      onSent={() => countShare(cardId)}
    />
  );
}
