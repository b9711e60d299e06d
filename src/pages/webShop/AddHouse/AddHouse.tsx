/*
 * Lets the user search houses of one kind, tick some of them over several searches and bind them
 * to the shop in one request. The choice lives in `Candidates`, apart from the paged list, and
 * feeds the ticks, the count in the footer, the sheet of chosen houses and the save button. After
 * saving, an event carrying the kind tells listeners to refresh their list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { useSend } from '@/component/shared/forms/useSend';
import { ChosenCount } from '@/component/shared/lists/ChosenCount';
import { PagedList } from '@/component/shared/lists/PagedList';
import { isAmong, withRow } from '@/component/shared/lists/rowChoice';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ChosenSheet } from '@/component/shared/overlays/ChosenSheet';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR } from '@/core/ThemeTokens';
import { onlineShopApi, type ShopHouse, type ShopHouseKind } from '@/services/onlineShopService';
import { HouseSummary } from '../parts/HouseSummary';
import { ShopSearch } from '../parts/ShopSearch';

interface Params {
  houseType: ShopHouseKind;
}

/** At a time. */
const MOST = 10;

/** Chooses what joins the shop, from one search after another. */
export default function AddHouse({ params: { houseType } }: ScreenProps<Params>) {
  // The key remounts everything when the kind changes, so the search text and the choice of one
  // kind never reach a request for the other.
  return <Candidates key={houseType} kind={houseType} />;
}

function Candidates({ kind }: { kind: ShopHouseKind }) {
  // Changing it alters the dependencies of the list below, which also puts it into each page
  // request.
  const [searchText, setSearchText] = useState('');
  // Holds whole houses and not just ids, because the sheet must draw rows that the current search
  // may no longer return.
  const [chosen, setChosen] = useState<ShopHouse[]>([]);
  // Set from the count, so a press on the footer with nothing chosen leaves the sheet closed.
  const [isOverview, setOverview] = useState(false);
  const [, send] = useSend();
  // Both the kind and the search text are used inside the request, so both must stand among the
  // dependencies; a page holds 10 houses.
  const list = usePagedList(
    (page) => onlineShopApi.getOptionalHouse({ page, size: 10, searchText }, kind),
    [kind, searchText],
  );

  // An empty choice ends here even if the button lets a press through. Only the ids are sent, with
  // the kind as a separate argument.
  const save = async () => {
    if (!chosen.length) return;
    await send(() => onlineShopApi.houseBindShop({ houseIds: chosen.map(({ id }) => id) }, kind), {
      doneText: '保存成功',
      // The kind goes with the event so that a listener can tell which list has changed.
      tell: () => events.emit('refreshShopHouseList', kind),
    });
  };

  return (
    <Page
      title="添加房源"
      hideUnderLine
      footer={<ChosenCount count={chosen.length} text="已选房源" onPress={() => setOverview(chosen.length > 0)} />}
      mainButton={{ text: '保存', onPress: save, isIncomplete: !chosen.length }}
    >
      <ShopSearch onSearch={setSearchText} />
      <PagedList
        list={list}
        skeleton="list"
        renderItem={(house) => (
          <CandidateRow
            house={house}
            kind={kind}
            isChosen={isAmong(chosen, house)}
            onPress={() => setChosen(withRow(chosen, house, MOST))}
          />
        )}
      />
      <ChosenSheet
        isOpen={isOverview}
        height={scaleSize(1100)}
        chosen={chosen}
        title={(count) => `已选房源 ${count}/${MOST}`}
        renderRow={(house, isChosen, toggle) => (
          <CandidateRow house={house} kind={kind} isChosen={isChosen} onPress={toggle} />
        )}
        onConfirm={setChosen}
        onClose={() => setOverview(false)}
      />
    </Page>
  );
}

/**
 * `onPress` differs by place: in the list it changes the choice at once, in the sheet it is the
 * sheet's own toggle, and the choice follows on confirmation.
 */
interface RowProps {
  house: ShopHouse;
  kind: ShopHouseKind;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Serves both the list and the sheet, so a house looks the same in either. The whole card acts as
 * the checkbox; the mark only shows the state.
 */
const CandidateRow = ({ house, kind, isChosen, onPress }: RowProps) => (
  <PressableCard style={styles.row} onPress={onPress} holdsButton role="checkbox" aria-checked={isChosen}>
    <View style={styles.mark}>
      <ChosenMark isChosen={isChosen} />
    </View>
    <HouseSummary house={house} kind={kind} />
  </PressableCard>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  mark: { justifyContent: 'center' },
});
