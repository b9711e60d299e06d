/*
 * Draws one call with the owner of a house: the house and whether the call was answered, the
 * store, the recording if there is one, and the agent. Pressing the house number runs `openHouse`,
 * which asks `closedHouseText` whether the house can be opened and shows either its reason or the
 * detail page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { RecordingRow } from '@/component/shared/media/RecordingRow';
import type { Recordings } from '@/component/shared/media/useRecordings';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OwnerCallRecord } from '@/services/phoneRecordService';
import { closedHouseText } from './closedHouseText';

interface Props {
  call: OwnerCallRecord;
  isSale: boolean;
  /**
   * Made by the screen and handed down, so the cards of both its lists work with the same object.
   */
  recordings: Recordings;
}

const NOTHING = '暂无数据';
const question = { confirmText: '确认' };

export function OwnerCallCard({ call, isSale, recordings }: Props) {
  // Used as the title of the recording. A call without a recording shows the owner as a row of the
  // list instead, so the name appears once either way.
  const owner = `业主：${call.peerName || NOTHING}`;
  // A missing status counts as unanswered, just as 0 does.
  const isAnswered = call.status === 1;

  const openHouse = () => {
    if (!call.houseId) return;
    // A house in state 1 gives '该房源已成交' for a sale, which is shown in place of the page. State 0
    // gives undefined, and the page opens with the kind that fits the tab.
    const closed = closedHouseText(call.houseStatus, isSale);
    if (closed) Toast.show(closed);
    else NavigationService.goPage({ id: call.houseId, kind: isSale ? 'PreOwnedList' : 'RentList' }, 'HouseDetail');
  };

  // `||` replaces an empty text by the placeholder as well, where `??` would replace just a
  // missing one. `Boolean` around the url keeps an empty url from becoming a child of the view
  // itself.
  return (
    <TitledCard
      title={call.houseName ?? ''}
      beside={<Text style={[styles.answer, isAnswered && styles.answered]}>{isAnswered ? '已接听' : '未接听'}</Text>}
      style={styles.card}
    >
      <View>
        <FactList>
          <FactRow
            label="房源编号："
            style={styles.code}
            value={
              <Text style={styles.house} onPress={openHouse} accessibilityRole="link">
                {call.houseNo}
              </Text>
            }
          >
            <CopyButton text={call.houseNo} />
          </FactRow>
          <FactRow label="门店：" value={call.storeName || NOTHING} />
          <FactRow label="店组：" value={call.groupName || NOTHING} />
          <FactRow label="记录时间：" value={call.callTime} />
          {!call.voiceUrl && <FactRow label="业主：" value={call.peerName || NOTHING} />}
        </FactList>
        {Boolean(call.voiceUrl) && (
          <RecordingRow recordings={recordings} id={call.id} url={call.voiceUrl} name={owner} length={call.times} />
        )}
      </View>
      <DividerLine />
      <PersonLine
        photo={call.onePhotoId || call.photoId}
        name={`经纪人：${call.userName ?? ''}`}
        phone={call.phoneNo}
        showsPhone
        question={question}
      />
    </TitledCard>
  );
}

/**
 * `answered` follows `answer` in the style array, so its colour replaces the orange one.
 */
const styles = StyleSheet.create({
  card: { marginBottom: scaleSize(16) },
  answer: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  answered: { color: TEXT_COLOR.T_3CB298 },
  code: { alignItems: 'center' },
  house: { color: TEXT_COLOR.THEME },
});
