/*
 * Lets the agent pick tags for a house, add a remark and submit both. The offered tags are loaded
 * for the house and its kind, while the picks are held apart from them as a list of ids, which
 * each chip is compared with. A tag that is not yet available can still be tapped: instead of
 * being picked, it tells which conditions are open. Submitting needs at least one tag and sends
 * through useSend.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useSend } from '@/component/shared/forms/useSend';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';
import { houseApi } from '@/services/houseService';
import type { HouseTag } from '@/services/houseUpkeepService';

/**
 * HouseSnychResult and HouseSourceCode take a boolean of the same name that is true for sale. Here
 * sale is 0, so turning that boolean into a number would swap the two kinds.
 */
interface Params {
  houseId: string;
  /** 0 for sale, 1 for rent. */
  houseType: 0 | 1;
}

/** Asks for tags on a house's cards. */
export default function UploadHouseTagEdit({ params: { houseId, houseType } }: ScreenProps<Params>) {
  const [, send] = useSend();
  // Ids rather than tags, in the form in which postHouseTagSave gets them.
  const [chosen, setChosen] = useState<string[]>([]);
  const [remark, setRemark] = useState('');
  // Asks for a single page of up to 50 valid tags. A reply without data counts as an empty list,
  // so the form still opens, with no chips.
  const tags = useLoad(
    async () =>
      (await houseApi.getHouseLabelList({ houseId, type: houseType, isValid: true, page: 1, size: 50 }))?.data ?? [],
    [houseId, houseType],
  );

  // The default keeps the filter below working for a tag that comes without conditions.
  const choose = ({ id, isTagAble, ableTypeCondList = [] }: HouseTag) => {
    // Works on the ids held at that moment, so two quick taps on different tags both count.
    if (isTagAble) return setChosen((ids) => toggled(ids, id));
    // Only the conditions still open are named: with A met and B and C not, the message reads
    // 请确认B,C均已完成.
    const missing = ableTypeCondList.filter((condition) => !condition.isTagAble).map(({ typeName }) => typeName);
    Toast.show(`请确认${missing.join(',')}均已完成`);
  };

  const submit = () => {
    // Only the tags are checked; the remark may stay empty and is sent as it is.
    if (!chosen.length) return Toast.show('请选择房源标签');
    return send(() => houseApi.postHouseTagSave({ houseId, type: houseType, tagIds: chosen, remark }));
  };

  return (
    <Page title="房源标签" rightTitle="提交" rightClick={submit} scroll>
      <LoadedRecord load={tags} skeleton="companyList">
        {(offered) => (
          <FormCard title="房源标签" required>
            <View style={styles.chips}>
              {offered.map((tag) => (
                <TagChip key={tag.id} tag={tag} isChosen={chosen.includes(tag.id)} onPress={() => choose(tag)} />
              ))}
            </View>
            <TextArea
              value={remark}
              onChangeText={setRemark}
              placeholder="请输入备注说明，200字以内"
              maxLength={200}
              border={false}
              textAreaViewStyle={styles.remark}
            />
          </FormCard>
        )}
      </LoadedRecord>
    </Page>
  );
}

/**
 * Later styles win, so a tag that is both chosen and unavailable takes the grey of the closed
 * look. The press is not disabled for such a tag, because choose answers it with the open
 * conditions.
 */
const TagChip = ({ tag, isChosen, onPress }: { tag: HouseTag; isChosen: boolean; onPress: () => void }) => (
  <Pressable
    style={[styles.chip, isChosen && styles.chosen, !tag.isTagAble && styles.closed]}
    onPress={onPress}
    accessibilityRole="checkbox"
    aria-checked={isChosen}
  >
    <Text style={[styles.text, isChosen && styles.chosenText, !tag.isTagAble && styles.closedText]}>{tag.title}</Text>
  </Pressable>
);

/**
 * A chip has no height of its own: the text's line height of 64 sets it, and the width grows from
 * 144 with the title.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(20), paddingVertical: scaleSize(12) },
  chip: {
    minWidth: scaleSize(144),
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(8),
    backgroundColor: '#F5F5F5',
  },
  chosen: { backgroundColor: '#E5EDF9' },
  closed: { backgroundColor: '#FAFAFA' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(64), color: TEXT_COLOR.TITLE },
  chosenText: { fontWeight: '500', color: TEXT_COLOR.THEME },
  closedText: { color: TEXT_COLOR.T_CCC },
  remark: {
    padding: scaleSize(20),
    borderWidth: 1,
    borderRadius: scaleSize(12),
    borderColor: '#EEF0F2',
  },
});
