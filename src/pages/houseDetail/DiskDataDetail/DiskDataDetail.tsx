/*
 * Shows a house of the data bank with its album, sections and further actions, and lets an agent
 * claim it. `useHouse` supplies the record and the loaders that the sections share, `useOwner` the
 * chat and address actions, and `useQuestion` the dialog that `ask` opens. The claim button needs
 * a loaded record, a status other than 0 and 3, and the permission kept in `AppStorage`. A claim
 * runs from `claim` through the dialog to `saveInformation`, which tells the lists and closes the
 * screen.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { SurroundingsCard } from '@/component/shared/houseCards/SurroundingsCard';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { dataDiskApi } from '@/services/dataDiskService';
import { houseKindCodes } from '@/services/houseKindCodes';
import type { HouseStatusCode } from '@/services/houseRecords';
import { BarColumn } from '../HouseDetail/BottomBar';
import { goGenJinPage } from '../HouseDetail/houseLinks';
import { useHouse } from '../HouseDetail/useHouse';
import { useOwner } from '../HouseDetail/useOwner';
import { useQuestion } from '../HouseDetail/useQuestion';
import { CommunityCard } from '../parts/CommunityCard';
import { FollowUpSection } from '../parts/FollowUpSection';
import { HouseAlbum } from '../parts/HouseAlbum';
import { HouseMoreModal } from '../parts/HouseMoreModal';
import { KeyMaintainSection } from '../parts/KeyMaintainSection';
import { RolePersonsSection } from '../parts/RolePersonsSection';
import { TakeLookSection } from '../parts/TakeLookSection';
import { TopCard } from '../parts/TopCard';
import { diskEntries } from './diskEntries';

interface Params {
  /**
   * Taken as number or text and turned into text once, before `BankedHouse` sees it.
   */
  id: string | number;
  /** True or 1 for sale. */
  detailKind: boolean | 0 | 1;
}

export default function DiskDataDetail({ params: { id, detailKind } }: ScreenProps<Params>) {
  // The key ties all state to one house: going from "1 12" to "0 12" mounts `BankedHouse` anew, so
  // nothing loaded for the sale carries over to the rental with the same id.
  return <BankedHouse key={`${detailKind} ${id}`} id={String(id)} isForSale={Boolean(detailKind)} />;
}

/** On the market, or in signing. */
const CLAIMED: (HouseStatusCode | undefined)[] = [0, 3];

/** A house of the data bank, which an agent can take back onto the market. */
function BankedHouse({ id, isForSale }: { id: string; isForSale: boolean }) {
  const { closeScreen } = useScreen();
  // `kind` goes to `useHouse`, while `kindWord` is what the note screen expects as `type`.
  const { kind, kindWord } = houseKindCodes(isForSale);
  const house = useHouse({ id, kind }, true);
  // In a chat its pictures show, reviewed or not.
  const owner = useOwner({ ...house, record: house.record && { ...house.record, surveyStatus: undefined } });
  // `ask` only has something to show because `question` is rendered below; the two belong
  // together.
  const { ask, question } = useQuestion();
  const [isMoreOpen, setMoreOpen] = useState(false);
  // A colleague may have been faster.
  const mayClaim =
    !CLAIMED.includes(house.status) && AppStorage.get('Authenticate')?.homeModulesfunctionButtonListinformationDisk;

  // The request comes first: if it rejects, the toast, both events and the closing are skipped,
  // and the agent stays on the house.
  const saveInformation = async () => {
    await dataDiskApi.claimingHouse({ houseId: id }, isForSale, true);
    Toast.success('认领成功');
    // Sent before the screen closes, so that lists which listen can drop or add the house.
    events.emit('DiskDataList');
    events.emit('refreshHouseListListen');
    closeScreen();
  };
  // Nothing is sent until the agent confirms; the question names the duty to verify the house in
  // time that comes with a claim.
  const claim = () =>
    ask({ title: '提示', content: '认领后,请在规定时间内完成房源验真任务', onConfirm: saveInformation });
  // `ismaintainer` decides whether the note screen offers to pin the note.
  const addNote = () => NavigationService.goPage({ id, type: kindWord, ismaintainer: house.isMaintainer }, 'Genjin');

  // The modal, the sheets and the question are siblings of the page, not part of a section, so
  // they do not depend on which tab shows. `footer` and `mainButton` wait for the record, since
  // before that the status is not yet known and would not count as claimed.
  return (
    <>
      <DetailsPage
        load={house.load}
        title="房源详情"
        picture={({ surveyStatus }) => (
          <HouseAlbum houseId={id} isForSale={isForSale} survey={house.survey} surveyStatus={surveyStatus} />
        )}
        intro={(record) => <TopCard house={house} record={record} isBanked />}
        sections={({ hasFollowEstate, refId, location }) => [
          {
            tab: '小区',
            content: (
              <CommunityCard
                isForSale={isForSale}
                load={house.estate}
                hasFollowEstate={hasFollowEstate}
                hasSchools={false}
              />
            ),
          },
          { tab: '周边', content: <SurroundingsCard houseId={id} houseType={isForSale ? 1 : 0} location={location} /> },
          { tab: '重点维护', content: <KeyMaintainSection houseId={id} isForSale={isForSale} isBanked /> },
          {
            tab: '跟进',
            content: (
              <FollowUpSection
                load={house.followUps}
                isShowButton
                isReadOnly={false}
                onMore={() => goGenJinPage(house, 0)}
                onAdd={addNote}
              />
            ),
          },
          { tab: '带看', content: <TakeLookSection houseId={id} isShowButton /> },
          {
            tab: '角色人',
            content: <RolePersonsSection load={house.roles} refId={refId} onChat={owner.jumpToIMDetail} />,
          },
        ]}
        footer={house.record && <BarColumn icon={Ellipsis} text="更多" onPress={() => setMoreOpen(true)} />}
        mainButton={house.record && mayClaim ? { text: isForSale ? '转在售' : '转在租', onPress: claim } : undefined}
      />
      <HouseMoreModal
        isOpen={isMoreOpen}
        entries={diskEntries(house, owner.showAddress, ask)}
        onClose={() => setMoreOpen(false)}
      />
      {owner.sheets}
      {question}
    </>
  );
}
