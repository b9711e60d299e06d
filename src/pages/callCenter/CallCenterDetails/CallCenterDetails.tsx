/*
 * Loads a house or customer clue and shows its facts and three logs in tabs, with buttons for
 * conversions, follow-ups and a call. loadClue tags the record with its type, by which stateOf and
 * the page of facts pick the matching code. The owner's full number is kept apart from the record
 * and fetched only on request. The end of a call and the 'CallCenterDetails' event both load the
 * record again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useRecordings } from '@/component/shared/media/useRecordings';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ClueType, CustomerClue, HouseClue } from '@/services/callCenterRecords';
import { clueKinds } from '@/services/clueKinds';
import { conversionsOf } from '../parts/clueActions';
import { askForConversion } from '../parts/useClueConversion';
import { useCallEnd, useOwnerCall } from '../parts/useOwnerCall';
import { CustomerFacts, HouseFacts } from './ClueFacts';
import { ClueLogList } from './ClueLogList';

const names = { house: '房源', customer: '客源' };

/**
 * Ties the type to its record, so that a check of type narrows clue as well and no cast is needed.
 */
type OpenClue = { type: 'house'; clue: HouseClue } | { type: 'customer'; clue: CustomerClue };

async function loadClue(type: ClueType, id: string): Promise<OpenClue> {
  // An empty answer becomes a record with nothing but the id, so the page still has a clue to show
  // and to hand to the follow-up form. A failed request is not caught here and reaches useLoad.
  return type === 'house'
    ? { type, clue: (await clueKinds.house.detail(id)) ?? { id } }
    : { type, clue: (await clueKinds.customer.detail(id)) ?? { id } };
}

const stateOf = (open: OpenClue) =>
  open.type === 'house' ? clueKinds.house.stateOf(open.clue) : clueKinds.customer.stateOf(open.clue);

/** All about a clue: what is known, what was done, and what was said. */
export default function CallCenterDetails({ params }: ScreenProps<{ clueType: ClueType; id: string }>) {
  const { clueType, id } = params;
  const [index, setIndex] = useState(0);
  const load = useLoad(() => loadClue(clueType, id), [clueType, id]);
  const [realMobile, setRealMobile] = useState<string>();
  const recordings = useRecordings();
  const { open, dialog } = useOwnerCall(clueType);
  useCallEnd(load.reload);
  // Besides loading again, this drops the full number, which must then be asked for anew. The end
  // of a call leaves it in place.
  useEvent('CallCenterDetails', () => {
    setRealMobile(undefined);
    load.reload();
  });

  // A failed request counts as no number: nothing is thrown at the caller, and realMobile stays as
  // it was.
  const showPhone = async () => {
    const phone = await clueKinds[clueType].ownerPhone(id).catch(() => undefined);
    if (phone) setRealMobile(phone);
  };
  const phone = { full: realMobile, onShow: showPhone };
  // Spread into the three log lists, which thereby share one recordings object.
  const log = { type: clueType, id, recordings };
  // The order must match the captions below, since one index picks both: index 2 is '跟进信息' and the
  // 'follow' log.
  const pages = [
    {
      key: 'facts',
      content: (
        <LoadedRecord load={load} skeleton="details">
          {(found) =>
            found.type === 'house' ? (
              <HouseFacts clue={found.clue} phone={phone} />
            ) : (
              <CustomerFacts clue={found.clue} phone={phone} />
            )
          }
        </LoadedRecord>
      ),
    },
    { key: 'all', content: <ClueLogList {...log} log="all" /> },
    { key: 'follow', content: <ClueLogList {...log} log="follow" /> },
    { key: 'tel', content: <ClueLogList {...log} log="tel" /> },
  ];

  // Conversions depend on the state of the clue, so there are no actions before it is loaded. The
  // main button needs only the id and is there from the start.
  const actions = load.data
    ? [
        ...conversionsOf(stateOf(load.data), (into) => askForConversion(clueType, into, id)),
        {
          text: '写跟进',
          type: 'primary' as const,
          line: true,
          onPress: () => NavigationService.goPage({ clueType, detailsData: load.data?.clue }, 'CallCenterAddFollowLog'),
        },
      ]
    : [];

  // The texts of the actions serve as React keys and therefore have to differ from each other.
  return (
    <Page
      title={`${names[clueType]}详情`}
      hideUnderLine
      footer={actions.map((action) => (
        <Button key={action.text} {...action} style={styles.action} textStyle={styles.actionText} />
      ))}
      mainButton={{ text: '打电话', onPress: () => open(id) }}
    >
      <CaptionTabs
        captions={[`${names[clueType]}信息`, '操作记录', '跟进信息', '电话记录']}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
      />
      <TabPages pages={pages} index={index} />
      {dialog}
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: '#FFFFFF' },
  action: { width: scaleSize(152) },
  actionText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
