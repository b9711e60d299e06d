/*
 * Shows the leads held in the store and gives each row its two reactions: calling the partner
 * through a privacy number, and marking the row as too late when its countdown ends.
 */
import { useEffect } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { dialOrShow } from '@/component/shared/contact/dialOrShow';
import { useBusy } from '@/core/hooks/useBusy';
import { customerApi } from '@/services/customerService';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { LeadRow } from './LeadRow';
import { StoredList } from './StoredList';

/**
 * An index into STATES in LeadRow, which fades the row and disables its call button for this
 * state.
 */
const TOO_LATE = 3;

/** Hints of linkage partners, each to be proven before its time is up. */
export function LeadList() {
  const dispatch = useAppDispatch();
  const [, run] = useBusy();
  const rows = useAppSelector(({ customerList }) => customerList.businessListData);
  useEffect(() => {
    dispatch(customerListActions.refreshBusinessList());
  }, [dispatch]);

  const callPartner = (sourceId: string) =>
    run(async () => {
      // A failed request becomes undefined, which keeps it apart from a reply without a number:
      // the first ends silently, the second shows the toast.
      const reply = await customerApi.getBusinessPrivateTel(sourceId).catch(() => undefined);
      // A refusal has been shown.
      if (reply === undefined) return;
      if (!reply?.privacyPhone) return Toast.show('未获取到隐私号');
      await dialOrShow(reply.privacyPhone);
    });

  return (
    <StoredList
      name="leads"
      rows={rows}
      renderItem={(lead, position) => (
        <LeadRow
          lead={lead}
          onCall={() => callPartner(lead.sourceId)}
          onDeadline={() => dispatch(customerListActions.updateBusinessListDataState(position, TOO_LATE))}
        />
      )}
    />
  );
}
