/*
 * Loads a company's details and its accounts side by side and lets the owner confirm both with one
 * button. The list row from the params is laid under the loaded details, so the page can tell at
 * once whether the company is confirmed already. After a confirmation an event makes the company
 * list load anew.
 */
import Check from 'lucide-react-native/icons/check';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { isRefusal } from '@/core/http/request';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { companyConfirmationApi, type OwnedCompany } from '@/services/companyConfirmationService';
import { accountsWithCodes } from '@/services/expansionService';
import { hasConfirmed } from '../parts/states';
import { CompanyAccounts } from './CompanyAccounts';
import { OwnedCompanyFacts } from './OwnedCompanyFacts';
import { SlidingNotice } from './SlidingNotice';

/**
 * A page size large enough to ask for the accounts in one go: page 1 is the only one requested.
 */
const ALL = 999;

/** What was entered about a company, for its owner to confirm: above all the accounts that his money goes to. */
export default function AuditCompanyDetails({ params }: ScreenProps<{ details: OwnedCompany }>) {
  const { id } = params.details;
  const details = useLoad(() => companyConfirmationApi.getCompanyDetails(id), [id]);
  const accounts = useLoad(async () => {
    const reply = await companyConfirmationApi.getCompanyAccount({ companyId: id, page: 1, size: ALL });
    // The empty array counts as loaded in hasRead, so a company without accounts can still be
    // confirmed.
    return accountsWithCodes(reply?.data) ?? [];
  }, [id]);
  const [isSending, send] = useSend();

  // Loaded values win over those of the row. Until they arrive, spreading undefined adds nothing
  // and the row stands alone.
  const company = { ...params.details, ...details.data };
  // Nobody can confirm before both parts have arrived, as either may hold the mistake.
  const hasRead = Boolean(details.data && accounts.data);
  // A refusal by the server loads details and accounts again, so that he sees what he would now
  // confirm; other errors leave the page as it is.
  const pass = () =>
    send(() => companyConfirmationApi.confirmCompanyInfo(id, true), {
      doneText: '操作成功',
      tell: () => events.emit('refreshCompanyList'),
      // It was corrected while he read it.
      failed: (error) => isRefusal(error) && Promise.all([details.reload(), accounts.reload()]),
    });
  const mainButton = hasConfirmed(company)
    ? undefined
    : ({ text: '通过', type: 'success', icon: Check, onPress: pass, disabled: !hasRead || isSending } as const);
  // Takes the same button as the page does, so the room under the list goes when the button goes.
  const paddingBottom = useRoomBelow({ mainButton }, true);

  return (
    <Page title="公司信息" mainButton={mainButton}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]} showsVerticalScrollIndicator={false}>
        <CompanyAccounts load={accounts} />
        <LoadedCard title="公司信息" load={details}>
          {() => <OwnedCompanyFacts company={company} />}
        </LoadedCard>
      </ScrollView>
      {!hasConfirmed(company) && <SlidingNotice isMoving={details.data !== undefined} />}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: scaleSize(16), paddingTop: scaleSize(16) } });
