/*
 * Lists companies page by page beneath a banner and opens the details of the one that is pressed.
 * The list also refreshes when the certificate event is emitted, so it can catch up without being
 * opened anew. The detail screen listens to the same event and looks up its own company by itself.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { certificationApi } from '@/services/certificationService';
import { CompanyRow } from './CompanyRow';

/** The user's companies, and how far each is with proving itself to the signing service. */
export default function EnterpriseCertificate() {
  const list = usePagedList((page) => certificationApi.getCompanysList({ size: 15, page }), []);
  useEvent('refreshCompanysCertificateList', list.refresh);

  return (
    <Page title="企业实名认证">
      <View style={styles.banner}>
        <Image source={require('@/images/addressBook/companies.png')} style={styles.picture} />
      </View>
      <PagedList
        list={list}
        skeleton="companyList"
        onEndReachedThreshold={0.1}
        keyExtractor={({ companyId }) => companyId}
        renderItem={(company) => (
          <CompanyRow
            company={company}
            onPress={() => {
              const { companyId, companyName, certStatus } = company;
              // The detail screen reads the row as `companyDetail.item`, so this wrapping has to
              // match its `Params`. Handing over the whole row lets that screen draw at once,
              // before any request of its own.
              const companyDetail = { item: company };
              NavigationService.goPage(
                { companyDetail, companyId, companyName, certStatus },
                'EnterpriseCertificateDetail',
              );
            }}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  banner: { height: scaleSize(360), overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
