/*
 * Draws a shared house as a card, with picture, kind label, name, description and price, and opens
 * its detail page on a tap. The houseType steers three things: the label, whether the description
 * is cut into parts, and which page openHouse goes to. HousePicture alone holds state, namely
 * whether there is a picture to show.
 */
import House from 'lucide-react-native/icons/house';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { VrBadge } from '@/component/shared/houseCards/VrBadge';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ImHouseCard } from '@/im/messageTypes';
import { houseKindLabel } from '@/im/previews';
import { priceParts } from '../IMDetail/rules';
import { chatCardStyles as styles } from './chatCardStyles';

interface Props {
  house: ImHouseCard;
  /**
   * Moves the kind label: top left on own cards, top right on those of others.
   */
  isOwn: boolean;
}

/** A house that someone has sent; a tap opens it. */
export function HouseCard({ house, isOwn }: Props) {
  // Amount and unit come apart so that the unit can be set in smaller type inside the same line.
  const { price, unit } = priceParts(house.price);
  return (
    <Pressable
      onPress={() => openHouse(house)}
      accessibilityRole="button"
      style={({ pressed }) => [styles.house, pressed && styles.pressed]}
    >
      <View style={styles.housePicture}>
        <HousePicture uri={house.image} hasVr={house.vr} />
        {house.vr && (
          <View style={styles.vrDisc}>
            <VrBadge isDynamic />
          </View>
        )}
        <Text style={[styles.corner, isOwn ? styles.ownCorner : styles.othersCorner]}>
          {houseKindLabel(house.houseType)}
        </Text>
      </View>
      <View style={styles.houseTexts}>
        <Text style={styles.houseName} numberOfLines={2}>
          {house.name}
        </Text>
        <Description {...house} />
        <Text style={styles.price} numberOfLines={1}>
          {price}
          <Text style={styles.priceUnit}>{unit}</Text>
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Rendered before the disc and the label, so both lie on top of the picture, which fills the box
 * absolutely.
 */
function HousePicture({ uri, hasVr }: { uri: string; hasVr: boolean }) {
  // An empty uri counts as missing from the start; a failed load sets the same flag later through
  // onError. The initial value is read on mount only, and nothing sets the flag back to false.
  const [isMissing, setIsMissing] = useState(!uri);
  if (!isMissing) return <NetworkPicture uri={uri} style={styles.fill} onError={() => setIsMissing(true)} />;
  // The disc takes its place.
  if (hasVr) return null;
  return (
    <View style={styles.noPicture}>
      <House size={scaleSize(43)} color={TEXT_COLOR.T_CCC} strokeWidth={1.5} />
      <Text style={styles.noPictureText}>暂无图片</Text>
    </View>
  );
}

function Description({ desc, houseType }: ImHouseCard) {
  // A new house keeps its description whole, even with bars in it. For other kinds "A | B | C"
  // gives three parts, and those after the first bring their own bar, so bar and words wrap to the
  // next line together.
  const parts = houseType === 'NewHouseList' ? [desc] : desc.split(' | ');
  return (
    <View style={styles.description}>
      {parts.map((part, index) => (
        <View key={index} style={styles.descriptionPart}>
          {index > 0 && <Text style={styles.separator}>|</Text>}
          <Text style={styles.descriptionText}>{part}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A houseType other than the three named here leaves the tap without effect.
 */
function openHouse({ houseId, houseType }: ImHouseCard) {
  if (houseType === 'NewHouseList') {
    NavigationService.pushPage({ id: houseId, isEnterFromIM: true }, 'NewHouseDetail');
  } else if (houseType === 'PreOwnedList' || houseType === 'RentList') {
    // Two kinds share this page, so kind goes along to tell them apart; the page for new houses
    // needs no such hint.
    NavigationService.pushPage({ id: houseId, kind: houseType, isEnterFromIM: true }, 'HouseDetail');
  }
}
