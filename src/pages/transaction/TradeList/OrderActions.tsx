/*
 * Draws the footer buttons of an order and carries out what they stand for. A button either opens
 * the assignment of an officer or completes the current step on the server; which buttons there
 * are, and whether they are enabled, is decided by the caller.
 */
import { StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Button } from '@/component/PQComponent/Button';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantInfo } from '@/services/warrantRecords';
import { warrantApi } from '@/services/warrantService';
import { openAssignment } from '../parts/assignment';
import type { OrderAction } from './offeredActions';
import type { Order } from './useOrder';

interface Props {
  info: WarrantInfo;
  actions: OrderAction[];
  order: Order;
}

export function OrderActions({ info, actions, order: { state, reload } }: Props) {
  const [, run] = useBusy();

  const complete = async () => {
    // Repeats the conditions at the moment of the tap: the state must have loaded and the fee must
    // be marked "YES" as paid in full.
    if (!state || info.isAllPay !== 'YES') return;
    const { status } = state;
    try {
      await warrantApi.transferCompleted({ warrantId: info.warrantId, warrantStatus: status });
    } catch {
      // A failed call ends here, so no list is refreshed, no success is shown and the order is not
      // reloaded.
      return;
    }
    // Only completing the closing step tells the lists to refresh.
    if (status === WARRANT_STEP.closing) events.emit('refreshWarrantList');
    Toast.show('ok');
    await reload();
  };

  return actions.map(({ text, isEnabled, assigns }) => (
    <Button
      key={text}
      type="primary"
      text={text}
      disabled={!isEnabled}
      onPress={() => (assigns ? openAssignment(info) : void run(complete))}
      style={styles.button}
    />
  ));
}

const styles = StyleSheet.create({ button: { flex: 1, width: 'auto' } });
