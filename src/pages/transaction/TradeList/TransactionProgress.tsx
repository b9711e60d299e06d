/*
 * Shows the transfer as a list of steps and lets its officer complete the one that waits.
 * `useProgress` supplies the steps, the waiting state and whether the fee is paid; from these each
 * row learns whether it is next and what it offers. A completion goes from the button through a
 * confirming dialog to the server, then the flow is reloaded so the next step takes over.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '@/component/PQComponent/Dialog';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { WARRANT_STEP } from '@/core/warrantSteps';
import type { WarrantInfo, WarrantState } from '@/services/warrantRecords';
import { warrantApi } from '@/services/warrantService';
import { isOfficer } from '../parts/isOfficer';
import { ProgressStep } from './ProgressStep';
import type { ProcessStep } from './processSteps';
import { useProgress } from './useProgress';

/** What still shows of the step before the one that waits. */
const ABOVE_WAITING = scaleSize(120);

/**
 * The signing result has a status of its own but no row of its own: it belongs to the signing
 * step. That is why `isOfStep` maps it to `signing` before comparing, and does so as text, so that
 * a number 3 and a string "3" would match.
 */
const { signing, signingResult, transfer, closing } = WARRANT_STEP;

/** Whether a state is shown in the line of a step. */
const isOfStep = ({ status }: WarrantState, { index }: ProcessStep) =>
  String(status === signingResult ? signing : status) === String(index);

/** Nothing waits any more once the closing itself shows. */
const isOver = ({ status, isShow }: WarrantState) => status === closing && isShow;

/** The steps of a transfer. Its officer completes the one that waits and notes what must be brought. */
export function TransactionProgress({ info: { warrantId, contractStatus } }: { info: WarrantInfo }) {
  const { progress, reloadFlow } = useProgress(warrantId);
  const [isBusy, run] = useBusy();
  const scroller = useRef<ScrollView>(null);
  // Refs rather than state, since remembering the jump should not cause another render.
  const isPlaced = useRef(false);
  const roomBelow = useRoomBelow({}, true);
  // Both are needed for any change: the user is an officer and the contract is not closed. Others
  // see the same steps without a completion button and with materials they can only read.
  const mayLead = isOfficer() && !isCode(contractStatus, CONTRACT_STATUS.closed);

  /** A long way may lie behind the step that waits when the tab opens; later the list keeps its place. */
  const showWaiting = (top: number) => {
    // The row reports its position on every layout change, for instance when its text grows, or
    // when another step becomes the waiting one. Only the first report scrolls; later ones would
    // pull the list away from under the reader.
    if (!isPlaced.current) scroller.current?.scrollTo({ y: top - ABOVE_WAITING, animated: false });
    isPlaced.current = true;
  };

  const changeWarrantStatusNew = async (warrantStatus: number) => {
    try {
      await warrantApi.changeWarrantStatusNew({ warrantStatus, warrantId });
    } catch {
      // After a failed call the steps stay as they are: no event is sent and the flow is not
      // reloaded.
      return;
    }
    // Closing ends the transfer, so pages outside this tab are told as well; `TradeDetail` listens
    // for the second event and loads its order again.
    if (warrantStatus === closing) {
      events.emit('refreshWarrantList');
      events.emit('refreshTransactionDetail');
    }
    await reloadFlow();
  };
  // The status is fixed when the button is tapped, so the dialog confirms the step it names even
  // if the flow changes meanwhile.
  const confirm = (name: string, status: number) =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: `确认“${name}”已完成？`,
      confirmAfterClose: true,
      onConfirm: () => void run(() => changeWarrantStatusNew(status)),
    });

  /** For the step that the officer may complete now. */
  const completionOf = (step: ProcessStep, waiting: WarrantState, isAllPay: boolean) => {
    const { status } = waiting;
    // Only the transfer and the closing wait for the fee. With it unpaid, their button is disabled
    // and the note says why; earlier steps can be completed regardless.
    const needsMoney = (status === transfer || status === closing) && !isAllPay;
    // While the result is awaited, the dialog names the result rather than the signing, falling
    // back to the step's name if it has none.
    const name = status === signingResult ? (step.registrationResultsName ?? step.name) : step.name;
    return {
      note: needsMoney ? '代理费收齐后可确认' : undefined,
      isEnabled: !needsMoney && !isBusy,
      onPress: () => confirm(name, status),
    };
  };

  return (
    <LoadedRecord load={progress} skeleton="smallList">
      {({ processList, waiting, isAllPay }) => {
        // Applies to the whole list: materials can be written for any step while it holds, but the
        // completion button also needs `isNext`. Once the closing shows as done, both are gone.
        const isOpen = mayLead && waiting !== undefined && !isOver(waiting);
        return (
          <ScrollView ref={scroller} contentContainerStyle={{ paddingBottom: roomBelow }}>
            <View style={styles.steps}>
              {processList.map((step, place) => {
                // Does not depend on the user's role, so everyone's list opens at the waiting
                // step.
                const isNext = waiting !== undefined && isOfStep(waiting, step);
                return (
                  <ProgressStep
                    key={step.index}
                    step={step}
                    isLast={place === processList.length - 1}
                    warrantId={warrantId}
                    isWritable={isOpen}
                    openText={waiting?.desc}
                    onPlace={isNext ? showWaiting : undefined}
                    completion={isOpen && isNext ? completionOf(step, waiting, isAllPay) : undefined}
                  />
                );
              })}
            </View>
          </ScrollView>
        );
      }}
    </LoadedRecord>
  );
}

const styles = StyleSheet.create({
  steps: {
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
