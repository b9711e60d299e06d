import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseVerificationApi } from '@/services/houseVerificationService';
import { RejectionText } from '../parts/RejectionText';

/** Every proof of one house that was turned down, the newest first. */
export default function HouseRejectReason({ params: { houseVerifyId } }: ScreenProps<{ houseVerifyId: string }>) {
  const list = usePagedList(
    (page) => houseVerificationApi.voiceCallRejectionReason({ houseVerifyId, page, size: 10 }),
    [houseVerifyId],
  );

  return (
    <Page title="历史驳回原因">
      <PagedList
        list={list}
        skeleton="rejectReasonList"
        keyExtractor={(_, index) => String(index)}
        onEndReachedThreshold={0.2}
        style={styles.list}
        renderItem={(rejection, index) => (
          <View style={styles.row}>
            <View style={styles.head}>
              <Text style={styles.time}>{rejection.createTime}</Text>
              {index === 0 && <Text style={styles.newest}>最新</Text>}
            </View>
            <RejectionText rejection={rejection} />
            <DividerLine style={styles.line} />
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: scaleSize(12), backgroundColor: '#FFFFFF' },
  row: { paddingTop: scaleSize(28), paddingHorizontal: scaleSize(32), gap: scaleSize(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  newest: {
    paddingHorizontal: scaleSize(10),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(6),
    borderColor: TEXT_COLOR.TEXT_RED_VI_COLOR,
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.TEXT_RED_VI_COLOR,
  },
  line: { marginTop: scaleSize(16) },
});
