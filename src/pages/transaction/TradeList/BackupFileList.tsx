/*
 * Lists an order's filed papers from two requests: the kinds of papers, and the signed contract
 * pages, which are reshaped into one more kind so that the same row can show them. The kinds
 * decide whether the list appears at all; the pages load inside it as a separate part with their
 * own state.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ContractPhotoRecord } from '@/services/contractRecords';
import type { BackupFileKind } from '@/services/warrantRecords';
import { warrantApi } from '@/services/warrantService';
import { BackupFileRow } from './BackupFileRow';

/** The signed pages themselves, in one kind. */
const boundFile = (pages: ContractPhotoRecord[]): BackupFileKind => ({
  fileTypeDesc: '签约文件合订本（含补充协议）',
  fileUrl: pages.map(({ imgUrl }) => imgUrl),
  createBy: pages.at(-1)?.userName,
});

/** The papers that were filed with an order's contract, by kind. */
export function BackupFileList({ contractId }: { contractId: string }) {
  const kinds = useLoad(() => warrantApi.onloadPartsList(contractId), [contractId]);
  // `isWaiting` stays true until the first request has yielded a list, so the pages come second.
  const pages = useLoad(() => warrantApi.loadSubjectContract(contractId), [contractId], { isWaiting: !listOf(kinds) });
  const photos = listOf(pages);
  const roomBelow = useRoomBelow({}, true);

  // The empty state needs both lists to be known and empty. With no kinds and `photos` still
  // undefined the scroll view is kept, because `LoadedPart` in it has to show how that second
  // request stands.
  return (
    <LoadedRecord load={{ ...kinds, data: listOf(kinds) }} skeleton="renderPartsList">
      {(partsList) =>
        partsList.length || !photos || photos.length ? (
          <ScrollView bounces={false} contentContainerStyle={[styles.list, { paddingBottom: roomBelow }]}>
            {partsList.map((kind) => (
              <BackupFileRow key={kind.fileTypeDesc} kind={kind} />
            ))}
            <LoadedPart load={{ ...pages, data: photos }}>
              {(held) => <BackupFileRow kind={boundFile(held)} />}
            </LoadedPart>
          </ScrollView>
        ) : (
          <EmptyStates Type="emptyData" StatesText="暂无内容" _Flex />
        )
      }
    </LoadedRecord>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: scaleSize(16) } });
