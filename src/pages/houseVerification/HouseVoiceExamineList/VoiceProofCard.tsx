import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Facts, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { RecordingRow } from '@/component/shared/media/RecordingRow';
import type { Recordings } from '@/component/shared/media/useRecordings';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import type { VoiceProof } from '@/services/houseVerificationService';
import { areaText, priceUnit, roomsText } from '../parts/houseTexts';

/** Layout units. */
export const VOICE_ROW = scaleSize(654);

interface Props {
  proof: VoiceProof;
  recordings: Recordings;
}

/** A call with the owner: what he was asked about, what he said, and who called him. */
export const VoiceProofCard = ({ proof, recordings }: Props) => (
  <View style={styles.row}>
    <View style={styles.card}>
      <View style={styles.house}>
        <HousePicture uri={photoAddress(proof.houseImgId, config.IMAGE_XSMALL)} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {proof.houseName}
          </Text>
          <Facts facts={[roomsText(proof), areaText(proof)]} />
          <Text style={styles.code}>{`房源编号：${proof.houseCode ?? '-'}`}</Text>
          {proof.price !== undefined && <PriceLine amount={proof.price} unit={priceUnit(proof)} />}
        </View>
      </View>
      <DividerLine />
      <RecordingRow
        recordings={recordings}
        id={proof.id}
        url={proof.voiceUrl}
        name="业主通话录音"
        time={proof.callTime}
        length={proof.times ?? 0}
      />
      <DividerLine />
      <PersonLine
        name={`举证人：${proof.createBy ?? '-'}`}
        detail={proof.storeName}
        phone={proof.createByPhone}
        question={{ confirmText: '确认' }}
      />
      <Button
        text="驳回"
        type="danger"
        line
        style={styles.reject}
        textStyle={styles.rejectText}
        onPress={() => NavigationService.goPage({ houseVerifyId: proof.id }, 'HouseVoiceReject')}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { height: VOICE_ROW, paddingTop: scaleSize(20), paddingHorizontal: scaleSize(24) },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    padding: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  house: { flexDirection: 'row', gap: scaleSize(24) },
  picture: { width: scaleSize(232), height: scaleSize(180) },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  reject: { alignSelf: 'flex-end', width: scaleSize(160), height: scaleSize(60) },
  rejectText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
