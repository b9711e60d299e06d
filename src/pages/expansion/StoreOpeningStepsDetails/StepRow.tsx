/*
 * Draws one step on the way to a store's opening, with its title and whether it is confirmed. A
 * confirmed step also gets a lower part with the person, the time and what was filed: two amounts
 * for the deposit, otherwise a photo if there is one. The staff accounts step additionally says
 * whether the owner has confirmed his details, but not until the step itself is confirmed.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FactRow } from '@/component/shared/details/FactRow';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberWithComma } from '@/core/utils/money';
import { photoAddress } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { OpeningStep } from '@/services/expansionService';
import { DEPOSIT, isConfirmed, type ShownStep, STAFF_ACCOUNTS } from './openingSteps';

/**
 * Stands in for a missing name or time, so the line keeps its label.
 */
const NO_DATA = '暂无数据';

/**
 * Title and step come from `ShownStep`. The step may be absent, which is why `StepRow` tests it
 * before handing it to `Confirmation`.
 */
interface Props extends ShownStep {
  /** The owner has confirmed what was entered about his company. */
  storeHasConfirm: boolean;
}

/** One step before the opening; once the office has confirmed it, with who did so and what was filed. */
export const StepRow = ({ title, step, storeHasConfirm }: Props) => (
  <View style={styles.step}>
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      {isConfirmed(step) && title === STAFF_ACCOUNTS && (
        <Text style={[styles.state, storeHasConfirm ? styles.confirmed : styles.missing]}>
          {`店东${storeHasConfirm ? '已' : '未'}确认进件信息`}
        </Text>
      )}
      <Text style={[styles.state, isConfirmed(step) && styles.confirmed]}>
        {isConfirmed(step) ? '已确认' : '未确认'}
      </Text>
    </View>
    {step && isConfirmed(step) && <Confirmation title={title} step={step} />}
  </View>
);

/**
 * Expects a confirmed step. The title alone chooses the content, so a photo filed with the deposit
 * step is not shown. Missing amounts count as 0 rather than as missing data. The time is cut to
 * minutes: 2026-03-07T09:05:30 reads 2026-03-07 09:05.
 */
function Confirmation({ title, step }: { title: string; step: OpeningStep }) {
  const { operateName, updateTime, photoId, securityDeposit, franchiseFee } = step;
  return (
    <>
      <DividerLine />
      <View style={styles.row}>
        <Text style={styles.note} numberOfLines={1}>{`操作人：${operateName || NO_DATA}`}</Text>
        <Text style={[styles.note, styles.right]} numberOfLines={1}>
          {`上传时间：${updateTime ? dayjs(updateTime).format('YYYY-MM-DD HH:mm') : NO_DATA}`}
        </Text>
      </View>
      {title === DEPOSIT ? (
        <>
          <FactRow label="品质保证金" value={`¥${numberWithComma(securityDeposit || 0)}`} isRight />
          <FactRow label="加盟费" value={`¥${numberWithComma(franchiseFee || 0)}`} isRight />
        </>
      ) : (
        photoId && <Photo id={photoId} title={title} />
      )}
    </>
  );
}

/**
 * The row loads the picture at the default address, and the large one is asked for when the
 * preview opens. The preview takes a list, so the single photo is wrapped in one, with index 0.
 */
const Photo = ({ id, title }: { id: string; title: string }) => (
  <Pressable
    onPress={() =>
      NavigationService.goPage(
        { currentIndex: 0, imageDataList: [{ url: photoAddress(id, config.IMAGE_LARGE) }] },
        'AuditCompanyAttachmentPreview',
      )
    }
    accessibilityRole="button"
    accessibilityLabel={`查看${title}`}
    style={styles.photo}
  >
    <NetworkPicture uri={photoAddress(id)} style={StyleSheet.absoluteFill} />
  </Pressable>
);

/**
 * `confirmed` and `missing` set just a colour and must follow `state` in a style array, because
 * the later entry wins. The picture in `photo` is laid out absolutely and gives its box no size,
 * so width and aspect ratio have to; the hidden overflow clips it to the round corners.
 */
const styles = StyleSheet.create({
  step: { gap: scaleSize(20) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  confirmed: { color: TEXT_COLOR.T_3CB298 },
  missing: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  note: { flexShrink: 1, maxWidth: '60%', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  right: { textAlign: 'right' },
  photo: { width: '23%', aspectRatio: 1, borderRadius: scaleSize(12), overflow: 'hidden', backgroundColor: '#F5F6F8' },
});
