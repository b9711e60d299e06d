import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRecordings } from '@/component/shared/media/useRecordings';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { houseVerificationApi } from '@/services/houseVerificationService';
import { VOICE_ROW, VoiceProofCard } from './VoiceProofCard';

/** The recorded calls that are to prove houses, for whoever judges them. */
export default function HouseVoiceExamineList() {
  const list = usePagedList((page) => houseVerificationApi.getPhoneVerification({ page, size: 10 }), []);
  const recordings = useRecordings();
  useEvent('refreshHouseVoiceList', list.renew);

  return (
    <Page title="验真审核">
      <PagedList
        list={list}
        skeleton="bigList"
        rowHeight={() => VOICE_ROW}
        onEndReachedThreshold={0.2}
        renderItem={(proof) => <VoiceProofCard proof={proof} recordings={recordings} />}
      />
    </Page>
  );
}
