import dayjs from 'dayjs';
import { ScrollView, StyleSheet } from 'react-native';
import { Field } from '@/component/PQComponent/Field';
import { Toast } from '@/component/PQComponent/Toast';
import { ChoiceRow, InputRow, NumberRow, rowStyles } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { baseApi } from '@/services/baseService';
import type { StoreDraft } from './storeDraft';

interface Props {
  draft: StoreDraft;
  onChange: (change: Partial<StoreDraft>) => void;
}

const YEARS = 10;

/** As the wheel has them: 2026-3-7. */
const dayOf = (date: string) => date && dayjs(date).format('YYYY-M-D');
const isBefore = (one: string, other: string) => dayjs(one).isBefore(other);

/** What a store is and where: the first step. */
export function StoreInformation({ draft, onChange }: Props) {
  const { signDateStart, signDateEnd, countryId, countryName, tradeName, gcjLongitude, gcjLatitude } = draft;
  const { pick, pickDate } = usePickers();
  const districts = useLoad(() => baseApi.getCityArea(AppStorage.get('regionCode') ?? '320500'), [], { isOnce: true });
  const tradeAreas = useLoad(async () => (countryId ? baseApi.getTradeArea(countryId) : []), [countryId], {
    isOnce: true,
  });

  const pickDay = (value: string | null | undefined, from?: string | null) => {
    const first = dayjs(from || undefined).isValid() ? dayjs(from || undefined) : dayjs();
    return pickDate({
      value: value ? dayjs(value).format('YYYY-MM-DD') : undefined,
      from: first.format('YYYY-MM-DD'),
      to: String(first.year() + YEARS - 1),
      canReset: true,
    });
  };
  const pickStart = async () => {
    const day = await pickDay(signDateStart);
    if (day === undefined) return;
    const hasPassed = Boolean(day && signDateEnd && isBefore(signDateEnd, day));
    onChange({ signDateStart: dayOf(day), ...(hasPassed && { signDateEnd: '' }) });
  };
  const pickEnd = async () => {
    const day = await pickDay(signDateEnd, signDateStart);
    if (day !== undefined) onChange({ signDateEnd: dayOf(day) });
  };

  const pickDistrict = async () => {
    const found = districts.data ?? [];
    if (!found.length) {
      void districts.reload();
      return Toast.fail('获取数据失败');
    }
    const choice = await pick({ data: found.map(({ name }) => name), selected: [countryName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    onChange({ countryId: id, countryName: name, ...(id !== countryId && { tradeId: '', tradeName: '' }) });
  };
  const pickTradeArea = async () => {
    const found = tradeAreas.data ?? [];
    if (!found.length) {
      if (countryId) void tradeAreas.reload();
      return Toast.show('请先选择区！');
    }
    const choice = await pick({ data: found.map(({ name }) => name), selected: [tradeName ?? ''] });
    if (!choice) return;
    const { id, name } = found[choice.indexes[0]];
    onChange({ tradeId: id, tradeName: name });
  };

  const pickPoint = () =>
    NavigationService.goPage(
      {
        point:
          gcjLongitude && gcjLatitude ? { longitude: Number(gcjLongitude), latitude: Number(gcjLatitude) } : undefined,
        callBack({ longitude, latitude }) {
          if (longitude && latitude) onChange({ gcjLongitude: longitude, gcjLatitude: latitude });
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
