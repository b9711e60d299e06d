/*
 * Lays out a customer's basic facts as tiles, two to a row, below a label for the deals he has
 * made, if any. Values are derived from the record first and handed to Tile, which decides between
 * plain text, a ready-made element and a placeholder. A tile reacts to touch only if it gets a
 * handler, so copying and calling are switched on or off by passing or omitting one.
 */
import Copy from 'lucide-react-native/icons/copy';
import Phone from 'lucide-react-native/icons/phone';
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { callCustomer } from '@/component/shared/contact/callCustomer';
import { copyText } from '@/component/shared/contact/copyText';
import { dealKinds, demandKinds } from '@/component/shared/customers/customerKinds';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import { returnCustomGrade } from '@/core/utils/statusDictionaries';
import type { CustomerDetailRecord } from '@/services/customerRecords';
import { maskedPhone, sourceText } from '../parts/customerTexts';

interface Props {
  id: string;
  mainData: CustomerDetailRecord;
}

/** Who the customer is, at a glance. */
export function CustomerBaseInfoSection({ id, mainData }: Props) {
  const { custom, refId } = mainData;
  // Takes the first code alone. With none, phone is undefined, maskedPhone is skipped and the tile
  // falls back to its placeholder.
  const [phone] = codesOf(custom.tel);
  // mainData.tel is the maintainer's number, the one MaintainerBlock dials, not the customer's.
  // The customer can thus be called from here only when the stored CellPhone equals it exactly.
  // Both the handler and the phone icon hang on this one flag.
  const isCallable = Boolean(phone) && AppStorage.get('CellPhone') === mainData.tel;
  const deals = dealKinds(custom);
  // An empty list has to reach Tile as '' and not as an element: an element would be shown as it
  // is, and the placeholder would be lost.
  const kinds = demandKinds(custom.requirementType);
  const openAll = () => NavigationService.goPage({ id }, 'CustomerBaseDetail');

  return (
    <TitledCard title="基本信息" onMore={openAll}>
      {deals.length > 0 && <HouseTypeLabel labelList={['成交', ...deals]} />}
      <View style={styles.tiles}>
        <Tile title="姓名" value={custom.name}>
          {Array.from({ length: custom.customerWishes ?? 0 }, (_, star) => (
            <Star key={star} size={ICON} color={GOLD} fill={GOLD} />
          ))}
        </Tile>
        <Tile title="客源编号" value={custom.no} isLink onPress={custom.no ? () => copyText(custom.no) : undefined}>
          {Boolean(custom.no) && <Copy size={ICON} color={TEXT_COLOR.THEME} />}
        </Tile>
        <Tile title="性别" value={custom.sex} />
        <Tile
          title="手机号码"
          value={phone && maskedPhone(phone)}
          onPress={isCallable ? () => callCustomer({ id, tel: phone, refId }, { confirmText: '确定' }) : undefined}
        >
          {isCallable && <Phone size={ICON} color={TEXT_COLOR.THEME} />}
        </Tile>
        <Tile title="客户等级" value={returnCustomGrade(custom.customGrade)} />
        <Tile title="客户需求" value={kinds.length ? <HouseTypeLabel type={1} labelList={kinds} /> : ''} />
        <Tile title="委托来源" value={sourceText(mainData)} />
        <Tile title="微信号码" value={custom.weChatNo} />
        <Tile title="首次委托时间" value={custom.createTime?.slice(0, 10)} />
        <Tile title="备注" value={custom.remark?.replace(/[\r\n]/g, '')} />
      </View>
    </TitledCard>
  );
}

interface TileProps {
  title: string;
  value?: ReactNode;
  isLink?: boolean;
  onPress?: () => unknown;
  /** Behind the value. */
  children?: ReactNode;
}

/**
 * Objects, such as a label list, are rendered directly; other values go into a one-line Text,
 * where undefined, '' and 0 give way to 暂无数据. isLink merely colours the value, while onPress makes
 * the tile pressable and announces it as a button.
 */
const Tile = ({ title, value, isLink = false, onPress, children }: TileProps) => (
  <Pressable
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    disabled={!onPress}
    onPress={() => void onPress?.()}
    accessibilityRole={onPress ? 'button' : undefined}
  >
    <Text style={styles.title}>{title}</Text>
    <View style={styles.line}>
      {typeof value === 'object' ? (
        value
      ) : (
        <Text style={[styles.value, isLink && styles.link]} numberOfLines={1}>
          {value || '暂无数据'}
        </Text>
      )}
      {children}
    </View>
  </Pressable>
);

const ICON = scaleSize(26);
const GOLD = '#F5A623';

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaleSize(14) },
  tile: {
    width: '49%',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(16),
    borderRadius: scaleSize(12),
    backgroundColor: '#F3F3F3',
  },
  pressed: { opacity: 0.6 },
  title: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(40) },
  value: { flexShrink: 1, fontSize: setSpText(28), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  link: { color: TEXT_COLOR.THEME },
});
