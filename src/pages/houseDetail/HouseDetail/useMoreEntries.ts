/*
 * Assembles the panel of actions for a house out of the hooks for changes, work, survey and
 * portals, plus the owner's address from outside. What the user is to the house, its status and
 * his stored rights decide which entries are disabled and which are left out. A tap either goes to
 * another page or calls into one of the hooks, which then shows its box, sheet or question. Those
 * elements are handed back beside the entries, and the page has to render them, or such a tap
 * shows nothing.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import CircleOff from 'lucide-react-native/icons/circle-off';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import FileBadge from 'lucide-react-native/icons/file-badge';
import FilePen from 'lucide-react-native/icons/file-pen';
import FilePenLine from 'lucide-react-native/icons/file-pen-line';
import Flag from 'lucide-react-native/icons/flag';
import Grid3x3 from 'lucide-react-native/icons/grid-3x3';
import Handshake from 'lucide-react-native/icons/handshake';
import JapaneseYen from 'lucide-react-native/icons/japanese-yen';
import KeyRound from 'lucide-react-native/icons/key-round';
import Layers from 'lucide-react-native/icons/layers';
import ListChecks from 'lucide-react-native/icons/list-checks';
import MapPin from 'lucide-react-native/icons/map-pin';
import QrCode from 'lucide-react-native/icons/qr-code';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Share2 from 'lucide-react-native/icons/share-2';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Tags from 'lucide-react-native/icons/tags';
import ToggleRight from 'lucide-react-native/icons/toggle-right';
import UserRoundCheck from 'lucide-react-native/icons/user-round-check';
import Video from 'lucide-react-native/icons/video';
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { NavigationService } from '@/core/NavigationService';
import type { HouseStatusCode } from '@/services/houseRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import type { MoreEntry } from '../parts/HouseMoreModal';
import { changeRefusalOf, goGenJinPage, goPriceRecords, goWeiHuPage, goZhengJianPage } from './houseLinks';
import type { House } from './useHouse';
import { useHouseChanges } from './useHouseChanges';
import { useHouseSurvey } from './useHouseSurvey';
import { useHouseSync } from './useHouseSync';
import { useHouseWork } from './useHouseWork';
import { PROTECTED, type useOwner } from './useOwner';

const ON_MARKET: HouseStatusCode = 0;

/** The entries of the panel in their order, and what some of them put above the page. */
export function useMoreEntries(house: House, owner: ReturnType<typeof useOwner>) {
  // Where the status is not known, nothing is held back: the platform refuses what may not be done.
  const { id, codes, record = {}, basis, status = ON_MARKET, isMaintainer, isOffMarket } = house;
  const { isForSale } = codes;
  const changes = useHouseChanges(house);
  // Comes after useHouseChanges because the question about an invalid house confirms with its
  // `invalidate`.
  const work = useHouseWork(house, changes.invalidate);
  const survey = useHouseSurvey(house);
  const sync = useHouseSync(house);
  // True for whoever is not the maintainer, and for the maintainer, too, once the status is other
  // than 0. The price entry and the page of price records share this one value, so they cannot
  // disagree.
  const changePriceDisable = house.changePriceButton || status !== ON_MARKET;

  // Without stored rights all three are undefined: the key entry is disabled, and the sales chart
  // and online signing do not appear at all.
  const {
    rentOnlineSign,
    houseModuleSalesControlChart,
    homeModulesfunctionButtonListkeyManagement: mayTakeKeys,
  } = AppStorage.get('Authenticate') ?? {};
  const signing: MoreEntry = {
    name: '在线签约',
    icon: FilePenLine,
    tone: 'orange',
    isDisabled: status !== ON_MARKET,
    async onPress() {
      // Loaded before any refusal is considered, because contracts already begun decide whether a
      // refusal stops the user.
      const listData = (await rentOnlineSignApi.getNotSignedContractList(id)) ?? [];
      const { number: houseCode, cityRefusal, protectPermissionTag } = record;
      // The city's refusal goes first. The tag refuses only when it is exactly false; a record
      // that has not loaded yet leaves it undefined and does not refuse.
      const refusal = cityRefusal ?? (protectPermissionTag === false ? PROTECTED : undefined);
      // What he has begun before, he finishes.
      if (refusal && !listData.length) return void Toast.show(refusal);
      // The refusal goes along with the list, since the page also opens in spite of one when there
      // are contracts to finish.
      NavigationService.goPage({ houseId: id, houseCode, listData, refusal }, 'RentNotSignedContractList');
    },
  };

  // The estate comes from `basis`, which loads apart from the record; both fields are undefined
  // until it is there.
  const salesChart: MoreEntry = {
    name: '销控图',
    icon: Grid3x3,
    tone: 'sky',
    onPress: () =>
      NavigationService.goPage(
        { estateId: basis?.estateId, estateName: basis?.estate?.estateName },
        'SalesControlChart',
      ),
  };

  // Two rules hold entries back by status. Comparing with ON_MARKET stops every status but 0,
  // while isOffMarket stops only 1 and 2. A house with status 3 can therefore still get tags from
  // its maintainer, but no new price. Entries without isDisabled can be tapped at any status, and
  // some of them, such as the address and the floor, refuse inside their action instead. A new
  // entry needs the rule that fits it, and opensModal if its action puts something above the page.
  const entries: MoreEntry[] = [
    {
      name: '重点维护',
      icon: ClipboardList,
      tone: 'amber',
      isDisabled: !isForSale && (!isMaintainer || isOffMarket),
      // Open to everybody for a house for sale; one for rent needs its maintainer and must not be
      // off the market.
      onPress: () => goWeiHuPage(house),
    },
    { name: '填写跟进', icon: SquarePen, tone: 'blue', onPress: () => goGenJinPage(house, 0) },
    {
      name: '基础信息',
      icon: FilePen,
      tone: 'sky',
      isDisabled: house.baseInformaButton || isOffMarket,
      onPress() {
        // The entry is enabled for the maintainer and for whoever may take over a free house. What
        // still speaks against a change is asked at the tap, so that the user reads the reason
        // instead of finding a dead entry.
        const refusal = changeRefusalOf(house);
        if (refusal) Toast.show(refusal);
        else NavigationService.goPage({ Id: id, selectIndex: isForSale, status }, 'HouseBaseInfoEdit');
      },
    },
    {
      name: '房源状态',
      icon: ToggleRight,
      tone: 'green',
      isDisabled: house.houseDetailButton || status !== ON_MARKET,
      onPress: changes.askStatus,
      opensModal: true,
    },
    {
      name: '调整价格',
      icon: JapaneseYen,
      tone: 'orange',
      isDisabled: changePriceDisable,
      onPress: changes.askPrice,
      opensModal: true,
    },
    ...survey,
    {
      name: '上传证件',
      icon: FileBadge,
      tone: 'green',
      onPress: () => goZhengJianPage(house),
    },
    {
      name: '业主面访',
      icon: ScanFace,
      tone: 'sky',
      isDisabled: !(isForSale && isMaintainer && status === ON_MARKET && record.showStatus),
      onPress: () => {
        // Counted before the page opens. There is no counterpart for rent because the entry is
        // disabled there.
        setPointParams({ action: BURIED_API.PERDETAIL_FQMF });
        NavigationService.goPage({ houseId: id, houseDetail: record }, 'HouseInitiateInterview');
      },
    },
    {
      name: '领用钥匙',
      icon: KeyRound,
      tone: 'amber',
      isDisabled: !record.keyId || !mayTakeKeys || isOffMarket,
      onPress: work.requisitionKeyClick,
      opensModal: true,
    },
    {
      name: '推广视频',
      icon: Video,
      tone: 'pink',
      onPress: work.uploadFilm,
      opensModal: true,
    },
    {
      name: '房源码',
      icon: QrCode,
      tone: 'blue',
      isDisabled: !isMaintainer || isOffMarket,
      // The loaded record travels along as mainData beside the id.
      onPress: () =>
        NavigationService.goPage({ houseId: id, houseType: isForSale, mainData: record }, 'HouseSourceCode'),
    },
    {
      name: '剪辑视频',
      icon: Clapperboard,
      tone: 'violet',
      onPress: work.withRoomForFilm(work.makeFilm),
      opensModal: true,
    },
    {
      name: record.isUnion ? '取消联卖' : '房源联卖',
      icon: Handshake,
      tone: 'green',
      isDisabled: house.houseDetailButton || isOffMarket,
      onPress: changes.exitSaleAction,
    },
    {
      name: '成为维护人',
      icon: UserRoundCheck,
      tone: 'blue',
      isDisabled: house.becomeMaintainerButton || status !== ON_MARKET,
      onPress: work.becomeMainerClick,
      opensModal: true,
    },
    {
      name: '举报房源',
      icon: Flag,
      tone: 'pink',
      isDisabled: status !== ON_MARKET,
      onPress: () => NavigationService.goPage({ houseId: id, detailKind: isForSale }, 'HouseTipOff'),
    },
    {
      name: '房源标签',
      icon: Tags,
      tone: 'amber',
      isDisabled: !isMaintainer || isOffMarket,
      // Here houseType is the businessType, whereas the pages for the house code and the portal
      // results get isForSale under the same name. The two must not be swapped.
      onPress: () =>
        NavigationService.goPage({ houseId: id, houseType: house.codes.businessType }, 'UploadHouseTagEdit'),
    },
    ...(houseModuleSalesControlChart ? [salesChart] : []),
    ...(isForSale || !rentOnlineSign ? [] : [signing]),
    {
      name: '同步房源',
      icon: Share2,
      tone: 'green',
      isDisabled: status !== ON_MARKET,
      onPress: sync.open,
      opensModal: true,
    },
    { name: '物业地址', icon: MapPin, tone: 'orange', onPress: owner.showAddress, opensModal: true },
    { name: '查看楼层', icon: Layers, tone: 'violet', onPress: work.showFloor, opensModal: true },
    {
      name: '调价记录',
      icon: ChartColumn,
      tone: 'amber',
      // The records can be read at any status; the flag only passes on whether the price may be
      // changed.
      onPress: () => goPriceRecords(house, changePriceDisable),
    },
    {
      name: '同步结果',
      icon: ListChecks,
      tone: 'sky',
      onPress: () => NavigationService.goPage({ houseId: id, houseType: isForSale }, 'HouseSnychResult'),
    },
    {
      name: '无效房源',
      icon: CircleOff,
      tone: 'pink',
      isDisabled: house.uselessHouseButton || status !== ON_MARKET,
      onPress: work.wxfyClick,
      opensModal: true,
    },
  ];

  // The sheet for the address is not among these: it belongs to useOwner, whose `sheets` the page
  // has to render itself.
  return {
    entries,
    boxes: changes.boxes,
    sheet: sync.sheet,
    question: work.question,
  };
}
