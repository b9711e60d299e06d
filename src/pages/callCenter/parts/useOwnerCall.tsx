/*
 * Fetches the number for a clue and then shows the call form in a dialog, and lets pages react
 * once a call was made. A page has to render the returned dialog itself, or open will have nothing
 * to show. The form writes a changed number back into the state kept here.
 */
import { useState } from 'react';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { Loading } from '@/component/shared/overlays/Loading';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ClueAnswerNumber, ClueType } from '@/services/callCenterRecords';
import { clueKinds } from '@/services/clueKinds';
import { OwnerCallForm } from './OwnerCallForm';

/** Runs after each call that is made from the page on show; others come up to date when they show. */
export function useCallEnd(renew: () => unknown) {
  // The event reaches every mounted listener, so the check keeps hidden pages from renewing.
  const isShown = useIsShown();
  useEvent('OwnerCalled', () => isShown && renew());
}

/** Lets the user call the owner of a clue. */
export function useOwnerCall(type: ClueType) {
  const [number, setNumber] = useState<ClueAnswerNumber>();
  const [isOpen, setOpen] = useState(false);
  const [, run] = useBusy();
  const { isOnTop } = useScreen();

  const open = (id: string) =>
    run(async () => {
      // A failed request becomes undefined and opens nothing. The screen is checked only after the
      // wait, because the user may have gone elsewhere by then.
      const found = await Loading.during(clueKinds[type].answerNumber(id).catch(() => undefined));
      if (!found || !isOnTop()) return;
      setNumber(found);
      setOpen(true);
    });

  const dialog = (
    <PQModalBox
      isOpen={isOpen}
      onClosed={() => setOpen(false)}
      coverScreen
      position="center"
      entry="bottom"
      animationDuration={200}
      style={box}
      contentView={number && <OwnerCallForm type={type} number={number} onChange={setNumber} />}
    />
  );
  return { open, dialog };
}

const box = { width: scaleSize(622), alignSelf: 'center', borderRadius: scaleSize(20), overflow: 'hidden' } as const;
