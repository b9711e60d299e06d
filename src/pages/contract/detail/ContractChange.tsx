/*
 * Shows the papers of a contract's change or termination in one card, or nothing when it had
 * neither. Flags on the contract decide which of the two exist, and where both do, a link beside
 * the title switches between them. Each has its own load, so the card shows the state of the one
 * in view, and its record goes to Papers for display.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractChangeRecord, ContractDetailRecord } from '@/services/contractRecords';
import type { ContractLoads } from './useContract';

interface Props {
  contract: ContractDetailRecord;
  change: ContractLoads['change'];
  cancel: ContractLoads['cancel'];
  isRental: boolean;
}

/**
 * Keyed by the status text the record carries. A text that isn't listed gives undefined, which
 * leaves the default text color.
 */
const contractChangeCancelColor: Record<string, string | undefined> = {
  待审核: TEXT_COLOR.TEXT_RED_W_COLOR,
  审核中: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
  审核通过: TEXT_COLOR.TEXT_VVII_COLOR,
  驳回: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  审核撤销: '#E64340',
};

/** How the contract was changed or terminated; one that had both shows the change first. */
export function ContractChange({ contract, change, cancel, isRental }: Props) {
  const [showsCancel, setShowsCancel] = useState(false);
  const [hasChange, hasCancel] = [contract.showChange === 1, contract.showCancel === 1];
  if (!hasChange && !hasCancel) return null;
  // With both flags at 1 the first render gives false, so the change shows, and a press on the
  // link turns it to true. With only a termination, hasChange is false and the result is true
  // without any press.
  const isCancel = hasCancel && (showsCancel || !hasChange);

  // No fwStatus is passed on, so the preview offers no decision about the changed contract.
  const openChanged = (ContractUrl: string) => {
    const { contractId: id, business: Business } = contract;
    NavigationService.goPage({ id, ContractUrl, Business, contractType: isRental }, 'PreviewContract');
  };
  // False unless both exist, which leaves the place beside the title empty.
  const other = hasChange && hasCancel && (
    <Pressable onPress={() => setShowsCancel(!showsCancel)} hitSlop={10} accessibilityRole="button">
      <Text style={styles.other}>{isCancel ? '查看变更信息' : '查看解约信息'}</Text>
    </Pressable>
  );
  return (
    <LoadedCard title={isCancel ? '解约信息' : '变更信息'} beside={other} load={isCancel ? cancel : change}>
      {(record) => <Papers record={record} isCancel={isCancel} openChanged={openChanged} />}
    </LoadedCard>
  );
}

interface PapersProps {
  record: ContractChangeRecord;
  isCancel: boolean;
  openChanged: (url: string) => void;
}

/**
 * A termination shows its status line even when the text is empty, then with 暂无数据; a change leaves
 * the line out. The link to the changed contract needs a changePdfUrl, and absent uploads count as
 * no photos.
 */
function Papers({ record, isCancel, openChanged }: PapersProps) {
  const { uploads = [], changePdfUrl, cancelStatusDesc = '' } = record;
  return (
    <>
      <DividerLine />
      {(isCancel || cancelStatusDesc !== '') && (
        <View style={styles.line}>
          <Text style={styles.label}>审核状态</Text>
          <Text style={[styles.value, { color: contractChangeCancelColor[cancelStatusDesc] }]}>
            {cancelStatusDesc || '暂无数据'}
          </Text>
        </View>
      )}
      {Boolean(changePdfUrl) && (
        <View style={styles.line}>
          <Text style={styles.label}>变更后的合同</Text>
          <MoreLink text="查看" onPress={() => openChanged(changePdfUrl ?? '')} />
        </View>
      )}
      <PhotoBlock photos={uploads.map(({ imgUrl }) => imgUrl)} canSave />
    </>
  );
}

const styles = StyleSheet.create({
  other: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scaleSize(48) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
