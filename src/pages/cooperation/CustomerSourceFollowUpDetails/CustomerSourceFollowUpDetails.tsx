/*
 * Shows a pushed customer's basic data above a timeline of his follow-ups, with actions to call
 * him or write a new entry. The customer comes complete in the parameters and is not fetched
 * again; only the follow-ups are loaded, by his `pushId`. An event makes them load anew. Each
 * record is drawn together with the one before it, so the order in which the service returns them
 * is the order of the timeline.
 */
import Phone from 'lucide-react-native/icons/phone';
import PhoneOutgoing from 'lucide-react-native/icons/phone-outgoing';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Cell } from '@/component/PQComponent/Cell';
import { callPushedCustomer } from '@/component/shared/contact/callPushedCustomer';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { type PushedFollowUp, pushedCustomerApi } from '@/services/pushedCustomerService';
import { demandsOf, type GroupedCustomer, MISSING, pushDay } from '../parts/pushedCustomers';

/** A customer from a live stream, with everything that was done about him. */
export default function CustomerSourceFollowUpDetails({
  params: { customerDetails: customer },
}: ScreenProps<{ customerDetails: GroupedCustomer }>) {
  const { pushId = '' } = customer;
  // Tied to `pushId`, so another customer in the parameters brings his own records.
  const load = useLoad(() => pushedCustomerApi.getCustomerSourceFollowUpList({ pushId }), [pushId]);
  // Anything that changes the follow-ups elsewhere can emit this event to have them fetched again.
  // The basic data stays as it was passed in.
  useEvent('refreshCustomerSourceFollowUpInfo', load.reload);

  return (
    <Page
      title="客源跟进详情"
      scroll
      style={styles.body}
      footer={
        <Button
          type="primary"
          line
          text="写跟进"
          style={styles.button}
          onPress={() => NavigationService.goPage({ customerDetail: customer }, 'EditCustomerFollowUp')}
        />
      }
      mainButton={{ text: '打电话', onPress: () => callPushedCustomer(customer) }}
    >
      <BasicCard customer={customer} />
      <LoadedCard title="跟进记录" load={load}>
        {(records) =>
          records.length ? (
            records.map((record, index) => (
              <FollowUp
                key={index}
                record={record}
                previous={records[index - 1]}
                isLast={index === records.length - 1}
              />
            ))
          ) : (
            <EmptyStates Type="emptyData" _Flex />
          )
        }
      </LoadedCard>
    </Page>
  );
}

/**
 * Fills each gap in the customer's data with MISSING, so a row never disappears for want of a
 * value. The phone row gets its icon and its action only if there is a number; otherwise the
 * spread adds nothing and the row is plain text. Roles come from `roleList`, one row for each,
 * with the names joined by commas.
 */
function BasicCard({ customer }: { customer: GroupedCustomer }) {
  // Kept in a variable because its length decides between the labels and the plain placeholder.
  const demands = demandsOf(customer);
  return (
    <TitledCard title="基本信息">
      <Cell title="姓名:" content={customer.customerName || MISSING} />
      <Cell
        title="手机号码:"
        content={customer.customerPhone || MISSING}
        {...(customer.customerPhone && { icon: Phone, onPress: () => callPushedCustomer(customer) })}
      />
      <Cell
        title="客户需求:"
        content={MISSING}
        contentComponent={demands.length > 0 ? <HouseTypeLabel type={1} labelList={demands} /> : undefined}
      />
      {customer.roleList.map(({ roleType, roleTypeDesc, userNameArr }) => (
        <Cell key={roleType} title={`${roleTypeDesc || '未知'}:`} content={userNameArr.join(',') || MISSING} />
      ))}
      <Cell title="推送人:" content={customer.pushName || MISSING} />
      <Cell title="推送时间:" content={pushDay(customer)} />
      <Cell title="经纪人:" content={customer.brokerName || MISSING} />
      <Cell title="备注:" content={customer.remark || MISSING} numberOfLines={0} />
    </TitledCard>
  );
}

/**
 * A record without a role is looked up as 0, which has no entry here, so the timeline row gets no
 * role.
 */
const roles: Record<number, string | undefined> = { 1: '主播', 2: '副播', 3: '运营' };
/**
 * Picks the icon as well as the word in front of the text, so calls are recognised by the same
 * number in both places.
 */
const CALL = 3;
/**
 * Types 1 and 2 share the pen. A type that is not listed has no icon, which the `undefined` in the
 * type forces the caller to handle.
 */
const kinds: Record<number, typeof Phone | undefined> = { 1: SquarePen, 2: SquarePen, [CALL]: PhoneOutgoing };

/**
 * `previous` is missing for the first record, since there is nothing at index -1.
 */
interface FollowUpProps {
  record: PushedFollowUp;
  previous?: PushedFollowUp;
  isLast: boolean;
}

/**
 * The time is put together from the first ten characters of `followDate` and the separate
 * `followTime`. If the latter is missing, trimming leaves the bare day, and the time format is
 * emptied to match, so no made-up hour is shown.
 */
function FollowUp({ record, previous, isLast }: FollowUpProps) {
  // Undefined for an unknown type, in which case `beside` stays empty.
  const Icon = kinds[record.type];
  /** The day may come with a time of its own. */
  const timeOf = ({ followDate, followTime }: PushedFollowUp) =>
    `${followDate.slice(0, 10)} ${followTime ?? ''}`.trim();
  // The previous record's time is built by the same function, so both times have the same form.
  // The text starts with '[呼出]' for type 3 and '[跟进]' for any other, followed by the content or
  // MISSING.
  return (
    <TimelineRow
      time={timeOf(record)}
      previousTime={previous && timeOf(previous)}
      isLast={isLast}
      dayFormat="YYYY-MM-DD"
      timeFormat={record.followTime ? 'HH:mm' : ''}
      name={record.userName}
      role={roles[record.roleType ?? 0]}
      beside={Icon && <Icon size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />}
      text={`[${record.type === CALL ? '呼出' : '跟进'}]${record.content || MISSING}`}
    />
  );
}

/**
 * `flex: 1` lets the footer's button take the width that is left beside its neighbours.
 */
const styles = StyleSheet.create({
  body: { gap: scaleSize(16) },
  button: { flex: 1 },
});
