import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Chip, Facts, PriceLine, ProofCountDown } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseLabel } from '@/core/utils/houseTags';
import { photoAddress } from '@/core/watermark';
import type { VerificationTask } from '@/services/houseVerificationService';
import { areaText, priceUnit, roomsText } from '../parts/houseTexts';

/** Layout units. */
export const TASK_ROW = scaleSize(398);

const open = { text: '待举证', color: '#FF6010', hint: '' };
const inReview = { text: '审核中', color: TEXT_COLOR.THEME, hint: '举证已提交，请等待审核' };
const ended = { text: '已结束', color: TEXT_COLOR.T_3CB298, hint: '该房源已完成验真' };
const overdue = { text: '已超期', color: '#E64340', hint: '房源已转入资料盘' };

/** By the tab that a task stands in. */
const states = [open, inReview, ended, overdue];

const SHOWN_TAGS = 3;

function prove({ id, houseId, businessType, reasonsOfProof, remarks }: VerificationTask) {
  const task = { verifyInfoId: id, houseId, businessType, reasonsOfProof, remarks };
  NavigationService.goPage(task, 'HouseVerificationProof');
}

/** A house to prove: how long there is time, and why the last proof was not enough. */
export function VerificationTaskCard({ task, tab }: { task: VerificationTask; tab: number }) {
  const state = states[tab];
  return (
    <View style={styles.row}>
      <View style={styles.house}>
        <HousePicture uri={photoAddress(task.houseImgId, config.IMAGE_XSMALL)} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.name} numberOfLines={1}>
              {task.houseName}
            </Text>
            <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
          </View>
          <Facts facts={[roomsText(task), areaText(task)]} />
          <View style={styles.tags}>
            {houseLabel(task.tags?.slice(0, SHOWN_TAGS)).map((tag) => (
              <Chip key={tag} text={String(tag)} color={TEXT_COLOR.THEME} background="#EAF2FD" />
            ))}
          </View>
          {task.price !== undefined && <PriceLine amount={task.price} unit={priceUnit(task)} />}
          <Text style={styles.time}>{`录入时间：${task.createTime?.slice(0, 10) ?? '-'}`}</Text>
        </View>
      </View>
      <View style={styles.bar}>
        <View style={styles.notes}>
          {state === open ? (
            <ProofCountDown key={task.houseExpirationTime} date={task.houseExpirationTime ?? ''} />
          ) : (
            <Text style={styles.time}>{state.hint}</Text>
          )}
          {state === open && Boolean(task.remarks) && (
            <Text style={styles.rejection} numberOfLines={1}>
              {`驳回原因：${task.remarks}`}
            </Text>
          )}
        </View>
        {state === open && (
          <Button
            text="去举证"
            type="primary"
            line
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={() => prove(task)}
          />
        )}
      </View>
    </View>
  );
}

const PICTURE = scaleSize(210);

const styles = StyleSheet.create({
  row: {
    height: TASK_ROW,
    paddingHorizontal: scaleSize(28),
    paddingTop: scaleSize(24),
    borderTopWidth: scaleSize(20),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: '#FFFFFF',
  },
  house: { flexDirection: 'row', gap: scaleSize(24) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: scaleSize(16) },
  texts: { flex: 1, height: PICTURE + scaleSize(24), justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  tags: { flexDirection: 'row', gap: scaleSize(8), height: scaleSize(34), overflow: 'hidden' },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  notes: { flex: 1, gap: scaleSize(8) },
  rejection: {
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(38),
    color: TEXT_COLOR.TEXT_RED_VI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  button: { width: scaleSize(160), height: scaleSize(60) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
