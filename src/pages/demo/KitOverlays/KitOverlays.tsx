/*
 * Draws one button for each entry of a table, and each button opens a dialog, sheet, picker or
 * panel. Some are opened by static calls, some through refs, some by state held here, and the
 * pickers by awaiting a promise. Most outcomes are written to a short log under the buttons. The
 * period bar, the two modal boxes and the date range panel all hang on one panel name.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { ActionSheet, Dialog, Modal, PQModalBox, Toast } from '@/component/PQComponent';
import type { ActionSheetHandle } from '@/component/PQComponent/ActionSheet';
import type { DialogHandle } from '@/component/PQComponent/Dialog';
import { ConfirmModal } from '@/component/shared/ConfirmModal';
import { PickerHelpers } from '@/component/shared/PickerHelpers';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { PeriodBar } from '@/component/shared/pickers/PeriodBar';
import { usePickers } from '@/component/shared/pickers/usePickers';

export default function KitOverlays() {
  // Refs serve the overlays that are mounted below and opened by a method; the optional calls do
  // nothing while a ref is still null.
  const dialog = useRef<DialogHandle>(null);
  const sheet = useRef<ActionSheetHandle>(null);
  const sheet2 = useRef<ActionSheetHandle>(null);
  const { pick, pickDate, pickTerm } = usePickers();
  // Index in the period bar: 0 to 2 are set at once by a tap, while 3 is set only when a date
  // range is confirmed.
  const [period, setPeriod] = useState(1);
  const [days, setDays] = useState<readonly string[]>([]);
  const [confirm, setConfirm] = useState(false);
  // One name instead of a flag per panel, so opening one closes the others: 'top', 'bottom',
  // 'range', or undefined for none.
  const [panel, setPanel] = useState<string>();
  const [log, setLog] = useState<string[]>([]);
  // Keeps the last six lines and adds the new one, so at most seven show. The updater form matters
  // because callers log after an await or from old closures, where a captured log would drop newer
  // lines. Values are written as JSON, so 1 and "1" look different, and a lone undefined leaves a
  // blank line.
  const say = (...x: unknown[]) => setLog((l) => [...l.slice(-6), x.map((v) => JSON.stringify(v)).join(' ')]);
  // The key is the button's label, its test ID and its React key at once; buttons follow the order
  // written here.
  const all: Record<string, () => void> = {
    alert: () => Dialog.show({ title: '提示', content: '保存成功' }),
    empty: () => Dialog.show(),
    // Stresses the layout with a title too long for one line and a sentence repeated twelve times.
    long: () =>
      Dialog.show({
        type: 'confirm',
        title: '这是一个非常非常非常非常非常非常长的标题不能换行',
        content: '合同提交后不能再修改，'.repeat(12),
        onConfirm: () => Toast.show('已提交'),
        onCancel: () => say('cancel'),
      }),
    // Puts a component of its own in place of the content text. The input is not bound to state,
    // so confirming logs just 'ok'.
    reason: () =>
      Dialog.show({
        type: 'confirm',
        confirmAfterClose: true,
        contentComponent: (
          <View style={{ padding: 20 }}>
            <TextInput placeholder="请输入驳回原因" style={{ borderWidth: 1, borderColor: '#eee', padding: 10 }} />
          </View>
        ),
        onConfirm: () => say('ok'),
      }),
    component: () => dialog.current?.open(),
    confirmModal: () => setConfirm(true),
    sheet: () => sheet.current?.show(),
    sheet7: () => sheet2.current?.show(),
    top: () => setPanel('top'),
    bottom: () => setPanel('bottom'),
    // Starts on a leap day, so turning the year from 1988 to 1989 leaves a day that the month no
    // longer has.
    date: async () => say(await pickDate({ title: '选择出生日期', from: '1940', value: '1988-02-29' })),
    reset: async () => say(await pickDate({ canReset: true })),
    time: async () => say(await pickDate({ title: '带看时间', unit: 'minute', from: '2026' })),
    term: async () => say(await pickTerm({ from: '2025', to: '2047' })),
    month: async () => say(await pickDate({ unit: 'month', from: '2015' })),
    // Each inner array is one column and selected holds one value per column. The last column
    // holds numbers, so its selected value is the number 0 and not a text.
    rooms: async () =>
      say(
        await pick({
          data: [
            ['1室', '2室', '3室'],
            ['0厅', '1厅', '2厅'],
            [0, 1, 2],
          ],
          selected: ['2室', '2厅', 0],
        }),
      ),
    range: () => setPanel('range'),
    wheel: () => {
      // The layer goes up before the picker is shown, and pressing it calls PickerHide.
      Modal.show({ hideOnPress: true, onPress: PickerHelpers.PickerHide });
      PickerHelpers.TypePickerShow(
        ['中国大陆', '中国香港', '中国澳门', '中国台湾', '美国', '英国', '一个十二个字的选项文字啊啊'],
        'nation',
        '选择国籍',
        ['中国澳门'],
        (...x) => {
          // Confirm and cancel both log and then clear the layer shown above. The select callback
          // only logs, since turning the wheel does not end the choice.
          say('confirm', ...x);
          Modal.clear();
        },
        (...x) => {
          say('cancel', ...x);
          Modal.clear();
        },
        (...x) => say('select', ...x),
      );
    },
  };
  return (
    <View style={{ flex: 1, backgroundColor: '#F5F6F8' }}>
      <View style={{ height: 90, backgroundColor: '#fff', justifyContent: 'flex-end', padding: 12 }}>
        <Text>KitOverlays</Text>
      </View>
      <PeriodBar
        selected={period}
        customText={days.join('—')}
        isCalendarOpen={panel === 'range'}
        onSelect={(i) => {
          // A fixed period drops the custom days and closes any open panel. The last entry only
          // toggles the calendar and leaves the period alone: from period 1, opening and closing
          // it without confirming still leaves 1 selected.
          if (i < 3) {
            setDays([]);
            setPeriod(i);
            setPanel(undefined);
          } else setPanel(panel === 'range' ? undefined : 'range');
        }}
        onClear={() => {
          // Returns to the starting state, period 1 without custom days.
          setDays([]);
          setPeriod(1);
        }}
      />
      <View style={{ flex: 1 }}>
        <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 12 }}>
          {Object.entries(all).map(([name, run]) => (
            <Pressable key={name} testID={name} onPress={run} style={{ padding: 12, backgroundColor: '#fff' }}>
              <Text>{name}</Text>
            </Pressable>
          ))}
          <Text style={{ width: '100%' }}>{log.join('\n')}</Text>
        </ScrollView>
        <PQModalBox
          isOpen={panel === 'top'}
          onClosed={() => setPanel(undefined)}
          hasFooter
          onReset={() => say('reset')}
          onConfirm={() => setPanel(undefined)}
          style={{ height: 300 }}
          contentView={<TextInput placeholder="最低价" style={{ margin: 20, borderWidth: 1, padding: 10 }} />}
        />
        <PQModalBox
          isOpen={panel === 'bottom'}
          coverScreen
          position="bottom"
          entry="bottom"
          hasFooter
          hasReset={false}
          onClosed={() => setPanel(undefined)}
          onConfirm={() => setPanel(undefined)}
          contentView={<Text style={{ padding: 20 }}>无高度的面板</Text>}
        />
        <DateRangePanel
          isOpen={panel === 'range'}
          value={days}
          maxDate="2026-12-22"
          onConfirm={(r) => {
            // Only here does the period become 3, together with the days that the bar shows as its
            // custom text. Closing the panel is left to onClose.
            setDays(r);
            setPeriod(3);
            say(r);
          }}
          onClose={() => setPanel(undefined)}
        />
      </View>
      <Dialog
        ref={dialog}
        type="confirm"
        content="请在系统设置中打开相机权限"
        onConfirm={() => say('confirm')}
        onCancel={() => say('cancel')}
      />
      <ConfirmModal
        modalVisible={confirm}
        type="confirm"
        titleText=""
        content="确认退出当前页面吗？"
        onClose={() => setConfirm(false)}
        rightBtnClick={() => say('right')}
      />
      <ActionSheet
        ref={sheet}
        data={['从手机相册选择', '从我的视频选择']}
        onSelect={(i) => say('select', i)}
        onClose={() => say('close')}
      />
      <ActionSheet
        ref={sheet2}
        data={[1, 2, 3, 4, 5, 6, 7].map((n) => `选项${n}`)}
        onSelect={(i) => say('select', i)}
      />
    </View>
  );
}
