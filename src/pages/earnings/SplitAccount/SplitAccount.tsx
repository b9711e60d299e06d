/*
 * Lists what the user earns, below a banner for his real name and a panel of totals. `kind`,
 * `status` and `search` steer the page: they stand among the dependencies of all three loads, so a
 * change of one renews the banner, the totals and the list together. The bar that sets them is
 * handed to the list as its sticky part, while banner and totals go in as the header.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { SplitAccountService } from '@/services/partnerService';
import { openCustomer } from '../parts/openCustomer';
import { ProgrammeList } from '../parts/ProgrammeList';
import { SplitGuestRow, SplitHouseRow } from '../parts/SplitRow';
import { SplitTotalsPanel } from '../parts/SplitTotalsPanel';
import { ALL_STATES, splitKinds } from '../parts/splitStates';
import { useSearches } from '../parts/useSearches';
import { RealNameBanner } from './RealNameBanner';
import { SplitBar } from './SplitBar';
import { useKeptRealName } from './useKeptRealName';

/** What the user earns through all his partners. */
export default function SplitAccount() {
  // A position in `splitKinds`, not a key.
  const [kind, setKind] = useState(0);
  const [status, setStatus] = useState(ALL_STATES);
  const searches = useSearches(kind);
  const search = searches.appliedTo(kind);
  // Goes into the request and also chooses the row: 'guest' draws customers, who can be opened,
  // and other keys draw houses. It follows from `kind`, so it need not stand among the
  // dependencies.
  const profitType = splitKinds[kind].key;

  const realName = useKeptRealName([kind, status, search]);
  // The request carries no filter; a change of filter merely fetches the totals again.
  const summary = useLoad(() => SplitAccountService.splitAccountStatistics(), [kind, status, search], {
    keepsData: true,
  });
  const list = usePagedList(
    (page) => SplitAccountService.splitAccountList({ page, size: 10, search: search.text, profitType, status }),
    [kind, status, search],
  );
  // Takes the place of the list's own `refresh`, because it stands after the spread in `{ ...list,
  // refresh }`. Without it, a refresh would renew the rows but leave the banner and the totals
  // above them as they were.
  const refresh = () => {
    realName.reload();
    summary.reload();
    list.refresh();
  };

  return (
    <Page title="全员分账">
      <ProgrammeList
        list={{ ...list, refresh }}
        skeleton="list"
        header={
          <>
            <RealNameBanner status={realName.status} onChange={realName.reload} />
            <View style={styles.totals}>
              <SplitTotalsPanel summary={summary.data} missing="-" />
            </View>
          </>
        }
        sticky={
          <SplitBar kind={kind} onKindChange={setKind} status={status} onStatusChange={setStatus} searches={searches} />
        }
        renderItem={(split) =>
          profitType === 'guest' ? (
            <SplitGuestRow split={split} hasPhone onPress={() => openCustomer(split.customId ?? '')} />
          ) : (
            <SplitHouseRow split={split} />
          )
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  totals: { marginBottom: scaleSize(16), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
});
