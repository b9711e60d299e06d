/*
 * Shows one company, starting from the row it was opened with and keeping it current. `useCompany`
 * answers the refresh event by fetching the list again and picking out the same company. Card,
 * reason, agreement and main button are all derived from its result, so they change together. The
 * button goes on to the web view with the company's current states.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { latestOnly } from '@/core/latestOnly';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type CompanyCertificate, certificationApi } from '@/services/certificationService';
import { CERTIFIED, nextStepOf, REFUSED } from '../parts/companyStates';
import { FailureReason } from '../parts/FailureReason';
import { Agreement } from './Agreement';
import { CompanyCard } from './CompanyCard';

interface Params {
  companyDetail: { item: CompanyCertificate };
  companyId?: string;
  companyName?: string;
  certStatus?: number;
}

/**
 * The lookup reads a single page of this size; a company that is not on it leaves the shown one in
 * place.
 */
const ALL = 1000;

/** One company: why it was refused, or the agreement by which it signs online, and the step that comes next. */
export default function EnterpriseCertificateDetail({ params: { companyDetail } }: ScreenProps<Params>) {
  const company = useCompany(companyDetail.item);
  const { companyId, companyName, certStatus, authStatus, failReson } = company;
  // Doubles as the button's text and as the sign that there is a step at all: without it the page
  // gets no main button.
  const nextStep = nextStepOf(company);
  const goOn = () =>
    NavigationService.goPage(
      { companyId, companyName, certStatus, authStatus, title: '企业实名认证' },
      'CertificateWebView',
    );

  return (
    <Page title="企业认证详情" scroll mainButton={nextStep ? { text: nextStep, onPress: goOn } : undefined}>
      <Image source={require('@/images/addressBook/companies.png')} style={styles.banner} />
      <View style={styles.sheet}>
        <CompanyCard company={company} />
        {certStatus === REFUSED && Boolean(failReson) && (
          <FailureReason reason={failReson} color={TEXT_COLOR.TEXT_E64340_COLOR} />
        )}
        {certStatus === CERTIFIED && <Agreement company={company} />}
      </View>
    </Page>
  );
}

/** The row that the screen was opened with, and what has become of it since. */
function useCompany(opened: CompanyCertificate) {
  const [newer, setNewer] = useState<CompanyCertificate>();
  // `latestOnly` is passed as the initialiser, so React calls it for the first render and keeps
  // the result; a fresh one at each render could not compare requests with each other.
  const [latest] = useState(latestOnly);
  useEvent('refreshCompanysCertificateList', async () => {
    // Has to be taken before the wait. If two events send two requests and the first answers last,
    // its `isNewest()` is false by then and the older list is dropped.
    const isNewest = latest.begin();
    // A failed request becomes undefined, nothing is found in it, and the company on show stays.
    const reply = await certificationApi.getCompanysList({ size: ALL, page: 1 }).catch(() => undefined);
    const found = reply?.data?.find(({ companyId }) => isSameId(companyId, opened.companyId));
    if (isNewest() && found) setNewer(found);
  });
  // The id is checked again because the hook may be handed another company: what was fetched for
  // company 7 must not cover an opened company 8.
  return newer && isSameId(newer.companyId, opened.companyId) ? newer : opened;
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: scaleSize(360) },
  sheet: {
    marginTop: -scaleSize(40),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    paddingBottom: scaleSize(12),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
