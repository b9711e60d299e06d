/*
 * Shows the page of one person, with additions for the user himself. The record, the state of the
 * web shop and the work card load side by side, each under the same id; the user's own
 * qualification and counts are asked for only on his own page. The event `refreshUserInfo` reloads
 * what may have changed. The card button gathers the record, the workplace and the shop, waiting
 * for the shop if need be, and passes them to the share page.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useContact } from '@/component/shared/organization/useContact';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { isCounted } from '@/component/shared/work/isCounted';
import { useWorkCard } from '@/component/shared/work/useWorkCard';
import { WorkCard } from '@/component/shared/work/WorkCard';
import { WorkCounts } from '@/component/shared/work/WorkCounts';
import { AppLinkRouter } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import { accountService } from '@/services/accountService';
import { onlineShopApi } from '@/services/onlineShopService';
import { personalCenterApi } from '@/services/personalCenterService';
import { qualificationApi } from '@/services/qualificationService';
import { AgentHead } from './AgentHead';
import { loadAgent, workplaceOf } from './agent';

interface Params {
  Id: string;
  /** What the opener knows of his web shop; the page asks for itself. */
  shopStatus?: boolean;
}

/**
 * The badge is shown at this status of the qualification and at no other.
 */
const QUALIFIED = 3;

/** The page of a colleague, or the user's own. */
export default function BusinessCard({ params }: ScreenProps<Params>) {
  // The key makes React build the page anew for another id, so no state of the person shown before
  // is carried over.
  return <AgentPage key={params.Id} {...params} />;
}

function AgentPage({ Id, shopStatus = false }: Params) {
  const isSelf = isSameId(Id, AppStorage.get('Id'));
  // Falls back to an empty object where nothing is stored; the flag is then undefined and no badge
  // is shown.
  const { qualification: showsQualification } = AppStorage.get('Authenticate') ?? {};
  const agent = useLoad(() => loadAgent(Id, isSelf), [Id]);
  const loadShop = async () => {
    const found = await onlineShopApi.getOnlineAllShopStatus(Id);
    // Number() lets both 1 and "1" count as open. Without an answer it yields NaN, so the status
    // is false and the id undefined.
    return { shopStatus: Number(found?.status) === 1, shopId: found?.shopId };
  };
  const shop = useLoad(loadShop, [Id]);
  // Held back for a colleague, whose qualification comes with his record, and wherever the flag is
  // off.
  const own = useLoad(() => qualificationApi.getQualificationDetail(), [], {
    isWaiting: !isSelf || !showsQualification,
  });
  const work = useWorkCard(Id);
  // Without a `call` the main button offers the questionnaire instead.
  const { call } = useContact({ userId: Id }, { needsDialler: true });
  const [, run] = useBusy();
  const isOpen = useIsOpen();
  // The own qualification is reloaded under the same condition that let it load in the first
  // place.
  useEvent('refreshUserInfo', () => {
    agent.reload();
    if (isSelf && showsQualification) own.reload();
  });

  const record = agent.data;
  // Undefined while its source is loading, so the badge appears only once the status is known.
  const licence = isSelf ? own.data : record?.qualification;
  /** The card waits for the shop, or it would go out without its code; who cannot know it still has a card. */
  const openCard = () =>
    run(async () => {
      // A shop already loaded is used at once. Otherwise it is asked for again behind the loading
      // sign, and if that fails, the status known to the opener goes along without a shop id.
      const found = shop.data ?? (await Loading.during(loadShop()).catch(() => ({ shopStatus })));
      // Checked after the wait: the user may have left meanwhile, and the share page would then
      // open over some other page.
      if (!record || !isOpen()) return;
      NavigationService.goPage(
        {
          data: record,
          isSelf,
          ...workplaceOf(record, isSelf),
          roleName: record.roleName ?? '',
          ...found,
        },
        'BusinessCardShare',
      );
    });

  return (
    <Page
      title="个人主页"
      scroll
      style={styles.page}
      footer={<Button line text="名片" disabled={!record} onPress={openCard} style={styles.card} />}
      mainButton={
        call
          ? { text: '电话', onPress: call }
          : { text: '调查问卷', onPress: () => AppLinkRouter.openUniApp('tools-mini', {}) }
      }
    >
      <AgentHead
        id={Id}
        isSelf={isSelf}
        load={agent}
        isQualified={Boolean(showsQualification) && licence?.status === QUALIFIED}
      />
      {isSelf && <OwnCounts id={Id} />}
      <WorkCard work={work} details={{ isSelf, userName: record?.userName ?? '', Id }} />
    </Page>
  );
}

/**
 * A component of its own, so that its two loads run only when the user looks at his own page.
 */
function OwnCounts({ id }: { id: string }) {
  const credit = useLoad(() => accountService.getUserCreditScore(id), [id]);
  // Without permission to count, the request is held back and the row gets no counts.
  const counts = useLoad(() => personalCenterApi.getSomeMyData(), [], { isWaiting: !isCounted() });
  // Only the score is reloaded on this event; the counts keep the values they had.
  useEvent('refreshUserInfo', credit.reload);
  return (
    <View style={styles.counts}>
      <WorkCounts counts={counts.data} creditScore={credit.data?.creditScore} creditName="信用分·奖惩" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(20), padding: scaleSize(24) },
  card: { width: scaleSize(220) },
  counts: { padding: scaleSize(24), borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
});
