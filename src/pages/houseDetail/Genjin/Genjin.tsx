/*
 * Lets an agent write a note on a house, freely or along a template. Choosing a template fills
 * `fields`, which are edited beside the free `remark`, and both feed `total`, the length that the
 * counter shows and `faultOf` checks. Saving goes through `putAddgenjin`: check, send, mark the
 * form as saved, then `finish`. `finish` informs the caller and the listening pages before it
 * closes the screen. Leaving by the back button goes through `useFormLeaving` instead.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Dialog, TextArea, Toast } from '@/component/PQComponent';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { keyboardDismissMode } from '@/device/keyboard';
import { houseKindCodes } from '@/services/houseKindCodes';
import { houseApi } from '@/services/houseService';
import { TemplateChips } from '../parts/TemplateChips';
import { fieldsOf, type TemplateField } from '../parts/templateFields';
import { faultOf, lengthOf, PLAIN } from './rules';

interface Params {
  id: string;
  /** "preOwned" for a house for sale. */
  type: string;
  /**
   * Shows the pin box and has it ticked at the start; for others the note is sent unpinned.
   */
  ismaintainer?: boolean;
  /** Called once the note was saved. */
  callBack?: () => void;
}

/**
 * The reply when the note was stored but not pinned, because the number of pinned notes is used
 * up.
 */
const PINNED_AS_ORDINARY = 1;

/** Where an agent notes what was said and done about a house. */
export default function Genjin({ params }: ScreenProps<Params>) {
  const { id: houseId, type, ismaintainer = false, callBack } = params;
  // Any `type` other than "preOwned" is treated as a rental.
  const { isForSale, kindNumber } = houseKindCodes(type === 'preOwned');
  const { closeScreen } = useScreen();
  const loaded = useLoad(() => houseApi.getFollowUp(kindNumber), []);
  // `PLAIN` goes in front, so place 0 means no template and loaded ones start at 1. Until some are
  // loaded, the list stays empty.
  const templates = loaded.data?.length ? [PLAIN, ...loaded.data] : [];

  const [chosen, setChosen] = useState(0);
  const [fields, setFields] = useState<TemplateField[]>([]);
  // Keeps a template's own text out of the count: with 12 characters brought along, `total` is 0
  // until the first edit, and 13 once one character is added. An untouched template with a minimum
  // of 15 is therefore refused.
  const [hasEdited, setEdited] = useState(false);
  const [remark, setRemark] = useState('');
  const [isTop, setTop] = useState(ismaintainer);
  const body = useRef<ScrollView>(null);
  const { leave, saved, question } = useFormLeaving({ fields, remark });

  // Falls back to `PLAIN` while there are no templates, so a note can be written without them.
  // `faultOf` compares by identity, so this must be the same object, not a copy.
  const template = templates[chosen] ?? PLAIN;
  // What a template brings along counts once somebody has written in it.
  const total = remark.length + (hasEdited ? lengthOf(fields) : 0);

  // A change of template starts over: fields, remark and count are reset, and only the pin stays
  // as it was.
  const choose = (place: number) => {
    setChosen(place);
    setFields(fieldsOf(templates[place]));
    setEdited(false);
    setRemark('');
  };
  const write = (place: number, text: string) => {
    // `with` returns a new array, as React needs to notice the change, and leaves the other fields
    // as they are.
    setFields((before) => before.with(place, { ...before[place], text }));
    setEdited(true);
  };

  /** Whatever has become of the page meanwhile. */
  const finish = () => {
    Toast.show('添加成功');
    callBack?.();
    setPointParams({ action: isForSale ? BURIED_API.PERDETAIL_GJXX : BURIED_API.RENTDETAIL_GJXX });
    // `GenjinDetail` listens for this one and reloads its list.
    events.emit('refreshWeihuDetail');
    events.emit('refreshDiskDataDetail');
    closeScreen();
  };

  const putAddgenjin = async () => {
    const fault = faultOf({ template, fields, remark, total });
    if (fault) return void Toast.show(fault);
    // Without fields an empty text is sent rather than "[]".
    const content = fields.length ? JSON.stringify(fields) : '';
    // `PLAIN` has no id, so a free note goes out with an empty `templateId`.
    const note = { content, houseId, isTop, type: 0, templateId: template.id ?? '', remark } as const;
    const reply = await houseApi.addFollowUp(note, isForSale, true);
    // Only after the reply: a rejected request skips this, and the text still counts as unsaved.
    saved();
    if (reply !== PINNED_AS_ORDINARY) return finish();
    // The note is already stored here, so `finish` merely waits until the agent has read that it
    // was not pinned.
    Dialog.show({ content: '可置顶数量已满，该条跟进作为普通跟进提交', rightText: '已知晓', onConfirm: finish });
  };

  // The empty `catch` keeps a failed save from becoming an unhandled rejection; the page stays
  // open with what was written. With nothing counted yet, the counter shows the template's minimum
  // instead, such as 15/20.
  return (
    <Page title="跟进信息" backClick={leave} rightTitle="保存" rightClick={() => putAddgenjin().catch(() => undefined)}>
      <ScrollView
        ref={body}
        keyboardDismissMode={keyboardDismissMode}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        <FormCard>
          <TemplateChips
            templates={templates}
            chosen={chosen}
            onChoose={choose}
            onFold={() => body.current?.scrollTo({ y: 0, animated: true })}
          />
          {fields.map(({ name, text = '' }, place) => (
            <View key={`${chosen} ${place}`}>
              <Text style={styles.label}>
                <Text style={styles.star}>* </Text>
                {name}
              </Text>
              <TextArea
                value={text}
                onChangeText={(next) => write(place, next)}
                maxLength={200}
                accessibilityLabel={name}
                textAreaViewStyle={styles.field}
              />
            </View>
          ))}
          <TextArea
            value={remark}
            onChangeText={setRemark}
            maxLength={200}
            placeholder="请输入自定义跟进"
            border={false}
          />
          <View style={styles.last}>
            {ismaintainer && <PinBox isTop={isTop} onChange={setTop} />}
            <Text style={styles.count}>
              <Text style={total > 0 && styles.written}>{total > 0 ? total : template.minSize || 0}</Text>
              {`/${template.maxSize || 200}`}
            </Text>
          </View>
        </FormCard>
      </ScrollView>
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * Keeps no state of its own: it reports the opposite of `isTop`, and the page holds the value.
 */
const PinBox = ({ isTop, onChange }: { isTop: boolean; onChange: (isTop: boolean) => void }) => (
  <Pressable
    style={styles.pin}
    hitSlop={8}
    onPress={() => onChange(!isTop)}
    accessibilityRole="checkbox"
    aria-checked={isTop}
  >
    <ChosenMark isChosen={isTop} />
    <Text style={styles.pinText}>置顶详细跟进</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  body: { paddingBottom: scaleSize(224) },
  label: { paddingTop: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  field: { minHeight: scaleSize(120) },
  last: { flexDirection: 'row', alignItems: 'center', minHeight: scaleSize(72) },
  pin: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  pinText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  count: { marginLeft: 'auto', fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  written: { color: TEXT_COLOR.THEME },
});
