/*
 * Presents one demand of the customer at a time: chips to choose it, buttons to edit or delete it,
 * its facts in rows, and the houses recommended for it. The shown key comes from the parent and
 * changes go back through onShow, so no choice is remembered here. Editing hands the matching part
 * of the record to a form, whereas deletion asks first and announces its success through events.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Dialog } from '@/component/PQComponent/Dialog';
import { Text, useTextSize } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { events } from '@/core/events';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { CustomerDetailRecord, RecommendData } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { demandFacts } from './demandFacts';
import { type DemandTab as Tab, WITHOUT_HOUSES } from './demandTabs';
import { AwaitedHouses, RecommendHouseCarousel } from './RecommendHouseCarousel';

interface Props {
  id: string;
  mainData: CustomerDetailRecord;
  tabs: Tab[];
  shownKey?: Tab['key'];
  onShow: (key: Tab['key']) => void;
  recommendData?: RecommendData;
}

/** The request numbers rentals and new homes the other way round. */
const deletions = {
  1: { type: 1, word: '二手住宅' },
  2: { type: 3, word: '租赁住宅' },
  3: { type: 2, word: '新房需求' },
} as const;

function askToDelete(id: string, key: Tab['key']) {
  const { type, word } = deletions[key];
  // The toast and both events wait for the request. If it fails they are skipped, so no success is
  // reported and no refresh is asked for.
  const deleteDemand = async () => {
    await customerApi.deleteDemand({ type, customerSourceId: id }, true);
    Toast.show('删除成功');
    events.emit('refreshCustomerList');
    events.emit('refreshCustomerDetail');
  };
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: `确认删除${word}信息吗？`,
    confirmAfterClose: true,
    // Nobody awaits this promise, so the catch ends a rejection here; otherwise it would surface
    // as an unhandled one.
    onConfirm: () => void deleteDemand().catch(() => {}),
  });
}

/**
 * Each kind of demand has its own form and its own part of the record. An absent part is sent as
 * {}, so the form still receives an object. Key 3 is the final else.
 */
function editDemand(id: string, key: Tab['key'], record: CustomerDetailRecord) {
  if (key === 1) NavigationService.goPage({ id, data: record.tradeDetail ?? {} }, 'EditTradeDemand');
  else if (key === 2) NavigationService.goPage({ id, data: record.rentDetail ?? {} }, 'EditRentDemand');
  else NavigationService.goPage({ id, data: record.customNewhouseDetailVO ?? {} }, 'EditNewHouseDemand');
}

/** What the customer looks for, and which houses would suit him. */
export function DemandTab({ id, mainData, tabs, shownKey, onShow, recommendData }: Props) {
  // Room for four full-width characters and a little more, which aligns the values behind the
  // labels: a text size of 10 gives 41. The hook has to stay above the early return, because hooks
  // must run in the same order on each render.
  const labelWidth = { width: 4.1 * useTextSize(LABEL) };
  if (!shownKey) return <EmptyStates Type="emptyData" _Flex />;
  // A height above WITHOUT_HOUSES means that the shown tab has reserved room for houses, which
  // AwaitedHouses fills while there is no recommendData. With data the carousel is shown whatever
  // the height.
  const isAwaited = tabs.some(({ key, viewHeight }) => key === shownKey && viewHeight > WITHOUT_HOUSES);
  // Each line of facts is keyed by its first label, so a line needs at least one pair and the
  // first labels must differ. noShow hides editing and deleting together.
  return (
    <View style={styles.tab}>
      <View style={styles.top}>
        <View style={styles.chips} accessibilityRole="tablist">
          {tabs.map(({ key, name }) => (
            <Pressable
              key={key}
              style={[styles.chip, key === shownKey && styles.shownChip]}
              onPress={() => onShow(key)}
              accessibilityRole="tab"
              aria-selected={key === shownKey}
            >
              <Text style={[styles.chipText, key === shownKey && styles.link]}>{name}</Text>
            </Pressable>
          ))}
        </View>
        {!mainData.noShow && (
          <>
            <TextButton text="编辑" onPress={() => editDemand(id, shownKey, mainData)} />
            <TextButton text="删除" onPress={() => askToDelete(id, shownKey)} />
          </>
        )}
      </View>
      <View style={styles.facts}>
        {demandFacts(shownKey, mainData).map((line) => (
          <View key={line[0][0]} style={styles.line}>
            {line.map(([label, value]) => (
              <View key={label} style={styles.fact}>
                <Text style={[styles.label, labelWidth]}>{label}</Text>
                <Text style={styles.value} numberOfLines={2}>
                  {value || '暂无数据'}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
      {recommendData ? (
        <RecommendHouseCarousel houseType={shownKey} recommendData={recommendData} />
      ) : (
        isAwaited && <AwaitedHouses houseType={shownKey} />
      )}
    </View>
  );
}

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable hitSlop={10} onPress={onPress} accessibilityRole="button">
    <Text style={[styles.chipText, styles.link]}>{text}</Text>
  </Pressable>
);

/**
 * Has to precede the styles, which use it while the module loads; the component reads it later, on
 * render.
 */
const LABEL = setSpText(26);

const styles = StyleSheet.create({
  tab: { flex: 1, paddingBottom: scaleSize(24) },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(28),
    height: scaleSize(96),
    paddingHorizontal: scaleSize(32),
  },
  chips: { flex: 1, flexDirection: 'row', gap: scaleSize(16) },
  chip: {
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(8),
    backgroundColor: '#F3F3F3',
  },
  shownChip: { backgroundColor: '#E4F1FF' },
  chipText: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
  facts: { flex: 1, paddingHorizontal: scaleSize(32) },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  fact: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), paddingRight: scaleSize(4) },
  label: { fontSize: LABEL, color: TEXT_COLOR.T_999 },
  value: { flex: 1, fontSize: LABEL, lineHeight: LABEL * 1.25, color: TEXT_COLOR.TITLE },
});
