/*
 * Edits the types and trade areas that a customer clue asks for. The districts are loaded first,
 * because the clue holds names of trade areas while saving needs ids. Once they are there, the
 * names are turned into rows, the fields start from these, and ClueForm handles changes and
 * saving.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { rowsOf, type TradeAreaRow } from '@/component/shared/demands/demandForms';
import { TradeAreaRows } from '@/component/shared/demands/TradeAreaRows';
import { type Districts, useDistricts } from '@/component/shared/demands/useDistricts';
import { FormCard } from '@/component/shared/forms/FormCard';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import type { AreaWithTrades } from '@/services/baseService';
import { callCenterClueService } from '@/services/callCenterClueService';
import type { CustomerClue } from '@/services/callCenterRecords';
import { ClueForm } from './ClueForm';

const TITLE = '基础信息';
const demandTypes = MULSELECTLIST.requirementTypeTxt;

/** A clue names its trade areas, and is saved with their ids. */
function rowsNamed(names: string[], districts: AreaWithTrades[]) {
  // The first area with a matching name wins. An unknown name leaves an empty place: if 'A' has
  // the id 7 and 'B' is unknown, rowsOf receives '7,'.
  const tradeAreas = districts.flatMap(({ tradeAreaList }) => tradeAreaList);
  return rowsOf(names.map((name) => tradeAreas.find((one) => one.name === name)?.id ?? '').join());
}

/** What somebody looks for, and where. */
export function CustomerClueForm({ clue }: { clue: CustomerClue }) {
  const districts = useDistricts();
  // Fields is not drawn before the districts are found. It has to be so, as it takes `known` as
  // initial state and would ignore rows that come later.
  const load = useLoad(districts.load, [], { isOnce: true });
  return (
    <LoadedPage title={TITLE} load={load} skeleton="singleLine">
      {(found) => <Fields clue={clue} known={rowsNamed(clue.tradeNameList ?? [], found)} districts={districts} />}
    </LoadedPage>
  );
}

interface FieldsProps {
  clue: CustomerClue;
  known: TradeAreaRow[];
  districts: Districts;
}

function Fields({ clue, known, districts }: FieldsProps) {
  const [typeList, setTypeList] = useState(clue.typeList ?? []);
  const [places, setPlaces] = useState(known);
  // Drops repeated and empty ids, so rows with '7', '7' and '' are saved as ['7']. A newly added
  // empty row therefore leaves the form's value as it was.
  const tradeIdList = [...new Set(places.map(({ id }) => id))].filter(Boolean);

  // The form compares the same two lists that are sent, so a field added to one has to be added to
  // the other.
  return (
    <ClueForm
      title={TITLE}
      form={{ typeList, tradeIdList }}
      onSave={() => callCenterClueService.editCustomerClueBasicInfos({ id: clue.id, typeList, tradeIdList })}
    >
      <FormCard title="类型">
        <CheckBox<(typeof demandTypes)[number], number>
          multiple
          listData={demandTypes}
          fieldNames={{ text: 'value', valueName: 'key' }}
          column={3}
          value={typeList}
          handleChange={setTypeList}
          style={styles.types}
        />
      </FormCard>
      <FormCard>
        <TradeAreaRows
          title="商圈"
          rows={places}
          onChange={setPlaces}
          districts={districts}
          tooMany="最多选择三个商圈"
          tooFew="至少选择一个商圈"
          canBeEmpty
        />
      </FormCard>
    </ClueForm>
  );
}

const styles = StyleSheet.create({ types: { paddingVertical: scaleSize(20) } });
