/*
 * Collects the facts of a store: name, area, contract days, rent, district, trade area, address
 * and position. It keeps no state of its own; values come from `draft`, and what is typed or
 * picked goes out through `onChange` as a partial change that the parent merges. Days, places and
 * the map point are chosen elsewhere and arrive later, so a change names just the fields it
 * touches.
 */
import dayjs from 'dayjs';
import { ScrollView, StyleSheet } from 'react-native';
import { Field } from '@/component/PQComponent/Field';
import { ChoiceRow, InputRow, NumberRow, rowStyles } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { usePlaceChoice } from '../parts/usePlaceChoice';
import type { StoreDraft } from './storeDraft';

interface Props {
  draft: StoreDraft;
  onChange: (change: Partial<StoreDraft>) => void;
}

/**
 * Counts the first year too: a range from 2026 ends with 2026 + 10 - 1 = 2035.
 */
const YEARS = 10;

/** The map answers with more digits than a place has; the sixth is a step on the ground. */
const degrees = (angle: number) => Number(angle.toFixed(6));

/** As the wheel has them: 2026-3-7. */
const dayOf = (date: string) => date && dayjs(date).format('YYYY-M-D');
/**
 * Strict, so an end on the very day of the start is not before it.
 */
const isBefore = (one: string, other: string) => dayjs(one).isBefore(other);

/** What a store is and where: the first step. */
export function StoreInformation({ draft, onChange }: Props) {
  const { signDateStart, signDateEnd, countryName, tradeName, gcjLongitude, gcjLatitude } = draft;
  const { pickDate } = usePickers();
  const { pickDistrict, pickTradeArea } = usePlaceChoice({ place: draft, onChange, askForDistrict: '请先选择区！' });

  // The range begins at `from`, or today if that is missing or cannot be read as a date. The `||
  // undefined` matters because dayjs takes undefined as now, but null as invalid.
  const pickDay = (value: string | null | undefined, from?: string | null) => {
    const first = dayjs(from || undefined).isValid() ? dayjs(from || undefined) : dayjs();
    return pickDate({
      value: value ? dayjs(value).format('YYYY-MM-DD') : undefined,
      from: first.format('YYYY-MM-DD'),
      to: String(first.year() + YEARS - 1),
      canReset: true,
    });
  };
  // An undefined answer changes nothing, while an empty one clears the day. An end before the new
  // start is cleared in the same change: with an end of 2026-3-6, picking 2026-3-7 empties it, and
  // the form then counts as unfinished until an end is picked or the start is cleared as well.
  const pickStart = async () => {
    const day = await pickDay(signDateStart);
    if (day === undefined) return;
    const hasPassed = Boolean(day && signDateEnd && isBefore(signDateEnd, day));
    onChange({ signDateStart: dayOf(day), ...(hasPassed && { signDateEnd: '' }) });
  };
  // The wheel starts from the chosen start, which keeps the end from lying before it.
  const pickEnd = async () => {
    const day = await pickDay(signDateEnd, signDateStart);
    if (day !== undefined) onChange({ signDateEnd: dayOf(day) });
  };

  const pickPoint = () =>
    NavigationService.goPage(
      {
        point:
          gcjLongitude && gcjLatitude ? { longitude: Number(gcjLongitude), latitude: Number(gcjLatitude) } : undefined,
        // The answer comes through a function in the route parameters. Both angles are set
        // together, rounded: 120.73456789 becomes 120.734568.
        callBack({ longitude, latitude }) {
          if (longitude && latitude) onChange({ gcjLongitude: degrees(longitude), gcjLatitude: degrees(latitude) });
        },
      },
      'MapPointPicker',
    );

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <FormCard>
        <InputRow title="门店名称" required value={draft.name ?? ''} onChangeText={(name) => onChange({ name })} />
        <NumberRow
          title="门店面积"
          required
          value={String(draft.area ?? '')}
          rightText="m²"
          onChangeText={(area) => onChange({ area })}
        />
        <Field
          title="门店年限"
          value={[signDateStart, signDateEnd]}
          placeholder={['开始日期', '结束日期']}
          editable={false}
          onPressField={[pickStart, pickEnd]}
          titleStyle={rowStyles.column}
          titleTextStyle={rowStyles.title}
          inputStyle={styles.day}
        />
        <NumberRow
          title="门店租金"
          value={String(draft.annualRent ?? '')}
          rightText="万元/年"
          onChangeText={(annualRent) => onChange({ annualRent })}
        />
        <ChoiceRow title="区" required value={countryName ?? ''} onPress={pickDistrict} />
        <ChoiceRow title="商圈" required value={tradeName ?? ''} onPress={pickTradeArea} />
        <InputRow
          title="具体地址"
          required
          value={draft.address ?? ''}
          onChangeText={(address) => onChange({ address })}
        />
        <ChoiceRow
          title="门店经纬度"
          required
          value={gcjLongitude && gcjLatitude ? `${gcjLongitude},${gcjLatitude}` : ''}
          onPress={pickPoint}
        />
      </FormCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: scaleSize(28) }, day: { textAlign: 'center' } });
