/*
 * Builds the page of one new-home project out of a loaded record, with a head, tabbed sections and
 * a bar of actions. The exported screen only turns the id into text and gives it to the inner
 * component as its key; the inner one runs the hooks for loading, following, chatting, sharing and
 * the web shop. Sections are functions of the record, so they are written as if it were there,
 * while the footer and the hooks have to cope with its absence. Level and share sheets are opened
 * through refs. Coming from a chat removes the footer, the main button and the chat buttons.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useChatWith } from '@/component/shared/contact/useChatWith';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { followControl } from '@/component/shared/details/followControl';
import { SurroundingsCard } from '@/component/shared/houseCards/SurroundingsCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { type ProjectLevelHandle, ProjectLevelModal } from '@/component/shared/overlays/ProjectLevelModal';
import type { ShareSheetHandle } from '@/component/shared/sharing/ShareSheet';
import { useShopOpening } from '@/component/shared/sharing/useShopOpening';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { resthuxingImageList } from '@/core/utils/projectAlbums';
import { photoAddress } from '@/core/watermark';
import type { NewHouseDetailRecord, ProjectContact } from '@/services/newHomeRecords';
import { albumOf } from '../projectAlbum';
import { AlbumSection } from './AlbumSection';
import { BottomBar } from './BottomBar';
import { BuildingsSection } from './BuildingsSection';
import { CommissionPolicySection } from './CommissionPolicySection';
import { ContactsSection } from './ContactsSection';
import { CustomerRulesSection } from './CustomerRulesSection';
import { DynamicsSection } from './DynamicsSection';
import { HouseTypeSection } from './HouseTypeSection';
import { IncentivePolicySection } from './IncentivePolicySection';
import { MainBlock } from './MainBlock';
import { ProjectShareSheet } from './ProjectShareSheet';
import { contactGroups, firstToAsk, projectCard } from './rules';
import { SellingPointSection } from './SellingPointSection';
import { SurveyCarousel } from './SurveyCarousel';
import { TimelineSection } from './TimelineSection';
import { useFollow } from './useFollow';
import { useJoinShop } from './useJoinShop';
import { useProject } from './useProject';

/**
 * The route may bring the id as number or text; the inner component asks for `Params<string>`, so
 * it cannot be handed an id that was not converted.
 */
interface Params<Id = string | number> {
  id: Id;
  /** Off: the web shop is not offered here. */
  isOpenShop?: boolean;
  /** From a chat, which may hold the card of a project that is gone. */
  isEnterFromIM?: boolean;
  /** 1: from the user's web shop. */
  whichPage?: number;
}

/** Everything about a new-home project. Another `id` begins anew, with nothing of the last project. */
export default function NewHouseDetail({ params }: ScreenProps<Params>) {
  // A changed key makes React throw the old component away, and with it all its state and refs.
  // Keys are compared as text, so 12 and "12" are the same project and do not start over.
  return <Project key={params.id} {...params} id={String(params.id)} />;
}

/**
 * The defaults are those of an ordinary visit: shop offered, not from a chat, not from the user's
 * web shop.
 */
function Project({ id, isOpenShop = true, isEnterFromIM = false, whichPage = 0 }: Params<string>) {
  // False also when nothing is stored under this key. It is one of two conditions for "加入网店"; the
  // other is `isOpenShop`.
  const mayHaveShop = Boolean(AppStorage.get('Authenticate')?.onlineShop);
  // The news and selling points are loads of their own, handed to their sections, so these can
  // wait or fail while the rest of the page stands.
  const { project, isInvalid, dynamics, sellingPoints } = useProject(id, isEnterFromIM);
  // Undefined until the project has loaded; whatever is used outside the functions of the record
  // must allow for that.
  const record = project.data;
  // The status is undefined at first and arrives with the record, so the hook has to take it in
  // later than its first run.
  const { isFollowed, onPressFollowHouse } = useFollow(id, record?.attentionStatus);
  const joinShop = useJoinShop(id, project);
  // Wraps the sharing of the main button and is given the reload of the project.
  const withOpenShop = useShopOpening(project.reload);
  // Filled by the modal at the end of the page, which is rendered without waiting for the record.
  const levelSheet = useRef<ProjectLevelHandle>(null);
  // Stays null until there is a record, because the sheet is rendered only then. Opening it
  // through ?. does nothing before that.
  const shareSheet = useRef<ShareSheetHandle>(null);
  const chatWith = useChatWith();

  const shareHouseInfo = () => {
    shareSheet.current?.open();
    setPointParams({ action: BURIED_API.NEWDETAIL_SHARE });
  };

  // Takes the record first and the contact second. That way the contacts section gets a plain
  // handler for a contact, and the footer can call both steps at once for its partner; in either
  // case the chat is opened with the card of this project.
  const jumpToIM = (about: NewHouseDetailRecord) => (contact: ProjectContact) => {
    // The defaults replace undefined only. The contacts section offers a chat just for those with
    // a public id, so there the empty one is not reached.
    const { publicId = '', contactName = '', onePhotoId, contactImgId } = contact;
    // The first photo id that is not empty wins; the second argument is the empty address to fall
    // back on.
    const avatar = photoAddress(onePhotoId || contactImgId, '');
    void chatWith({ userId: publicId, name: contactName, avatar }, projectCard(id, about));
  };

  // The person behind "咨询" at the bottom. Without a record or without somebody to ask the handler
  // is falsy and BottomBar leaves the button out.
  const partner = firstToAsk(record?.contactFields);
  // Both must hold: the project allows reports and the stored role is exactly 'A'. As the first
  // part reads the record, the button for reports cannot appear before loading is done, and the
  // page it opens gets a record.
  const mayReport = record?.isAllowReport && AppStorage.get('Role') === 'A';
  // An invalid project hands the page a notice, otherwise undefined. The order of the sections is
  // the order of the tabs. The sheets stand beside the page and not inside it, so they do not
  // depend on which section is rendered.
  return (
    <>
      <DetailsPage
        load={project}
        title="房源详情"
        notice={
          isInvalid ? (
            <EmptyStates Type="hiddenHouseDetail" StatesText="房源被无效，暂不支持查看详情" _Flex />
          ) : undefined
        }
        controls={[
          followControl(isFollowed, onPressFollowHouse),
          { icon: Share2, label: '分享', onPress: shareHouseInfo },
        ]}
        picture={(about) => <SurveyCarousel record={about} />}
        intro={(about) => (
          <View style={styles.intro}>
            <MainBlock record={about} onLevel={() => levelSheet.current?.showEstateLevle(about)} />
            <CommissionPolicySection detailData={about} />
            <TimelineSection detailData={about} />
          </View>
        )}
        sections={(about) => [
          { tab: '楼盘相册', content: <AlbumSection array={albumOf(about)} /> },
          {
            tab: '户型介绍',
            content: (
              <HouseTypeSection housearray={resthuxingImageList(about.newHouseModelOfRoomVOList)} houseId={id} />
            ),
          },
          { tab: '楼盘动态', content: <DynamicsSection load={dynamics} houseId={id} /> },
          { tab: '楼盘卖点', content: <SellingPointSection load={sellingPoints} /> },
          {
            tab: '周边配套',
            content: (
              <SurroundingsCard houseId={id} houseType={3} location={about.location} title={about.newHouseName} />
            ),
          },
          { tab: '楼栋信息', content: <BuildingsSection detailData={about} houseId={id} /> },
          { tab: '客户规则', content: <CustomerRulesSection detailData={about} /> },
          { tab: '激励政策', content: <IncentivePolicySection detailData={about} /> },
          {
            tab: '角色信息',
            content: (
              <ContactsSection
                contactFieldsData={contactGroups(about.contactFields)}
                jumpToIM={isEnterFromIM ? undefined : jumpToIM(about)}
              />
            ),
          },
        ]}
        footer={
          !isEnterFromIM && (
            <BottomBar
              isReady={record !== undefined}
              onChat={record && partner && (() => jumpToIM(record)(partner))}
              onReport={
                mayReport
                  ? () => NavigationService.goPage({ newHouseData: record, newHouseId: id }, 'ReportAdd')
                  : undefined
              }
              onJoinShop={mayHaveShop && isOpenShop ? joinShop : undefined}
            />
          )
        }
        mainButton={
          isEnterFromIM ? undefined : { text: '分享', disabled: !record, onPress: () => withOpenShop(shareHouseInfo) }
        }
      />
      <ProjectLevelModal ref={levelSheet} />
      {record && <ProjectShareSheet ref={shareSheet} cardData={record} cardId={id} whichPage={whichPage} />}
    </>
  );
}

/**
 * Space between the three cards of the head.
 */
const styles = StyleSheet.create({ intro: { gap: scaleSize(16) } });
