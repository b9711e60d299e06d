/*
 * A button that leads through a chain of steps: a calendar sheet for the day, a picker for the
 * minute, a confirmation, and then the call that sets the contract to signed. Only the day is kept
 * in state; the time is handed from step to step. The limits are applied twice: hoursOf narrows
 * what the picker offers, and refusalOf checks the finished text against a newer clock reading.
 */
import dayjs from 'dayjs';
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Dialog } from '@/component/PQComponent/Dialog';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { Toast } from '@/component/PQComponent/Toast';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { dateColumns, partsOf } from '@/component/shared/pickers/dateColumns';
import { MonthCalendar } from '@/component/shared/pickers/MonthCalendar';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { scaleSize } from '@/core/metrics';
import { contractApi } from '@/services/contractService';
import { hoursOf, refusalOf } from './signingTime';

interface Props {
  contractId: string;
  /** When it was sealed last; empty when it was not. */
  earliest: string;
  onSigned: () => void;
}

/**
 * Has the same layout as `earliest`, so the two can be compared as plain text. It is called anew
 * at each step because time goes on while the sheet and the picker are open.
 */
const clock = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Asks when both parties have signed on paper: first the day, then the time. */
export function SigningTimeButton({ contractId, earliest, onSigned }: Props) {
  const { pick } = usePickers();
  const [isOpen, setOpen] = useState(false);
  const [chosenDay, chooseDay] = useState('');
  const today = clock().slice(0, 10);
  // Until a day is pressed, today stands, so confirming the sheet at once is a valid choice.
  const day = chosenDay || today;

  const submit = async (signTime: string) => {
    try {
      await contractApi.changeContractStatus({ contractId, signTime, orderStatus: CONTRACT_STATUS.signed });
      Toast.show('操作成功');
    } catch {
      // Though the answer was lost, the time may be there.
    }
    // Runs after a failed call too, so the parent hears of each attempt; only the toast is kept
    // for success.
    onSigned();
  };

  const pickTime = async () => {
    setOpen(false);
    // With `earliest` at 2026-03-02 09:30:40, that day gives 09:30 to 23:59, while today ends at
    // the present minute.
    const { from, to } = hoursOf(day, { earliest, now: clock() });
    const columns = dateColumns(from, to, 'minute');
    const choice = await pick({
      title: '选择签约时间',
      // The column builder works on whole dates, so the parts of the day go in front of what is
      // chosen, and the three date columns are cut off again. What stays are hours and minutes,
      // still limited by the full date.
      data: (chosen) => columns([...partsOf(day), ...chosen]).slice(3),
      selected: partsOf(clock().slice(11, 16)),
    });
    if (!choice) return;
    // The picker knows no seconds, so they are set to 00. Choosing 09:30 when the seal came at
    // 09:30:40 gives 09:30:00, which the picker offers but the check below refuses.
    const signTime = `${day} ${choice.values.join(':')}:00`;
    const refusal = refusalOf(signTime, { earliest, now: clock() });
    if (refusal) return Toast.show(refusal);
    Dialog.show({
      type: 'confirm',
      title: '确认提交签约时间?',
      content: signTime,
      confirmAfterClose: true,
      onConfirm: () => submit(signTime),
    });
  };

  return (
    <>
      <Button
        type="primary"
        line
        icon={Clock}
        text="上传双方签字合同"
        onPress={() => setOpen(true)}
        style={styles.button}
        iconStyle={styles.icon}
      />
      <PQModalBox
        isOpen={isOpen}
        onClosed={() => setOpen(false)}
        position="bottom"
        entry="bottom"
        coverScreen
        style={styles.sheet}
        hasFooter
        hasReset={false}
        onConfirm={pickTime}
        contentView={
          <>
            <DividerLine />
            <MonthCalendar
              range={[day]}
              minDate={earliest.slice(0, 10) || undefined}
              maxDate={today}
              onDayPress={chooseDay}
            />
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 'auto' },
  icon: { marginRight: scaleSize(12) },
  sheet: { height: scaleSize(824) },
});
