/*
 * Lets the user pick a building of the chosen community and, with `showHouseAddress`, also its
 * unit, floor and door, step by step in a modal box. Picks go into a working copy in the store;
 * only 确定 and 重置 carry it over to the applied copy, which the bar sums up, and refresh the list.
 * Opening the box starts the working copy afresh from the applied one. The step buttons load the
 * options of a page before showing it, and drop a list that arrives after the picks above it have
 * changed.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { Toast } from '@/component/PQComponent/Toast';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useBusy } from '@/core/hooks/useBusy';
import { kindAt, paraAt, resAt } from '@/core/houseKinds';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { estateApi } from '@/services/estateService';
import { houseListActions } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import type { AddressChoice } from '@/store/houseParameters';
import type { HouseListState } from '@/store/slices/houseListReducer';
import { chosenAt, isSameAbove, optionsAt, STEPS, summaryOf, whatIsMissing, withOption } from './buildingChoice';
import { scrollToTopOf } from './useHouseSearch';

interface Props {
  /**
   * New homes, tab 2, have no building search, so the type keeps them out.
   */
  tabIndex: 0 | 1;
  /** Off: only a building can be chosen. */
  showHouseAddress: boolean;
}

/**
 * Binds the search to the store fields of one tab. The bar and the box share its result, so
 * `Steps` needs no store access of its own.
 */
function useBuildingSearch(tabIndex: 0 | 1) {
  const dispatch = useAppDispatch();
  const kind = kindAt(tabIndex);
  // `as const` keeps these names as literal key types, so that `houseList[open]` and
  // `houseList[working]` get the type of their own field.
  const open = `${kind}SearchBlockModalVisible` as const;
  const working = `${paraAt(tabIndex)}AddressObj` as const;
  const applied = `${paraAt(tabIndex)}AddressObjUsed` as const;
  const buildings = `${kind}BlockList` as const;
  const houseList = useAppSelector((state) => state.houseList);
  const estateId = houseList[`${paraAt(tabIndex)}EstateID`];
  // Ties the value to the type of its field, so a wrong pair does not compile.
  const write = <Field extends keyof HouseListState>(field: Field, value: HouseListState[Field]) =>
    dispatch(houseListActions.houseSearchChangePara(field, value));
  // The list goes back to the top as well, since the old scroll position means nothing in a new
  // result.
  const refresh = () => {
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
  };

  return {
    estateId,
    estateName: houseList[`${paraAt(tabIndex)}EstateName`],
    blocks: houseList[buildings],
    isOpen: houseList[open],
    choice: houseList[working],
    summary: summaryOf(houseList[applied]),
    // Reads the store at the moment of the call; `choice` above belongs to the last render and may
    // be out of date after an await.
    readChoice: () => appStore.getState().houseList[working],
    setChoice: (choice: AddressChoice) => write(working, choice),
    close: () => write(open, false),
    switchModalBox() {
      if (!houseList[open]) {
        // An abandoned draft is overwritten here: with 5栋 applied and 6栋 picked but not confirmed,
        // the box opens on 5栋 again. The spread gives the draft an object of its own.
        write(working, { ...houseList[applied] });
        // Asked for only while the list is empty. A failed call is ignored, and the next opening
        // asks again if there are still no buildings.
        if (!houseList[buildings].length) dispatch(houseListActions.getHouseBlock(tabIndex, estateId)).catch(() => {});
      }
      write(open, !houseList[open]);
    },
    // Both copies are written before the refresh is asked for, so that it runs on the new choice.
    // 重置 comes through here too with `{}`, which empties both and closes the box.
    apply(choice: AddressChoice) {
      write(working, choice);
      write(applied, { ...choice });
      refresh();
      write(open, false);
    },
    clearPreciseSearch() {
      // The refresh is handed over as a callback, so the reset decides when the list is loaded
      // again.
      dispatch(houseListActions.houseSearchResetFilter(kind, refresh));
    },
  };
}

/** Names the chosen community, and narrows the list to a building, unit, floor and door of it. */
export function PreciseBuildingSearch({ tabIndex, showHouseAddress, children }: Props & { children: React.ReactNode }) {
  const search = useBuildingSearch(tabIndex);
  const Arrow = search.isOpen ? ChevronUp : ChevronDown;
  // With nothing applied the summary is empty, which also brings up the placeholder label.
  const color = search.summary ? TEXT_COLOR.THEME : TEXT_COLOR.T_666;
  return (
    <>
      {search.estateId !== '' && (
        <View style={styles.bar}>
          <Pressable
            style={styles.estate}
            onPress={search.clearPreciseSearch}
            accessibilityRole="button"
            accessibilityLabel={`取消${search.estateName}`}
          >
            <Text style={styles.estateName} numberOfLines={1}>
              {search.estateName}
            </Text>
            <X size={scaleSize(26)} color={TEXT_COLOR.THEME} />
          </Pressable>
          <Pressable style={styles.selector} onPress={search.switchModalBox} accessibilityRole="button">
            <Text style={[styles.summary, { color }]} numberOfLines={1}>
              {search.summary || '楼栋选择'}
            </Text>
            <Arrow size={scaleSize(28)} color={color} />
          </Pressable>
        </View>
      )}
      <DividerLine />
      <View style={styles.area}>
        {children}
        <PQModalBox
          isOpen={search.isOpen}
          onClosed={search.close}
          style={styles.box}
          contentView={<Steps search={search} showHouseAddress={showHouseAddress} />}
        />
      </View>
    </>
  );
}

interface StepsProps {
  search: ReturnType<typeof useBuildingSearch>;
  showHouseAddress: boolean;
}

/** Loads what the next step offers, unless the choice holds it already. */
async function listFor(step: number, choice: AddressChoice): Promise<Partial<AddressChoice>> {
  // An answer without a list is stored as `[]`. That counts as loaded, so the units are not asked
  // for again until another building is picked.
  if (step === 1 && !choice.cellListData) {
    return { cellListData: (await estateApi.searchEstateBlockDoor(choice.blockId ?? '', true)) ?? [] };
  }
  if (step === 2 && !choice.floorListData) {
    const floors = (await estateApi.getUnitFloors(choice.cellId ?? '', true)) ?? [];
    // The service gives bare floor numbers; 12 becomes `{ id: 12, name: '12层' }`.
    return { floorListData: floors.map((floor) => ({ id: floor, name: `${floor}层` })) };
  }
  // The fallbacks for unit and floor are there for the types: `swipeStep` checks that a floor is
  // picked, and `withOption` takes the floor away when the unit changes.
  if (step === 3 && !choice.doorListData) {
    const doors = await estateApi.searchEstateBlockDoorFloor(choice.cellId ?? '', choice.floor ?? 0, true);
    return { doorListData: doors ?? [] };
  }
  // Step 0 has its buildings in the store, and a list already held needs no call. Merging `{}`
  // changes nothing.
  return {};
}

function Steps({ search, showHouseAddress }: StepsProps) {
  // Index into `STEPS`, 0 to 3; the conditions on the step buttons keep `page - 1` and `page + 1`
  // in that range.
  const [page, setPage] = useState(0);
  const [isBusy, run] = useBusy();
  const { choice, blocks } = search;

  // Goes to a step in either direction. Back from door to floor takes the same path, but finds its
  // list in the choice and makes no call.
  const swipeStep = (step: number) =>
    run(async () => {
      const asked = search.readChoice();
      const missing = whatIsMissing(asked, step);
      if (missing) return void Toast.show(missing);
      // A failed call becomes undefined and leaves the page where it is, whereas an empty list is
      // a result and opens the page with its empty state.
      const list = await listFor(step, asked).catch(() => undefined);
      const present = search.readChoice();
      // Units asked for 5栋 that arrive once 6栋 is picked are dropped here, because `blockId`
      // differs between the two readings.
      if (!list || !isSameAbove(asked, present, step)) return;
      // Merged into the present choice, not the asked one, so that a pick changed meanwhile at
      // this step or below is kept.
      search.setChoice({ ...present, ...list });
      setPage(step);
    });

  // Worked out for all the steps, since the pager gets its pages at once. The length also decides
  // about the next button: a page with nothing to pick offers none.
  const options = STEPS.map((_, step) => optionsAt(choice, step, blocks));
  return (
    <View style={styles.steps}>
      <SwipePager
        index={page}
        onChange={setPage}
        pages={STEPS.map((title, step) => ({
          key: title,
          content: (
            <ScrollView contentContainerStyle={styles.step} showsVerticalScrollIndicator={false}>
              <Text style={styles.title}>{title}</Text>
              {options[step].length ? (
                <CheckBox
                  hasControlled
                  listData={options[step]}
                  fieldNames={{ text: 'text', valueName: 'id' }}
                  value={chosenAt(choice, step)}
                  handleChange={(id, option) =>
                    search.setChoice(withOption(choice, step, id === undefined ? undefined : option))
                  }
                />
              ) : (
                <EmptyStates Type="emptyData" StatesText="没有内容" _Flex />
              )}
            </ScrollView>
          ),
        }))}
      />
      <View style={styles.footer}>
        <Button
          line
          text="重置"
          icon={RotateCcw}
          iconStyle={styles.resetIcon}
          onPress={() => search.apply({})}
          style={styles.button}
        />
        {showHouseAddress && page > 0 && (
          <Button
            line
            text={STEPS[page - 1]}
            disabled={isBusy}
            onPress={() => swipeStep(page - 1)}
            style={styles.button}
          />
        )}
        {showHouseAddress && page < 3 && options[page].length > 0 && (
          <Button
            line
            text={STEPS[page + 1]}
            disabled={isBusy}
            onPress={() => swipeStep(page + 1)}
            style={styles.button}
          />
        )}
        <Button type="primary" text="确定" onPress={() => search.apply(choice)} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * `area` takes the height left under the bar and cuts off what is drawn past its edges.
 * `flexShrink` lets a long community name or summary give way, so that both stay in one row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(18),
    backgroundColor: '#FFFFFF',
  },
  estate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    flexShrink: 1,
    height: scaleSize(52),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(26),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  estateName: { flexShrink: 1, fontSize: setSpText(24), color: TEXT_COLOR.THEME },
  selector: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), flexShrink: 1 },
  summary: { flexShrink: 1, fontSize: setSpText(26) },
  area: { flex: 1, overflow: 'hidden' },
  box: { height: scaleSize(780) },
  steps: { flex: 1 },
  step: { flexGrow: 1, paddingHorizontal: scaleSize(32), paddingTop: scaleSize(24), paddingBottom: scaleSize(24) },
  title: {
    fontSize: setSpText(30),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  footer: {
    flexDirection: 'row',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(16),
  },
  button: { flex: 1 },
  resetIcon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(8) },
});
