/*
 * Shows a survey for reading: a card for each section of surveySections, then the photos and the
 * free texts. Fields and answers come from the same description that the entry form uses, so both
 * show the same questions in the same order. The approval page and the agent's own view both
 * render it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { answerOf, surveySections } from '@/component/shared/papers/surveyFields';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SurveyInfoDetail } from '@/services/entrustRecords';

/**
 * Stands in for whatever is empty: an answer not given, a blank text, or a photo list that is
 * absent or has no entries.
 */
const MISSING = '暂无数据';

/** Everything that was found out about a house on site. */
export const SurveyInfoCards = ({ info }: { info: SurveyInfoDetail }) => (
  <View style={styles.cards}>
    {surveySections.map(({ title, fields }) => (
      <TitledCard key={title} title={title}>
        <View>
          {fields.map((field) => (
            <Cell key={field.key} title={`${field.label}:`} content={answerOf(field, info) || MISSING} />
          ))}
        </View>
      </TitledCard>
    ))}
    <TitledCard title="实勘附件">
      {info.imgList?.length ? <PhotoBlock photos={info.imgList} /> : <Text style={styles.missing}>{MISSING}</Text>}
    </TitledCard>
    <TitledCard title="描述">
      <View>
        <Cell title="房源标题:" content={info.title || MISSING} numberOfLines={50} />
        <Cell title="房源亮点:" content={info.characteristic || MISSING} numberOfLines={50} />
        <Cell title="备注:" content={info.remark || MISSING} numberOfLines={50} />
      </View>
    </TitledCard>
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: scaleSize(16) },
  missing: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
