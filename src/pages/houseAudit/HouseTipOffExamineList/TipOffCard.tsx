/*
 * Draws one complaint as a row of fixed height and opens its detail when pressed. The list uses
 * the same exported height for its layout, so the two can't drift apart.
 */
import { StyleSheet } from 'react-native';
import { AuditRow } from '@/component/shared/houseCards/AuditRow';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { photoAddress } from '@/core/watermark';
import type { TipOffRow } from '@/services/tipOffExamineService';
import { REJECTED, tipOffStates } from '../parts/auditStates';

/** Layout units. */
export const TIP_OFF_ROW = scaleSize(250);

/** A reported house; a rejected report is struck out. */
export function TipOffCard({ row, tabIndex }: { row: TipOffRow; tabIndex: number }) {
  // The id and business type identify the record on the detail screen, and tabIndex goes along so
  // that a later decision can name the tab it came from. Business type 0 also sets the price unit
  // to 万 instead of 元/月.
  const { id, businessType, status } = row;
  return (
    <AuditRow
      height={TIP_OFF_ROW}
      picture={<HousePicture uri={photoAddress(row.imgUrl)} style={styles.picture} />}
      name={row.name}
      price={String(row.salePrice ?? '-')}
      priceUnit={isCode(businessType, 0) ? '万' : '元/月'}
      priceColor={TEXT_COLOR.TEXT_E64340_COLOR}
      time={row.createTime}
      state={tipOffStates[status]}
      isStruck={isCode(status, REJECTED)}
      onPress={() => NavigationService.goPage({ id, businessType, tabIndex }, 'HouseTipOffExamineDetail')}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: scaleSize(232), height: scaleSize(174) } });
