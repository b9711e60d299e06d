/*
 * Shows the house under approval as a pressable card inside a titled one, with the caller's own
 * content below it. The texts come ready from reviewedHouseTexts, while the photo's address is
 * built here. A tap either opens the detail page or, for an invalid house, only shows a toast.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import { Facts } from './cardParts';
import { HousePicture } from './HousePicture';
import { MISSING, type ReviewedHouse, reviewedHouseTexts } from './reviewedHouse';

interface Props {
  house: ReviewedHouse;
  /**
   * Passed on as the id of the detail page; it comes separately and is not read from the house.
   */
  houseId: string | number;
  /**
   * Chooses the list kind that the detail page is opened with; it changes nothing in what the card
   * draws.
   */
  isForRent: boolean;
  /** It can no longer be opened, which a tap tells. */
  isInvalid?: boolean;
  /** A tap does nothing, and says nothing. */
  disabled?: boolean;
  /** In the price's place. */
  address?: string | null;
  /** Below the house. */
  children?: ReactNode;
}

/** The house that an approval is about; a tap opens it. */
export function ApprovalHouseCard({
  house,
  houseId,
  isForRent,
  isInvalid = false,
  disabled,
  address,
  children,
}: Props) {
  const texts = reviewedHouseTexts(house);
  const open = () => {
    // Returns before the navigation, so an invalid house never reaches the detail page. With
    // disabled set as well, the press is meant to end in the card and not even the toast appears.
    if (isInvalid) return Toast.show('房源已无效');
    const kind = isForRent ? 'RentList' : 'PreOwnedList';
    NavigationService.goPage({ id: houseId, kind, showButton: false }, 'HouseDetail');
  };

  // An address left out and one that is null differ: undefined shows the price, while null shows
  // MISSING in the address style. A missing area or an area of 0 reads 暂无 in place of the
  // formatted text.
  return (
    <TitledCard title="详情">
      <PressableCard style={styles.house} disabled={disabled} onPress={open}>
        <HousePicture uri={photoAddress(house.photo, config.IMAGE_XSMALL)} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {texts.name}
          </Text>
          <Facts facts={[texts.code, texts.rooms, house.area ? texts.area : '暂无']} />
          {address === undefined ? (
            <Text style={styles.price}>{texts.price}</Text>
          ) : (
            <Text style={styles.address} numberOfLines={1}>
              {address || MISSING}
            </Text>
          )}
        </View>
      </PressableCard>
      {children}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  house: { flexDirection: 'row', gap: scaleSize(20) },
  picture: { width: scaleSize(180), height: scaleSize(135) },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  address: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
