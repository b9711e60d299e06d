/*
 * Loads one record by the `houseId` it was opened with and shows it as a scrolling stack of titled
 * cards. The loaded record first goes to `Basics`, which draws the heading figures, and then
 * through `sectionsOf`, which turns it into plain titles and name-value pairs for the page to
 * render in one uniform way. The same record, read outside the loader's callback, decides whether
 * the page gets a button that leads on to `GiveEvidenceEdit`. Nothing is edited here: what the
 * page shows follows from the loaded record and the stored user id.
 */
import Copy from 'lucide-react-native/icons/copy';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { copyText } from '@/component/shared/contact/copyText';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import { orientationShow, returnmfitment } from '@/core/utils/houseDictionaries';
import { isSameId } from '@/core/utils/isSameId';
import { formatAmountThousand } from '@/core/utils/money';
import { type HousePreInput, prerecordHouseApi } from '@/services/prerecordHouseService';

interface Params {
  /** The list that it was opened from. */
  houseType: string;
  houseId: string;
}

/**
 * This is the `mergeResult` code that `houseStatusData` labels 待审核房源. `RecordedHouseCell` gives
 * the same code its own label colour, so the three places have to agree on it.
 */
const NEEDS_PROOF = 3;

/** One house that was recorded in advance. Who recorded it proves it here when that is asked. */
export default function PrerecordHouseDetail({ params: { houseId } }: ScreenProps<Params>) {
  // `houseId` is both the argument and the dependency, so the load is tied to the house in the
  // route and not to the first one shown.
  const detail = useLoad(() => prerecordHouseApi.getHousepreinputDetail(houseId), [houseId]);
  const record = detail.data;
  // Both conditions must hold: the result is 3 and the record was created by the stored user.
  // Before the record has loaded, `record?.mergeResult` is undefined, the comparison is false and
  // `createId` is never read, so the button does not appear early.
  const canProve = record?.mergeResult === NEEDS_PROOF && isSameId(record.createId, AppStorage.get('Id'));

  return (
    <Page
      {...(record &&
        canProve && {
          mainButton: {
            text: '上传举证信息',
            disabled: record.dayLimit,
            // The record's own id travels under the name `housePreInputId`, together with the
            // proof images it already has. A truthy `dayLimit` leaves the button visible but
            // disabled.
            onPress: () =>
              NavigationService.goPage({ housePreInputId: record.id, proofImgs: record.proofImgs }, 'GiveEvidenceEdit'),
          },
        })}
    >
      <LoadedRecord load={detail} skeleton="details">
        {(prerecordDetail) => (
          <ScrollView contentContainerStyle={styles.sections}>
            <Basics record={prerecordDetail} />
            {sectionsOf(prerecordDetail).map(({ title, rows }) => (
              <TitledCard key={title} title={title} style={styles.rows}>
                {rows.map(([name, value]) => (
                  <InfoRow key={name} title={[name]} content={[value || '--']} numberofLine={10} style={styles.row} />
                ))}
              </TitledCard>
            ))}
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * A `delegateType` of 1 means a sale, priced in 万; any other value, a missing one included, is
 * treated as a rental priced in 元. The label and the unit test the same condition and have to
 * change together.
 */
function Basics({ record }: { record: HousePreInput }) {
  const { houseNo, delegateType, houseRoomcount, houseHallcount } = record;
  const figures = [
    [
      delegateType === 1 ? '售价' : '租价',
      `${formatAmountThousand(record.housePrice)}${delegateType === 1 ? '万' : '元'}`,
    ],
    ['户型', `${houseRoomcount}室${houseHallcount}厅`],
    ['面积', `${record.houseArea}m²`],
  ];
  // `Boolean(houseNo)` keeps an empty number from being rendered itself: React Native does not
  // accept bare text outside a `Text`. The whole number row, label and icon, is one press target
  // that copies the bare number without its label.
  return (
    <TitledCard title={record.houseName}>
      {Boolean(houseNo) && (
        <Pressable style={styles.number} onPress={() => copyText(houseNo)} accessibilityRole="button">
          <Text style={styles.name}>房源编号 {houseNo}</Text>
          <Copy size={scaleSize(28)} color={TEXT_COLOR.THEME} />
        </Pressable>
      )}
      <View style={styles.figures}>
        {figures.map(([name, value]) => (
          <View key={name} style={styles.figure}>
            <Text style={styles.value}>{value}</Text>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </TitledCard>
  );
}

/**
 * A value may be missing. The page prints `--` for anything falsy, so a builder of rows can hand
 * over undefined or an empty string without a fallback of its own.
 */
type Rows = [name: string, value: string | number | undefined][];

/**
 * Section titles and row names double as React keys on the page, so titles must be unique in the
 * result and names unique within a section. The landline drops missing halves before joining: 010
 * and 1234 give 010-1234, 1234 alone stays 1234, and neither gives an empty string, shown as `--`.
 * The address keeps its four places, so a missing part leaves its dash behind.
 */
function sectionsOf(record: HousePreInput): { title: string; rows: Rows }[] {
  const { ownerTelFirst, ownerTelAfter, houseBathroomcount, hosueKitchenroomcount } = record;
  // This picks between two rows in one slot: a sale shows its unit price, a rental its decoration.
  // The rejection section at the end exists only when there is a `reasion`.
  const isForSale = record.delegateType === 1;
  return [
    {
      title: '业主信息',
      rows: [
        ['业主姓名', record.ownerName],
        ['手机号码', record.ownerMobile],
        ['微信', record.ownerWechat],
        ['座机号码', [ownerTelFirst, ownerTelAfter].filter(Boolean).join('-')],
      ],
    },
    {
      title: '房屋信息',
      rows: [
        ['委托类型', isForSale ? '出售' : '出租'],
        ['具体地址', [record.blockName, record.unitName, record.floorName, record.doorName].join('-')],
        ['厨卫', `${houseBathroomcount}卫${hosueKitchenroomcount}厨`],
        ['房屋朝向', orientationShow(record.houseFace)],
        isForSale
          ? ['单价', `${formatAmountThousand(record.houseUnitPrice)}元/m²`]
          : ['装修情况', returnmfitment(record.houseDecoration)],
        ['录入人名', record.createBy],
        ['录入时间', splitStrings(record.createTime)],
        ['并网时间', splitStrings(record.mergeStartTime)],
      ],
    },
    ...(record.reasion ? [{ title: '驳回信息', rows: [['驳回原因', record.reasion]] as Rows }] : []),
  ];
}

const styles = StyleSheet.create({
  sections: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  rows: { gap: 0 },
  row: { marginLeft: 0 },
  number: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  figures: {
    flexDirection: 'row',
    paddingVertical: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: '#F7F9FC',
  },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  value: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
