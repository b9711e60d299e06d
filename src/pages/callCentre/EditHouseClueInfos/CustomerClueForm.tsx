/*
 * Edits which kinds of demand a customer has and in which trade areas. Both choices live in state
 * here, and the same two values go to ClueForm as its form and to the service on saving, so what
 * is compared or checked there is what gets sent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { rowsOf } from '@/component/shared/demands/demandForms';
import { TradeAreaRows } from '@/component/shared/demands/TradeAreaRows';
import { useDistricts } from '@/component/shared/demands/useDistricts';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { callCenterClueService } from '@/services/callCenterClueService';
import type { CustomerClue } from '@/services/callCenterRecords';
import { ClueForm } from './ClueForm';

const demandTypes = MULSELECTLIST.requirementTypeTxt;

/** What somebody looks for, and where. */
export function CustomerClueForm({ clue }: { clue: CustomerClue }) {
  // The clue only gives the starting values; a different clue passed to a mounted form would not
  // replace what is in state.
  const [typeList, setTypeList] = useState(clue.typeList ?? []);
  // The row helper takes the ids as one comma-separated string, or undefined when the clue has
  // none.
  const [places, setPlaces] = useState(() => rowsOf(clue.tradeIdList?.join()));
  const districts = useDistricts();
  // Rows can repeat an area or be still unfilled: the set keeps the first of equal ids, and the
  // filter drops the empty ones, so rows with a, a and no id give just one a.
  const tradeIdList = [...new Set(places.map(({ id }) => id))].filter(Boolean);

  return (
    <ClueForm
      title="基础信息"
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
        />
      </FormCard>
    </ClueForm>
  );
}

const styles = StyleSheet.create({ types: { paddingVertical: scaleSize(20) } });
