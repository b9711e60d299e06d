/*
 * Draws one split as a row, either for a house or for a customer, and leaves the contract and the
 * profit to `SplitFacts` in both. The wording of a state comes from `splitStates`, except in the
 * house row of a single partner, which takes the `statusDesc` that the record brings along. The
 * customer's row can be pressed as a whole; the house's row has only its copy button and the
 * contract link.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { SplitRecord } from '@/services/partnerService';
import { SplitFacts } from './SplitFacts';
import { CREDITED, profitTitle, stateText } from './splitStates';

/**
 * The customer's row names a contract of this type '二手' and any other '租赁'.
 */
const SALE = 1;

/**
 * The tone follows the status and not the text, so a state keeps its colour however it is worded.
 */
const StateLabel = ({ status, text }: { status: number; text: string }) => (
  <ColorLabel text={text} tone={status === CREDITED ? 'green' : 'amber'} />
);

interface HouseProps {
  split: SplitRecord;
  /** Among the splits of one partner, whose states the platform words. */
  isOfPartner?: boolean;
}

/** What the user earns because a partner has brought the house. */
export function SplitHouseRow({ split, isOfPartner = false }: HouseProps) {
  // The small picture's address is the path with a suffix from `config`. An empty path is caught
  // before that, as the suffix alone would otherwise pass for an address.
  const { firstPicturePath, isVR, houseName, houseCode, status, statusDesc } = split;
  return (
    <View style={styles.row}>
      <View style={styles.house}>
        <HousePicture
          uri={firstPicturePath ? firstPicturePath + config.IMAGE_SMALL : ''}
          hasVr={isVR}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <View style={styles.first}>
            <Text style={styles.name} numberOfLines={1}>
              {houseName || '暂无数据'}
            </Text>
            <StateLabel status={status} text={isOfPartner ? statusDesc : stateText(status)} />
          </View>
          <View style={styles.code}>
            <Text style={styles.text}>{houseCode || '-'}</Text>
            {houseCode && <CopyButton text={houseCode} />}
          </View>
          <Text style={styles.text} numberOfLines={1}>
            {addressOf(split, isOfPartner ? '-' : '')}
          </Text>
        </View>
      </View>
      <SplitFacts split={split} profitTitle={isOfPartner ? `${statusDesc}收益(元)` : profitTitle(status)} />
    </View>
  );
}

/** Nothing for somebody who may not know it. */
function addressOf(split: SplitRecord, beforeDoor: string) {
  const { locationBuildingNumber = '', locationBuildingCell = '', locationFloor, locationDoorplate } = split;
  // The floor decides for the whole address: without it, building and door are left out as well.
  // Floor 0 passes, because the test is for undefined and not for a falsy value.
  if (locationFloor === undefined) return '';
  // Building 3, cell 2, floor 5 and door 01 read 3-2-501 with an empty `beforeDoor`, and 3-2-5-01
  // among the splits of one partner, where it is a dash.
  return `${locationBuildingNumber}-${locationBuildingCell}-${locationFloor}${beforeDoor}${locationDoorplate ?? ''}`;
}

interface GuestProps {
  split: SplitRecord;
  /** Off among the splits of one partner. */
  hasPhone?: boolean;
  /**
   * For the row as a whole. The contract link in `SplitFacts` lies inside it and has a press of
   * its own.
   */
  onPress: () => void;
}

/** The same because he has brought the customer. */
export function SplitGuestRow({ split, hasPhone = false, onPress }: GuestProps) {
  const { customName, customTel, status, contractType, houseName } = split;
  // The field may hold several numbers with commas between them, of which the first is taken. A
  // missing field becomes '', whose split is [''], so `phone` is then empty but not undefined and
  // the row shows '-'.
  const [phone] = (customTel ?? '').split(',');
  return (
    <PressableCard style={styles.row} holdsButton onPress={onPress}>
      <View style={styles.first}>
        <Text style={styles.name} numberOfLines={1}>
          {customName || '暂无数据'}
        </Text>
        <StateLabel status={status} text={stateText(status)} />
      </View>
      {hasPhone && (
        <View style={styles.code}>
          <Phone size={scaleSize(26)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          <Text style={styles.text}>{phoneNumberAnonymous(phone) || '-'}</Text>
        </View>
      )}
      <View style={styles.code}>
        <HouseTypeLabel labelList={['成交', contractType === SALE ? '二手' : '租赁']} />
        <Text style={styles.text} numberOfLines={1}>
          {houseName || '-'}
        </Text>
      </View>
      <SplitFacts split={split} profitTitle={profitTitle(status)} />
    </PressableCard>
  );
}

/**
 * `texts` stretches to the height of the picture beside it, so `space-between` puts the name at
 * the top and the address at the bottom. `name` may shrink, so a long one is cut off and leaves
 * the state label its room.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  house: { flexDirection: 'row', gap: scaleSize(24) },
  picture: { width: scaleSize(190), height: scaleSize(150) },
  texts: { flex: 1, justifyContent: 'space-between' },
  first: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  code: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
