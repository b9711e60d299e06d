/*
 * Turns the icon value of an application into something to draw. The value is looked up in a table
 * of names first, and a hit gives a drawn icon with its tone. Otherwise it is loaded as a picture
 * if it looks like an address, and if it does not, a blue grid stands in. Nothing is stored
 * between renders, so the same value and size lead to the same branch.
 */
import AudioLines from 'lucide-react-native/icons/audio-lines';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BookOpen from 'lucide-react-native/icons/book-open';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import Building2 from 'lucide-react-native/icons/building-2';
import Calculator from 'lucide-react-native/icons/calculator';
import Camera from 'lucide-react-native/icons/camera';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChartLine from 'lucide-react-native/icons/chart-line';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import ClipboardPen from 'lucide-react-native/icons/clipboard-pen';
import ContactRound from 'lucide-react-native/icons/contact-round';
import Database from 'lucide-react-native/icons/database';
import FilePlus from 'lucide-react-native/icons/file-plus-2';
import FileSignature from 'lucide-react-native/icons/file-signature';
import FileText from 'lucide-react-native/icons/file-text';
import Gift from 'lucide-react-native/icons/gift';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Handshake from 'lucide-react-native/icons/handshake';
import History from 'lucide-react-native/icons/history';
import House from 'lucide-react-native/icons/house';
import ImageIcon from 'lucide-react-native/icons/image';
import Key from 'lucide-react-native/icons/key';
import KeyRound from 'lucide-react-native/icons/key-round';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import ListChecks from 'lucide-react-native/icons/list-checks';
import LockKeyholeOpen from 'lucide-react-native/icons/lock-keyhole-open';
import Mail from 'lucide-react-native/icons/mail';
import MapIcon from 'lucide-react-native/icons/map';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Palette from 'lucide-react-native/icons/palette';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import Plus from 'lucide-react-native/icons/plus';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Store from 'lucide-react-native/icons/store';
import Trophy from 'lucide-react-native/icons/trophy';
import UserSearch from 'lucide-react-native/icons/user-search';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';

/** The icons that the server may name instead of sending a picture. */
const drawnIcons: Record<string, [icon: PictureSource, tone: Tone] | undefined> = {
  house: [House, 'blue'],
  rent: [KeyRound, 'green'],
  newHouse: [Building2, 'amber'],
  customer: [Users, 'violet'],
  report: [ClipboardPen, 'orange'],
  map: [MapIcon, 'amber'],
  add: [Plus, 'blue'],
  record: [FilePlus, 'green'],
  verify: [BadgeCheck, 'green'],
  survey: [Camera, 'violet'],
  data: [Database, 'sky'],
  store: [Store, 'violet'],
  key: [Key, 'orange'],
  expert: [GraduationCap, 'blue'],
  poster: [ImageIcon, 'pink'],
  material: [Palette, 'amber'],
  agent: [UserSearch, 'sky'],
  call: [PhoneCall, 'green'],
  recording: [AudioLines, 'violet'],
  bonus: [Gift, 'pink'],
  contract: [FileText, 'green'],
  rentContract: [FileSignature, 'violet'],
  market: [ChartLine, 'pink'],
  board: [ChartColumn, 'blue'],
  honour: [Trophy, 'amber'],
  history: [History, 'violet'],
  approval: [ShieldCheck, 'blue'],
  calculator: [Calculator, 'green'],
  questionnaire: [ListChecks, 'orange'],
  college: [BookOpen, 'sky'],
  notice: [Megaphone, 'orange'],
  letter: [Mail, 'sky'],
  video: [CirclePlay, 'pink'],
  contacts: [ContactRound, 'blue'],
  partners: [Handshake, 'blue'],
  earnings: [HandCoins, 'orange'],
  company: [BriefcaseBusiness, 'violet'],
  bill: [ReceiptText, 'orange'],
  unseal: [LockKeyholeOpen, 'green'],
};

/**
 * Both may be left out: no icon leads to the blue grid, and no size means 72, which is what the
 * tiles of HomeAppGrid get.
 */
interface Props {
  /** A picture's address, or the name of a drawn icon. */
  icon?: string;
  /** Design units. */
  size?: number;
}

export function AppIcon({ icon = '', size = 72 }: Props) {
  // The table comes before the address test because a name has no slash: 'rent' would fail that
  // test and end up as the grid instead of a green key. To support a further name, add it to the
  // table; no branch has to change.
  const drawn = drawnIcons[icon];
  // SoftIcon receives the size in design units, unscaled, here and in the next branch. Only the
  // picture below is scaled in this component.
  if (drawn) return <SoftIcon icon={drawn[0]} tone={drawn[1]} size={size} />;
  // An address starts with a slash, or with http: or https: and then a slash, in small letters. So
  // '/a.png' and '//host/a.png' pass, while 'a.png', an unlisted name like 'garden' and an empty
  // string get the grid.
  if (!/^(https?:)?\//.test(icon)) return <SoftIcon icon={LayoutGrid} tone="blue" size={size} />;
  const side = scaleSize(size);
  // The suffix from watermark is joined to the end of the address as plain text, so the icon has
  // to be an address that can carry it. The picture fills the box, so the box alone decides the
  // size.
  return (
    <View style={[styles.picture, { width: side, height: side }]}>
      <NetworkPicture uri={icon + watermark.default.x} style={StyleSheet.absoluteFill} isWhole />
    </View>
  );
}

/**
 * Hidden overflow is what rounds the picture's corners. Width and height are set inline because
 * they depend on the size prop.
 */
const styles = StyleSheet.create({ picture: { borderRadius: scaleSize(16), overflow: 'hidden' } });
