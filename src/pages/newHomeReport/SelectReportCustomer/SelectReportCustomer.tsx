/*
 * Searches customers page by page and hands the pressed one to whoever opened the screen.
 * `useKeyword` supplies both the props of the search bar and `asked`, whose text goes into the
 * request and which is the list's dependency. A press calls `selectCustomer` from the params first
 * and closes the screen after that, so there is no separate step to confirm.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import type { CustomerRow } from '@/services/customerRows';
import { customerApi } from '@/services/customerService';
import { CustomerAvatar } from '../parts/CustomerAvatar';
import { useKeyword } from '../parts/useKeyword';

/**
 * Limits what the row and the receiver may rely on to these five fields of a customer.
 */
type PickedCustomer = Pick<CustomerRow, 'id' | 'name' | 'tel' | 'sex' | 'requirementType'>;

interface Params {
  selectCustomer: (customer: PickedCustomer) => void;
}

const SIZE = 20;
/**
 * Pairs of code and label. Their order here is the order of the labels on a row.
 */
const KINDS = [
  ['3', '新房'],
  ['1', '二手'],
  ['2', '租赁'],
];

/**
 * Filters KINDS instead of walking the customer's codes, so an unknown code is dropped and a
 * repeated one gives a single label. Codes '1' and '3', in whichever order, give 新房 and then 二手.
 */
const kindsOf = ({ requirementType }: PickedCustomer) => {
  const codes = codesOf(requirementType);
  return KINDS.filter(([code]) => codes.includes(code)).map(([, name]) => name);
};

/** Picks the customer who is reported. */
export default function SelectReportCustomer({ params: { selectCustomer } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const { asked, field } = useKeyword();
  const list = usePagedList(
    (page) =>
      customerApi.getCustomList({
        page,
        size: SIZE,
        searchText: asked.text,
        requirementType: null,
        customerWishes: null,
      }),
    [asked],
  );
  const pick = (customer: PickedCustomer) => {
    selectCustomer(customer);
    closeScreen();
  };

  return (
    <Page title="客源姓名">
      <SearchBar {...field} onCancel={Keyboard.dismiss} placeholder="请输入客源姓名、电话" />
      <PagedList
        list={list}
        skeleton="singleImgeLine"
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        rowHeight={() => ROW}
        empty={<EmptyStates Type="emptyData" StatesText="暂无数据" _Flex />}
        renderItem={(customer) => <Row customer={customer} onPress={() => pick(customer)} />}
      />
    </Page>
  );
}

/**
 * Only the first phone number is shown, and "-" stands in when there is none.
 */
const Row = ({ customer, onPress }: { customer: PickedCustomer; onPress: () => void }) => (
  <PressableCard style={styles.row} onPress={onPress}>
    <CustomerAvatar sex={customer.sex} size={80} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {customer.name}
      </Text>
      <Text style={styles.phone} numberOfLines={1}>
        {codesOf(customer.tel)[0] || '-'}
      </Text>
    </View>
    <HouseTypeLabel type={1} labelList={kindsOf(customer)} />
  </PressableCard>
);

/**
 * Serves both as the fixed height in the row style and as the `rowHeight` given to the list. The
 * two must agree, so change the height here and nowhere else. The component above may use it
 * because it reads it only while rendering, but `styles` reads it at once and has to stay below.
 */
const ROW = scaleSize(144);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: ROW,
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(10) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
