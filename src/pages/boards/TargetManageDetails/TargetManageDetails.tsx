/*
 * Shows a store's targets for one month and lets every role but SA edit them. useLoad brings the
 * record, useTargets lays the unsaved entries over it, and the sections draw the result and report
 * each change back. Entries are dropped on cancelling, after a save and when another month is
 * shown. Saving and changing the month both tell the store list to refresh.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { type StoreTargetRow, targetManageApi } from '@/services/targetManageService';
import { CardScroll } from '../parts/CardScroll';
import { MonthRow } from '../parts/MonthRow';
import { type TargetMonth, useMonthPicker } from '../parts/months';
import { StoreCard } from './StoreCard';
import { TargetSections } from './TargetSections';
import { refusalOf, withEntries } from './targetRules';
import { useTargets } from './useTargets';

interface Params {
  month: TargetMonth;
  storeId: string;
  /** The row it was opened from. */
  TargetManageDetails?: StoreTargetRow;
}

/** What a store has set itself for a month, and how far it has come. */
export default function TargetManageDetails({ params: { month: opening, storeId } }: ScreenProps<Params>) {
  const [month, setMonth] = useState(opening);
  const record = useLoad(() => targetManageApi.getStoreTarget(month.value, storeId), [month.value, storeId]);
  // The targets held here outlast a record that is gone, so the page also checks record.data
  // before it shows them. Otherwise the figures of one month could stand under the title of
  // another.
  const { targets, entries, change, hold, drop } = useTargets(record.data);
  const [canEdit] = useState(() => AppStorage.get('Role') !== 'SA');
  const [isEditing, setEditing] = useState(false);
  useWholeScreen(isEditing);
  const { leave, dropFor, question } = useFormLeaving(entries);

  // Everything is inside the callback, so month and entries stay as they are until dropFor runs
  // it. Picking the month already shown would not change the keys of useLoad, hence the explicit
  // reload.
  const showMonth = (next: TargetMonth) =>
    dropFor(() => {
      drop();
      if (next.value === month.value) record.reload();
      else setMonth(next);
      events.emit('refreshTargetManageListData');
    });
  const { isPicking, pickMonth } = useMonthPicker(opening, showMonth);

  // Dropping the entries makes cancelling return to the targets held, and lets editing start with
  // none.
  const toggleEditing = () => {
    drop();
    setEditing(!isEditing);
  };
  const save = async () => {
    // Loads the targets again, so that fields the user has not touched are saved with their newest
    // values and not with those from when the page was opened.
    const newest = await targetManageApi.getStoreTarget(month.value, storeId);
    hold(newest);
    const targets = withEntries(newest, entries);
    const refusal = refusalOf(targets);
    // Stops with the entries and the editing still in place, so the user can go on from there. The
    // fresh targets are already held by then.
    if (refusal) return void Toast.show(refusal);
    Keyboard.dismiss();
    await targetManageApi.saveStoreTarget(targets, month.value);
    // The saved targets become the ones held before the entries are dropped. The page then shows
    // the new values without another load, and not the old ones for a moment.
    hold(targets);
    drop();
    setEditing(false);
    Toast.show('保存成功');
    events.emit('refreshTargetManageListData');
  };

  return (
    <Page
      title="目标管理"
      backClick={leave}
      rightTitle={canEdit && record.data ? (isEditing ? '取消' : '编辑') : ''}
      rightClick={toggleEditing}
      mainButton={isEditing && record.data ? { text: '保存', onPress: save } : undefined}
    >
      <MonthRow text={month.text} isPicking={isPicking} onPress={() => pickMonth(month.value)} />
      <LoadedRecord load={{ ...record, data: record.data && targets }} skeleton="LcertificateDetail">
        {(shown) => (
          <CardScroll hasFooter={isEditing} isInset>
            <StoreCard record={shown} />
            <TargetSections record={shown} isEditing={isEditing} onChange={change} />
          </CardScroll>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}
