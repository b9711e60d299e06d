/*
 * Draws one take-look as a card: its time and kind, the conclusion, the people involved, a
 * pressable card for each house and, at the foot, whatever buttons the caller passes. It holds no
 * state, so everything shown comes from `look` and `children`. A press on a house goes through
 * `open`, which either leaves for that house's page or answers with a toast. Whether the take-look
 * was for a sale or a rental settles the label, the toast's wording and the kind of page opened.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { TakeLookHouseCard } from '@/component/shared/customers/TakeLookHouseCard';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { feedbackName } from '@/core/takeLookFeedback';
import type { TakeLookRecord } from '@/services/customerRecords';

interface Props {
  look: TakeLookRecord;
  /** What can be done with it. */
  children?: ReactNode;
}

type ShownHouse = TakeLookRecord['houseResourceVOList'][number];

/**
 * The one status that lets a house open. The comparison is strict, so a status that came as the
 * text "0" would end in the toast.
 */
const ON_MARKET = 0;
const SUSPENDED = 2;

/** One take-look: when it was, what came of it, and the houses, which open while they are on offer. */
export function TakeLookRow({ look, children }: Props) {
  const isForSale = look.takeLookType === 0;
  // Any status besides 0 and 2 is told as a closed deal: for a sale, 2 gives "该房源已暂缓出售" and 1
  // gives "该房源已出售".
  const open = ({ houseId, houseStatus }: ShownHouse) => {
    const deal = isForSale ? '出售' : '出租';
    if (houseStatus === ON_MARKET) {
      const kind = isForSale ? 'PreOwnedList' : 'RentList';
      NavigationService.goPage({ id: houseId, tags: [], kind }, 'HouseDetail');
    } else Toast.show(houseStatus === SUSPENDED ? `该房源已暂缓${deal}` : `该房源已${deal}`);
  };

  // The end gives only its last five characters, so "2024-05-01 10:00" and "2024-05-01 11:30" read
  // "2024-05-01 10:00-11:30". House ids serve as keys and must differ within one take-look.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.time}>{`${look.takeLookStart}-${look.takeLookEnd.slice(-5)}`}</Text>
        <Text style={styles.kind}>{isForSale ? '二手' : '租赁'}</Text>
      </View>
      <Text style={styles.text}>{look.conclusion}</Text>
      {Boolean(look.accompanyBy) && <Text style={styles.companion}>{`陪看人：${look.accompanyBy}`}</Text>}
      {look.ledBy && <Text style={styles.companion}>{`带看人：${look.ledBy}，仅本人可修改`}</Text>}
      {look.houseResourceVOList.map((house) => (
        <PressableCard key={house.houseId} style={styles.house} onPress={() => open(house)}>
          <TakeLookHouseCard
            house={house}
            isForSale={isForSale}
            right={<Text style={styles.feedback}>{feedbackName(house.feedback)}</Text>}
          />
        </PressableCard>
      ))}
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(28),
    gap: scaleSize(16),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  kind: { fontSize: setSpText(24), color: TEXT_COLOR.THEME },
  text: { fontSize: setSpText(28), lineHeight: setSpText(40), color: TEXT_COLOR.T_666 },
  companion: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  house: { paddingTop: scaleSize(20), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  feedback: { fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(20) },
});
