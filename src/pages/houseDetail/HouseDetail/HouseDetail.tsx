/*
 * Builds the detail page of one house from its record and wires up what an agent can do with it.
 * useHouse supplies the shared house object, which the hooks for following, the shop, the owner
 * and the further entries all take, so it has to come first. DetailsPage receives the load and
 * hands the record to the functions for intro and sections. Sheets and dialogs are drawn beside
 * it, opened by state held here, by a ref or by the hooks that return them.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { useRef, useState } from 'react';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { followControl } from '@/component/shared/details/followControl';
import { SurroundingsCard } from '@/component/shared/houseCards/SurroundingsCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import type { ShareSheetHandle } from '@/component/shared/sharing/ShareSheet';
import { useShopOpening } from '@/component/shared/sharing/useShopOpening';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { sellingPointsOf } from '@/core/utils/sellingPoints';
import { baseApi } from '@/services/baseService';
import { houseApi } from '@/services/houseService';
import { titlePictureOf } from '../parts/albumOf';
import { CertificatesSection } from '../parts/CertificatesSection';
import { CommunityCard } from '../parts/CommunityCard';
import { FollowUpSection } from '../parts/FollowUpSection';
import { HouseAlbum } from '../parts/HouseAlbum';
import { HouseMoreModal } from '../parts/HouseMoreModal';
import { KeyMaintainSection } from '../parts/KeyMaintainSection';
import { RolePersonsSection } from '../parts/RolePersonsSection';
import { SellingPointsBlock } from '../parts/SellingPointsBlock';
import { SimilarHousesSection } from '../parts/SimilarHousesSection';
import { TakeLookSection } from '../parts/TakeLookSection';
import { TopCard } from '../parts/TopCard';
import { BottomBar } from './BottomBar';
import { HouseShareSheet } from './HouseShareSheet';
import { goGenJinPage, goWeiHuPage, goZhengJianPage } from './houseLinks';
import { MinimumPriceModal } from './MinimumPriceModal';
import { useFollow } from './useFollow';
import { type HouseParams, useHouse } from './useHouse';
import { useJoinShop } from './useJoinShop';
import { useMoreEntries } from './useMoreEntries';
import { useOwner } from './useOwner';

/** Another house that is handed to the open page begins it anew: nothing of the old one stays. */
export default function HouseDetail({ params }: ScreenProps<HouseParams>) {
  // Kind and id are both in the key, so a change of either unmounts HousePage with its state and
  // refs.
  return <HousePage key={`${params.kind} ${params.id}`} {...params} />;
}

/** A house for sale or for rent, with everything an agent does on it. */
function HousePage(params: HouseParams) {
  // Without showButton the header controls, both forms of footer and the share sheet are gone.
  // When the page is entered from a chat, the role persons get no chat action.
  const { showButton = true, whichPage = 0, isEnterFromIM = false } = params;
  // With showButton on, whichPage 0 gives the full bottom bar and 1 gives a single share button in
  // its place. Reading only also takes away the feedback in the top card and the way on from key
  // maintenance and certificates.
  const isReadOnly = whichPage === 1;
  const house = useHouse(params);
  const { id, codes, record } = house;
  const { isForSale, kindWord } = codes;
  // Until the setting has arrived showsDoor is false, so the door is not shown first and withdrawn
  // later.
  const { data: settings } = useLoad(() => baseApi.getConfigByKeys(['house_show_address']), []);
  // Nothing may be stored yet, hence the empty object; without onlineShop the bottom bar leaves
  // out its shop column.
  const { onlineShop } = AppStorage.get('Authenticate') ?? {};

  const { isFollowed, toggle } = useFollow(house);
  const joinShop = useJoinShop(house);
  const owner = useOwner(house);
  const shareSheet = useRef<ShareSheetHandle>(null);
  const withOpenShop = useShopOpening(house.reload);
  const share = () => {
    // HouseShareSheet is mounted only once the record is there, so the ref is empty before that
    // and the call then opens nothing.
    shareSheet.current?.open();
    setPointParams({ action: isForSale ? BURIED_API.PERDETAIL_SHARE : BURIED_API.RENTDETAIL_SHARE });
  };
  const [isMoreOpen, setMoreOpen] = useState(false);
  // Open state and price are kept apart: closing changes isOpen only, so a sheet on its way out
  // does not switch to the text for an unset price.
  const [minimum, setMinimum] = useState<{ isOpen: boolean; price?: number }>({ isOpen: false });

  // Takes the owner hook's result as well, so it must follow useOwner. The boxes, question and
  // sheet it returns have to be rendered below, or its entries would have nowhere to show them.
  const more = useMoreEntries(house, owner);

  // Asks anew on each press and opens the modal only after the answer. An empty answer opens it
  // without a price; a failed request never reaches setMinimum, and the caller's catch leaves the
  // modal closed.
  const showMinimumPrice = async () => {
    const { minimumPrice } = (await houseApi.getMinimumPrice(id, isForSale)) ?? {};
    setMinimum({ isOpen: true, price: minimumPrice });
  };

  // An undefined onMore marks a section that leads no further. Key maintenance leads on only for a
  // house for sale, with buttons and not read-only; certificates need just the last two. The
  // selling points have no tab of their own. The footer also waits for the record, since its
  // actions work on the loaded house.
  return (
    <>
      <DetailsPage
        load={house.load}
        title="房源详情"
        notice={house.isHidden ? <EmptyStates Type="hiddenHouseDetail" _Flex /> : undefined}
        controls={
          showButton ? [followControl(isFollowed, toggle), { icon: Share2, label: '分享', onPress: share }] : []
        }
        picture={({ surveyStatus }) => (
          <HouseAlbum houseId={id} isForSale={isForSale} survey={house.survey} surveyStatus={surveyStatus} />
        )}
        intro={(loaded) => (
          <TopCard
            house={house}
            record={loaded}
            showsDoor={Boolean(settings?.house_show_address.available)}
            showsFeedback={showButton && !isReadOnly}
            onMinimumPrice={() => void showMinimumPrice().catch(() => undefined)}
          />
        )}
        sections={({ houseCharacteristic, hasFollowEstate, refId, location }) => [
          { content: <SellingPointsBlock recommendedReasons={sellingPointsOf(houseCharacteristic)} /> },
          {
            tab: '小区',
            content: (
              <CommunityCard
                isForSale={isForSale}
                load={house.estate}
                hasFollowEstate={hasFollowEstate}
                canFollow={showButton}
              />
            ),
          },
          { tab: '周边', content: <SurroundingsCard houseId={id} houseType={isForSale ? 1 : 0} location={location} /> },
          {
            tab: '重点维护',
            content: (
              <KeyMaintainSection
                houseId={id}
                isForSale={isForSale}
                onMore={isForSale && showButton && !isReadOnly ? () => void goWeiHuPage(house) : undefined}
              />
            ),
          },
          {
            tab: '跟进',
            content: (
              <FollowUpSection
                load={house.followUps}
                isShowButton={showButton}
                isReadOnly={isReadOnly}
                onMore={() => goGenJinPage(house, whichPage)}
                onAdd={() =>
                  NavigationService.goPage({ id, type: kindWord, ismaintainer: house.isMaintainer }, 'Genjin')
                }
              />
            ),
          },
          { tab: '带看', content: <TakeLookSection houseId={id} isShowButton={showButton} /> },
          {
            tab: '证件',
            content: (
              <CertificatesSection
                houseId={id}
                isForSale={isForSale}
                onMore={showButton && !isReadOnly ? () => goZhengJianPage(house) : undefined}
              />
            ),
          },
          {
            tab: '角色人',
            content: (
              <RolePersonsSection
                load={house.roles}
                refId={refId}
                onChat={isEnterFromIM ? undefined : owner.jumpToIMDetail}
              />
            ),
          },
          { tab: '其他', content: <SimilarHousesSection houseId={id} isForSale={isForSale} /> },
        ]}
        footer={
          showButton &&
          !isReadOnly &&
          record && (
            <BottomBar
              clickMore={() => setMoreOpen(true)}
              clickShare={() => withOpenShop(share)}
              clickJoinShop={onlineShop ? joinShop : undefined}
              clickAddress={owner.showAddress}
              clickContact={owner.contact}
            />
          )
        }
        mainButton={showButton && isReadOnly && record ? { text: '分享', onPress: share } : undefined}
      />
      <HouseMoreModal isOpen={isMoreOpen} entries={more.entries} onClose={() => setMoreOpen(false)} />
      {showButton && record && (
        <HouseShareSheet
          ref={shareSheet}
          cardData={record}
          cardId={id}
          houseKind={isForSale}
          shareImg={titlePictureOf(house.survey)}
          whichPage={whichPage}
        />
      )}
      {owner.sheets}
      {more.boxes}
      {more.question}
      {more.sheet}
      <MinimumPriceModal
        isOpen={minimum.isOpen}
        minimumPrice={minimum.price}
        houseType={isForSale}
        onClose={() => setMinimum((before) => ({ ...before, isOpen: false }))}
      />
    </>
  );
}
