/*
 * Shows the surveyed house as a card and opens its page only if the house is still on offer. A tap
 * first asks the service for the house's present state, as a sale or a rental. A state listed in
 * the table of closed texts ends in a toast with the reason, and any other state leads on to the
 * house page.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';
import type { SurveyClaimDetail } from '@/services/surveyService';
import { roomsText } from '../parts/OrderCard';

/** Why a house cannot be opened, by its state. */
const closedTexts = {
  sale: { 1: '已成交', 2: '暂缓出售' },
  rent: { 1: '已出租', 2: '暂缓出租' },
} as const;

interface Props {
  order: SurveyClaimDetail;
  /** The picture that stands for the house. */
  cover: string;
}

/** The house that is surveyed; a tap opens it. */
export function SurveyHouseCard({ order, cover }: Props) {
  const { houseId, businessType, houseName, rooms, houseArea } = order;
  // Only undefined drops a part, so an area of 0 still shows as "0m²". With neither part the list
  // is empty and its line is left out of the card.
  const size = [rooms !== undefined && roomsText(order), houseArea !== undefined && `${houseArea}m²`].filter(Boolean);
  // 0 means a sale; any other value is handled as a rental, both in the request and in the choice
  // of texts and page kind.
  const isForSale = businessType === 0;
  const [, run] = useBusy();

  const open = () =>
    run(async () => {
      // A failed request becomes undefined, and the tap then ends without a toast or navigation
      // from here.
      const reply = await houseApi.getHouseStatus(houseId, isForSale).catch(() => undefined);
      if (!reply) return;
      // Widened to a partial record so that any status number can be looked up. A rental with
      // status 2 gives "该房源暂缓出租", while a status that is not listed gives undefined, which lets
      // the house open.
      const texts: Partial<Record<number, string>> = closedTexts[isForSale ? 'sale' : 'rent'];
      const text = texts[reply.status];
      if (text) Toast.show(`该房源${text}`);
      else NavigationService.goPage({ id: houseId, kind: houseKindCodes(isForSale).kind }, 'HouseDetail');
    });

  return (
    <TitledCard title="房源信息">
      <PressableCard style={styles.house} onPress={open}>
        <HousePicture uri={cover && cover + watermark.pqzf.s} style={styles.picture} />
        <View style={styles.texts}>
          {houseName && (
            <Text style={styles.name} numberOfLines={1}>
              {houseName}
            </Text>
          )}
          {size.length > 0 && <Text style={styles.text}>{size.join(' ')}</Text>}
          <Text style={styles.text} numberOfLines={2}>
            {order.houseAddress}
          </Text>
        </View>
        <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
      </PressableCard>
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  house: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  picture: { width: scaleSize(180), height: scaleSize(135) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
});
