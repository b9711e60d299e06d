/*
 * Turns a list of action names into buttons and opens what each one stands for. The caller decides
 * which actions apply and in what order; the table here only knows their text, look and target.
 * Most targets are other pages that get the contract's data as parameters, while the signing
 * progress is handed back to the owner through a callback.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ContractDetailRecord } from '@/services/contractRecords';
import type { ContractAction } from './contractActions';
import { openPreview, openReview } from './openPreview';

interface Props {
  contract: ContractDetailRecord;
  actions: ContractAction[];
  isRental: boolean;
  fwStatus?: string;
  onSigning: () => void;
}

/**
 * Each opener gets the whole props and picks what its page needs. The look overrides the primary
 * button's defaults.
 */
interface Entry {
  text: string;
  open: (props: Props) => void;
  look?: Pick<ButtonProps, 'line' | 'textStyle'>;
}

/**
 * Shared by the first collection and the continued one, which differ in text and look only.
 */
const collect = ({ contract: { contractId, contractNo, houseAddress, houseId }, isRental }: Props) =>
  NavigationService.goPage(
    { contractId, ContractNo: contractNo, HouseAddress: houseAddress, HouseId: houseId, type: isRental },
    'ContractAgencyFee',
  );

/**
 * Being a Record over ContractAction, the table fails to compile when a new action has no entry
 * here.
 */
const entries: Record<ContractAction, Entry> = {
  preview: {
    text: '预览合同',
    open: (props) => openPreview(props.contract, props),
    look: { line: true, textStyle: { color: TEXT_COLOR.THEME } },
  },
  backupFiles: {
    text: '备件信息审核',
    // openBackupFiles is declared further down; that works because it is looked up on the press,
    // not while this table is built.
    open: ({ contract, fwStatus }) => openBackupFiles(contract, { fwStatus }),
  },
  review: { text: '审核', open: (props) => openReview(props.contract, props) },
  collect: { text: '收代理费', open: collect },
  collectRest: {
    text: '继续收款',
    open: collect,
    look: { line: true, textStyle: { color: TEXT_COLOR.TEXT_E64340_COLOR } },
  },
  receipts: {
    text: '查看收款记录',
    open: ({ contract: { contractId } }) => NavigationService.goPage({ contractId }, 'ContractFeeLook'),
  },
  signing: { text: '签署进度', open: ({ onSigning }) => onSigning() },
};

/** The papers of a rental's parties; `type` "查看" only shows them. */
export const openBackupFiles = (contract: ContractDetailRecord, more: { fwStatus?: string; type?: string }) =>
  NavigationService.goPage(
    { itemDataList: contract, contractType: contract.business === '租赁', ...more },
    'AttachmentInfo',
  );

/** What can be done with a contract, side by side. */
export const ActionBar = (props: Props) =>
  props.actions.map((action) => {
    const { text, open, look } = entries[action];
    // The look is spread before textStyle, so its color isn't lost but merged after the size. With
    // three actions the text is 28, from four on 24, to fit side by side.
    return (
      <Button
        key={action}
        type="primary"
        text={text}
        onPress={() => open(props)}
        {...look}
        style={styles.button}
        textStyle={[props.actions.length > 3 ? styles.smallText : styles.text, look?.textStyle]}
      />
    );
  });

const styles = StyleSheet.create({
  button: { flex: 1, width: 'auto' },
  text: { fontSize: setSpText(28) },
  smallText: { fontSize: setSpText(24) },
});
