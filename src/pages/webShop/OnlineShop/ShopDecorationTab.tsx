/*
 * Shows the shop's name, tags and news as a form and sends each edit up as a partial change. The
 * edited values are not kept here: they live in `useDecoration`, whose `load.data` holds the
 * edited form once there is one and the saved form before that. Text therefore goes from a field
 * through `change` and comes back as `form`. Losing focus on the name or the news runs `clean`,
 * and the footer's button calls `save`. The button counts as incomplete until the form differs
 * from what is saved.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBoxGrid } from '@/component/PQComponent/CheckBoxGrid';
import { FieldInput } from '@/component/PQComponent/FieldInput';
import { Toast } from '@/component/PQComponent/Toast';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { CountedText } from '@/component/shared/forms/CountedText';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { PageFooter } from '@/component/shared/page/PageFooter';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { LONGEST_NAME, LONGEST_NEWS, MOST_TAGS } from '@/core/shopDecoration';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { filterSpecialAndEmoji } from '@/core/utils/text';
import { onlineShopApi, type ShopDecoration } from '@/services/onlineShopService';
import type { Decoration } from './useDecoration';

/** Name, tags and news of the shop. */
export function ShopDecorationTab({ load, renovationIsUpdate, change, clean, save }: Decoration) {
  return (
    <View style={styles.all}>
      <LoadedRecord load={load} skeleton="singleLine">
        {(form) => <Form form={form} change={change} clean={clean} />}
      </LoadedRecord>
      {load.data && <PageFooter mainButton={{ text: '保存', onPress: save, isIncomplete: !renovationIsUpdate }} />}
    </View>
  );
}

/**
 * Both text fields take their value from `form`, so an edit that is not handed to `change` is not
 * part of what gets saved.
 */
function Form({ form, change, clean }: { form: ShopDecoration } & Pick<Decoration, 'change' | 'clean'>) {
  const { name, shopInfo, tags } = form;
  // The initializer runs once per mount, so storage is not read again on each keystroke; a new
  // name or photo shows only after the form is mounted afresh.
  const [agent] = useState(() => ({
    name: AppStorage.get('Name') ?? '',
    photoId: AppStorage.get('PhotoId'),
    code: AppStorage.get('userCode') ?? '',
  }));
  return (
    <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      <View style={styles.card}>
        <PersonLine photo={agent.photoId} name={agent.name} detail={`系统号：${agent.code}`} />
      </View>
      <View style={styles.card}>
        <Title text="网店名称" note="(0-10字以内)" />
        <FieldInput
          value={name}
          onChangeText={(text) => change({ name: text })}
          blur={clean}
          maxLength={LONGEST_NAME.typed}
          placeholder="请输入网店名称（0-10字以内）"
          autoCapitalize="none"
          autoCorrect={false}
          aria-label="网店名称"
          inputViewStyle={styles.name}
        />
      </View>
      <View style={styles.card}>
        <Title text="个人标签" note={`${tags.length}/${MOST_TAGS}`} />
        <Tags chosen={tags} onChange={(next) => change({ tags: next })} />
      </View>
      <View style={styles.card}>
        <Title text="网店动态" />
        <CountedText
          value={shopInfo}
          onChangeText={(text) => {
            // The length is measured without the characters that the filter drops, while the text
            // is kept as typed until `clean` runs on blur. Filtering here could disturb an input
            // method in the middle of a word. A text that is too long is refused whole, and
            // `shopInfo` keeps its earlier value.
            if (filterSpecialAndEmoji(text).length <= LONGEST_NEWS) change({ shopInfo: text });
          }}
          onBlur={clean}
          isControlled
          maxLength={LONGEST_NEWS}
          placeholder="请输入网店动态"
          aria-label="网店动态"
        />
      </View>
    </ScrollView>
  );
}

/**
 * Owns no selection: it works out the next list of marks from `chosen` and hands it up, and the
 * ticks follow when `chosen` comes back.
 */
function Tags({ chosen, onChange }: { chosen: number[]; onChange: (tags: number[]) => void }) {
  // Until the labels have arrived `tags` is empty, so the grid has no options and a press does
  // nothing.
  const { data: tags } = useLoad(() => onlineShopApi.getOnlineShopLabel(), []);
  // Marks are compared with `isSameId` rather than `===`, here and in the filter below, so that
  // picking and unpicking agree on what is the same tag.
  const isPicked = (mark: number) => chosen.some((one) => isSameId(one, mark));
  const press = (mark: number) => {
    // This comes before the limit check, so a tag can still be taken away when the limit is
    // reached. With [3, 5] chosen, pressing 5 hands up [3].
    if (isPicked(mark)) return onChange(chosen.filter((one) => !isSameId(one, mark)));
    if (chosen.length >= MOST_TAGS) return void Toast.show(`最多选择${MOST_TAGS}个标签`);
    // A new array is needed: before the first edit `chosen` belongs to the saved form, and pushing
    // into it would change both sides of the comparison that enables saving.
    onChange([...chosen, mark]);
  };
  // The position of a press is looked up in `tags`, so the options must keep the order and number
  // of `tags`.
  return (
    <CheckBoxGrid
      role="checkbox"
      options={(tags ?? []).map(({ tagMark, tagName }) => ({ text: tagName, isPicked: isPicked(tagMark) }))}
      onPress={(position) => tags && press(tags[position].tagMark)}
    />
  );
}

const Title = ({ text, note }: { text: string; note?: ReactNode }) => (
  <View style={styles.titleRow}>
    <Text style={styles.title}>{text}</Text>
    <Text style={styles.star}>*</Text>
    <Text style={styles.note}>{note}</Text>
  </View>
);

const styles = StyleSheet.create({
  all: { flex: 1 },
  form: { gap: scaleSize(20), padding: scaleSize(24) },
  card: { gap: scaleSize(8), padding: scaleSize(28), borderRadius: scaleSize(20), backgroundColor: '#FFFFFF' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  star: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_E64340_COLOR },
  name: { flexGrow: 0, flexBasis: scaleSize(72) },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
