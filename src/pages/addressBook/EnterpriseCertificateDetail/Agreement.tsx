/*
 * Shows a heading and, once the company is authorised, the number of its agreement and a button
 * that opens the document. Both details come from a request of their own, as they are not read
 * from the company. The detail screen mounts this for a certified company only, and passes a newer
 * company down after a refresh.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CompanyCertificate, certificationApi } from '@/services/certificationService';
import { isAuthorised } from '../parts/companyStates';

/** By which a certified company lets contracts be signed online, once it has agreed. */
export function Agreement({ company }: { company: CompanyCertificate }) {
  // Worked out at each render rather than kept in state, so a newer company from the parent is
  // enough to bring up the details.
  const hasAgreed = isAuthorised(company);
  // Hooks may not stand under a condition, so the load is set up before the agreement too, and its
  // result is simply not drawn. `hasAgreed` is a dependency although the request does not use it:
  // when it turns true, an answer from before the agreement has to be replaced. An empty reply
  // becomes `{}`, which can be taken apart and leaves the placeholder text and a disabled button.
  const agreement = useLoad(
    async () => (await certificationApi.getCompanyTransaction(company.companyId)) ?? {},
    [company.companyId, hasAgreed],
  );
  return (
    <View style={styles.section}>
      <Text style={styles.title}>线上签约授权协议</Text>
      {hasAgreed && (
        <LoadedPart load={agreement}>
          {({ autoAuthTransactionId, autoAuthViewpdfUrl }) => (
            <>
              <View style={styles.row}>
                <Text style={styles.label}>授权协议编号</Text>
                <Text style={styles.number}>{autoAuthTransactionId || '暂无数据'}</Text>
              </View>
              <Button
                type="primary"
                line
                isWide
                text="查看授权协议"
                disabled={!autoAuthViewpdfUrl}
                onPress={() => NavigationService.goPage({ autoAuthViewpdfUrl }, 'AgreementDetail')}
                style={styles.button}
              />
            </>
          )}
        </LoadedPart>
      )}
    </View>
  );
}

/**
 * `number` may shrink, so a long one wraps instead of running out of the row.
 */
const styles = StyleSheet.create({
  section: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  title: {
    paddingVertical: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(24),
    minHeight: scaleSize(88),
    borderTopWidth: pixelRatio(1),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  number: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  button: { marginVertical: scaleSize(28) },
});
