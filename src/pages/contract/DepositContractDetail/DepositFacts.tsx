/*
 * Lays out the facts of a deposit: its status, a card of labelled values and the pictures. The
 * record is already loaded when it arrives here, whereas the photos come as a load that may still
 * be running or have failed, which is why Pictures decides for itself whether to appear.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DepositContractRecord, DepositPhotoEntry } from '@/services/depositContractService';
import { depositStatusText } from '../parts/depositStatus';

interface Props {
  record: DepositContractRecord;
  photos: Load<DepositPhotoEntry[]>;
}

const NO_DATA = '暂无数据';

export function DepositFacts({ record, photos }: Props) {
  const { text, color } = depositStatusText(record.advanceContractStatus);
  // Folds null into undefined, so one comparison covers both. A price of 0 is a known amount and
  // shows as ￥0元.
  const price = record.advancePrice ?? undefined;
  // The label doubles as React key and must be unique. Values may be missing: undefined, null and
  // empty strings all become NO_DATA when the rows are drawn.
  const facts: [string, string | undefined][] = [
    ['客源编号', record.customNo],
    ['客户姓名', record.customName],
    ['业主姓名', record.houseOwnerName],
    ['房源编号', record.houseCode],
    ['创建人员', record.createName],
    ['签约组织', record.signOrgnz],
    ['创建时间', record.createTime],
  ];
  // The number and the amount stand outside the list of facts because the amount has its own
  // format and colour.
  return (
    <ScrollView contentContainerStyle={styles.cards}>
      <View style={styles.status}>
        <Text style={styles.label}>状态</Text>
        <Text style={{ color, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE }}>{text}</Text>
      </View>
      <TitledCard title={record.estateName || NO_DATA}>
        <DividerLine />
        <View style={styles.facts}>
          <InfoRow title={['定金编号']} content={[record.advanceContractNo || NO_DATA]} />
          <InfoRow
            title={['定金金额']}
            content={[price === undefined ? NO_DATA : `￥${price}元`]}
            contentsStyle={styles.price}
          />
          {facts.map(([title, value]) => (
            <InfoRow key={title} title={[title]} content={[value || NO_DATA]} />
          ))}
        </View>
      </TitledCard>
      <Pictures photos={photos} />
    </ScrollView>
  );
}

function Pictures({ photos }: Pick<Props, 'photos'>) {
  // No card appears while the photos load for the first time or when there are none. A failed load
  // still gets one, so that the failure is not mistaken for a deposit without pictures.
  if (!photos.data?.length && photos.status !== 'failed') return null;
  // The entries are copied before sorting, since sort works in place and would reorder the loaded
  // data itself. Indexes 2, 0, 1 come out as 0, 1, 2.
  return (
    <LoadedCard title="定金合同信息" load={photos}>
      {(entries) => (
        <PhotoBlock
          photos={[...entries].sort((one, other) => one.index - other.index).map(({ imgUrl }) => imgUrl)}
          canSave
        />
      )}
    </LoadedCard>
  );
}

const styles = StyleSheet.create({
  cards: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  status: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  facts: { marginTop: -scaleSize(24), marginLeft: -scaleSize(24) },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
