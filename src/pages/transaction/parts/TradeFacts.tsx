/*
 * Turns the record of an order into a column of labelled lines and lays a stamp over its lower
 * right corner that tells whether all payments have come in. The rights kept in `AppStorage`, the
 * role of the user and the status of the order decide which lines can be pressed. Changing the
 * appraisal runs through a dialog mounted beside the lines and opened by its ref.
 */
import Copy from 'lucide-react-native/icons/copy';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cell, type CellProps } from '@/component/PQComponent/Cell';
import type { DialogHandle } from '@/component/PQComponent/Dialog';
import { copyText } from '@/component/shared/contact/copyText';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { numberWithComma } from '@/core/utils/money';
import { WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantInfo } from '@/services/warrantRecords';
import { AppraisalDialog } from './AppraisalDialog';
import { isOfficer } from './isOfficer';

/**
 * `info` may be absent; the lines then stand with "-" or their own fallback text, and no dialog is
 * mounted.
 */
interface Props {
  info?: WarrantInfo;
  houseId?: string;
  /** 0 when the order was opened among those in progress. */
  typeIndex?: number;
}

const RENTAL = 2;

/** Numbers, dates and appraisal of an order. */
export function TradeFacts({ info, houseId, typeIndex }: Props) {
  // Filled only while the dialog is mounted, which needs `info`.
  const appraisal = useRef<DialogHandle>(null);
  const rights = AppStorage.get('Authenticate') ?? {};
  const { warrantNo, contractNo, houseAppraisal } = info ?? {};
  // An absent `typeIndex` counts as not open, since only exactly 0 passes. The same test chooses
  // the text for an appraisal of zero or none: "0" for an order in progress, "未填写" otherwise.
  const isOpen = typeIndex === 0 && !isCode(info?.warrantStatus, WARRANT_STEP.closing);
  const mayAppraise = Boolean(rights.evaluationofproperty) && isOpen;

  // Ids that are missing go along as an empty string or undefined; only a rental contract gets a
  // text in `contractType`. The press is offered to officers alone.
  const openContract = () =>
    NavigationService.goPage(
      {
        id: info?.contractId ?? '',
        HouseId: houseId,
        contractType: isCode(info?.contractType, RENTAL) ? '租赁' : '',
        whichPageFrom: 1,
      },
      'LContractDetail',
    );

  return (
    <View>
      <Fact
        title="交易编号:"
        content={warrantNo}
        icon={Copy}
        iconLabel="复制交易编号"
        onIconPress={() => copyText(warrantNo)}
      />
      <Fact
        title="合同编号:"
        content={contractNo}
        icon={Copy}
        iconLabel="复制合同编号"
        onIconPress={() => copyText(contractNo)}
        {...(isOfficer() && { onPress: openContract, contentTextStyle: styles.link })}
      />
      <Fact title="交易产品:" content={info?.warrantTypeDesc} />
      <Fact
        title="房屋估价:"
        content={Number(houseAppraisal) ? `${numberWithComma(houseAppraisal)}元` : typeIndex === 0 ? '0' : '未填写'}
        {...(mayAppraise && {
          icon: SquarePen,
          iconLabel: '修改房屋估价',
          // The optional call makes a press without a mounted dialog do nothing.
          onIconPress: () => appraisal.current?.open(),
        })}
      />
      <Fact title="签约日期:" content={info?.contractSignTime} />
      <Fact title="托管时间:" content={info?.fundTrusteeshipTime} />
      <ReviewStamp
        {...(info?.isAllPayDesc === '已收齐'
          ? { text: '已收齐' }
          : { text: '未收齐', color: TEXT_COLOR.TEXT_E64340_COLOR })}
        style={styles.stamp}
      />
      {info && <AppraisalDialog ref={appraisal} order={info} />}
    </View>
  );
}

/**
 * Content and style come after the spread, so a style given by a caller would be lost. The text
 * "0" is truthy and stays, while an empty string becomes "-".
 */
const Fact = ({ content, ...cell }: CellProps) => <Cell {...cell} content={content || '-'} style={styles.row} />;

const styles = StyleSheet.create({
  row: { marginVertical: scaleSize(6) },
  link: { color: TEXT_COLOR.THEME },
  stamp: { position: 'absolute', right: 0, bottom: -scaleSize(24) },
});
