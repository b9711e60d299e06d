/*
 * Draws the information tab of a subscription: its status, the report it belongs to, the unit, the
 * money and the photos of its papers. Whether `amounts` is given decides the layout: with it the
 * commission and income become inputs in a card of their own, without it they are read-only rows
 * as far as the role may see them. The component keeps no state; each input reports its change
 * through `onChange` and shows what comes back in `amounts`.
 */
import { ScrollView } from 'react-native';
import { NumberRow } from '@/component/shared/forms/entryRows';
import { PaperPictures } from '@/component/shared/newHomes/PaperPictures';
import { Decision, RecordCard, recordStyles, StatusLine } from '@/component/shared/newHomes/recordCards';
import { seesCommission, seesIncome } from '@/core/subscriptionAmounts';
import { reportDeclarationColor, showDeclarationStatus } from '@/core/utils/statusDictionaries';
import type { SubscriptionDetail } from '@/services/newHomeTakeLookRecords';
import { ReportFieldRows } from '../parts/ReportFieldRows';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import type { ReportDetailField } from '../parts/reportFields';
import { papers, photosOf } from './subscriptionForm';

/**
 * Texts rather than numbers, since they are bound to inputs; '' stands for an amount not filled
 * in.
 */
export interface Amounts {
  commission: string;
  companyIncome: string;
}

interface Props {
  record: SubscriptionDetail;
  role: string;
  /** Offered while the subscription itself can no longer be changed. */
  showsNumber: boolean;
  /** To be filled in by the staff; else they are only shown. */
  amounts?: Amounts;
  /**
   * Gets just the field that changed, so the receiver has to merge it with the other one.
   */
  onChange: (changed: Partial<Amounts>) => void;
}

/** What was bought, for how much, with its papers. */
export function SubscriptionInformation({ record, role, showsNumber, amounts, onChange }: Props) {
  const { status, subscribeNum, attachmentList } = record;
  // Status 1 means sent back here and 3 invalid, unlike a take-look, where 1 means passed; the two
  // must not share a mapping. The income is marked as required for BD alone, which matches the
  // check in `missingToPass`.
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={recordStyles.page}>
      <StatusLine status={showDeclarationStatus(status)} color={reportDeclarationColor(status)} />
      <RecordCard title="报备信息">
        {showsNumber && (
          <ReportFieldRows fields={[{ fieldName: '认购编号', fieldValue: subscribeNum, showCopyIcon: true }]} />
        )}
        {record.reportId && <ReportInfoCard reportId={record.reportId} changeReportName />}
        <Decision record={record} outcome={status === 1 ? 'sentBack' : status === 3 ? 'invalid' : undefined} />
      </RecordCard>
      <RecordCard title="认购信息">
        <ReportFieldRows fields={unitFields(record)} />
        {!amounts && <ReportFieldRows fields={amountFields(record, role)} />}
        <ReportFieldRows
          fields={[
            { fieldName: '成交GMV', fieldValue: withUnit(record.money, '元') },
            { fieldName: '认购时间', fieldValue: record.subscribeTime },
          ]}
        />
        {papers.map(({ type, name }) => (
          <PaperPictures key={type} title={name} photos={photosOf(attachmentList, type)} />
        ))}
      </RecordCard>
      {amounts && (
        <RecordCard title="佣金与收入">
          <NumberRow
            title="成交佣金"
            required
            rightText="元"
            value={amounts.commission}
            onChangeText={(commission) => onChange({ commission })}
          />
          <NumberRow
            title="公司收入"
            required={role === 'BD'}
            rightText="元"
            value={amounts.companyIncome}
            onChangeText={(companyIncome) => onChange({ companyIncome })}
            border={false}
          />
        </RecordCard>
      )}
    </ScrollView>
  );
}

/** Nothing is as good as unknown. */
const withUnit = (value: number | string | undefined, unit: string) => (Number(value) ? `${value}${unit}` : '');

/**
 * An area of 108 is shown as '108m²'; 0 or a missing area leaves the value blank but keeps the
 * row.
 */
const unitFields = (record: SubscriptionDetail): ReportDetailField[] => [
  { fieldName: '楼栋', fieldValue: record.block },
  { fieldName: '单元', fieldValue: record.blockCell },
  { fieldName: '楼层', fieldValue: record.floor },
  { fieldName: '房间号', fieldValue: record.roomNumber },
  { fieldName: '建筑面积', fieldValue: withUnit(record.buildingArea, 'm²') },
];

/**
 * A role that may not see an amount gets no row at all, whereas an unknown amount gives a row with
 * a blank value. The commission depends on the status as well, the income on the role alone.
 */
const amountFields = (record: SubscriptionDetail, role: string): ReportDetailField[] => {
  const { status, commission, companyIncome } = record;
  return [
    ...(seesCommission(role, status) ? [{ fieldName: '成交佣金', fieldValue: withUnit(commission, '元') }] : []),
    ...(seesIncome(role) ? [{ fieldName: '公司收入', fieldValue: withUnit(companyIncome, '元') }] : []),
  ];
};
