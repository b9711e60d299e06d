/*
 * Shows one company with its state and its tabs, and offers what the viewer may do with it: pass
 * or reject it, or hand it in again after a refusal. Only the id comes from the opener; state and
 * rights are judged by the loaded record. Each decision made here is followed by a new load, and
 * an event renews the company list if it went through.
 */
import Phone from 'lucide-react-native/icons/phone';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { ApprovalStatus } from '@/component/shared/approval/ApprovalDetailPage';
import { companyTabs } from '@/component/shared/companies/companyTabs';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { type CompanyRecord, expansionApi } from '@/services/expansionService';
import { callSpecialist } from '../parts/callSpecialist';
import { mayExamine } from '../parts/mayExamine';
import { RejectionSummary } from '../parts/RejectionSummary';
import { companyStateEnum, PASSED, REFUSED, stateIn } from '../parts/states';
import { useIsSpecialist } from '../parts/useIsSpecialist';

/** A company that joins the network: what was entered about it, and whether it may join. */
export default function CompanyDetails({ params }: ScreenProps<{ details: { id: string } }>) {
  const { id } = params.details;
  const isSpecialist = useIsSpecialist();
  const load = useLoad(() => expansionApi.getCompanyDetails(id), [id]);
  // Lets other pages that change this company have it loaded again here.
  useEvent('refreshOrgCompanyDetails', load.reload);
  const [, run] = useBusy();
  // Undefined until the first load is done; until then there is no phone icon and no button to
  // hand in again.
  const company = load.data;
  // The head corrects what he has handed in himself.
  const mayCorrect = isSpecialist || (company?.expandPhone && company.expandPhone === AppStorage.get('CellPhone'));
  // Only a refused company can be handed in again, by a specialist or by the one whose phone
  // number it carries. That number must be filled in before it is compared, or a record without
  // one could match a user without one.
  const canResubmit = company?.auditStatus === REFUSED && mayCorrect;

  const pass = async () => {
    try {
      // When this throws, the toast and the event are skipped, so the list is renewed only after a
      // real change.
      await expansionApi.auditCompanyInfo({ id, auditStatus: PASSED }, true);
      Toast.show('操作成功');
      events.emit('refreshOrgCompanyList');
    } catch {
      // Somebody else may have decided meanwhile, which the record tells.
    }
    // Runs after success and failure alike, so the buttons follow the state that the server now
    // holds. Awaiting it keeps run going until the record is fresh.
    await load.reload();
  };

  return (
    <View style={styles.screen}>
      <Page
        title="公司信息"
        {...(company && {
          rightIcon: Phone,
          rightIconLabel: '联系拓展专员',
          // This arrow is made only when company is there, so expandPhone can be read without a
          // check.
          rightClick: () => callSpecialist(company.expandPhone),
        })}
        {...(canResubmit && {
          mainButton: {
            text: '重新提交',
            // Passes the whole record along, whereas a new company opens the same screen with an
            // empty object.
            onPress: () => NavigationService.goPage({ companyDetails: company }, 'AddCompanyInfo'),
          },
        })}
      >
        <LoadedRecord load={load} skeleton="LcertificateDetail">
          {(record) => <Company company={record} hasFooter={canResubmit || mayExamine(record)} />}
        </LoadedRecord>
      </Page>
      <ApprovalActionBar
        canExamine={company && mayExamine(company)}
        onPressReject={() => NavigationService.goPage({ details: { id }, type: 'company' }, 'OrgAuditReject')}
        onPressPass={() => surroundings.ask('请确认是否审核通过', () => run(pass))}
      />
    </View>
  );
}

/**
 * Draws the loaded record. Whether a footer exists is decided outside, since the buttons stand in
 * the page and in the bar beside it, not in here.
 */
function Company({ company, hasFooter }: { company: CompanyRecord; hasFooter: boolean }) {
  // Either footer covers the end of the content, so each tab's own scroller gets this room below
  // it; without it the last lines couldn't be scrolled into sight.
  const paddingBottom = useRoomBelow({ footer: hasFooter }, true);
  // One lookup gives words and colour. A state without a colour passes an empty string on, as the
  // status wants text there.
  const { name, color } = stateIn(companyStateEnum, company.auditStatus);
  return (
    <>
      <ApprovalStatus record={{ statusValue: name, statusColor: color ?? '' }} />
      {company.auditStatus === REFUSED && <RejectionSummary logList={company.logList} />}
      <View style={styles.gap} />
      <CaptionedPager
        pages={companyTabs(company, { isOneAlbum: true }).map(({ title, content }) => ({
          key: title,
          content: (
            <ScrollView
              contentContainerStyle={[styles.content, { paddingBottom }]}
              showsVerticalScrollIndicator={false}
            >
              {content}
            </ScrollView>
          ),
        }))}
      />
    </>
  );
}

/**
 * The screen must fill the height, because it holds both the page and the action bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  gap: { height: scaleSize(16) },
  content: { gap: scaleSize(16), paddingTop: scaleSize(16) },
});
