import { Fragment, type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetToolbar } from '@/component/PQComponent/SheetToolbar';
import { toggled } from '@/core/utils/toggled';
import { BottomSheet } from './BottomSheet';

interface Choice<T> {
  /** What was chosen from a list. */
  chosen: readonly T[];
  title: (count: number) => string;
  confirmText?: string;
  renderRow: (row: T, isChosen: boolean, toggle: () => void) => ReactElement;
  onConfirm: (chosen: T[]) => void;
  onClose: () => void;
  /** Stands above the rows. */
  children?: ReactNode;
}

interface Props<T> extends Choice<T> {
  isOpen: boolean;
  /** As high as its rows when absent. */
  height?: number;
}

/** Shows together what was chosen from a list, to take some of it off again; that counts once it is confirmed. */
export const ChosenSheet = <T,>({ isOpen, height, ...choice }: Props<T>) => (
  <BottomSheet isOpen={isOpen} onClosed={choice.onClose} style={{ height }}>
    <WorkingCopy {...choice} />
  </BottomSheet>
);

/** Lives as long as the sheet is open: what was not confirmed is forgotten with it. */
function WorkingCopy<T>({ chosen, title, confirmText = '确定', renderRow, onConfirm, onClose, children }: Choice<T>) {
  const { bottom } = useSafeAreaInsets();
  const [rows] = useState(chosen);
  const [selectModalArray, setSelectModalArray] = useState([...chosen]);
  const selectModalItem = (row: T) => setSelectModalArray((kept) => toggled(kept, row));
  const confirm = () => {
    onConfirm(selectModalArray);
    onClose();
  };

  return (
    <>
      <SheetToolbar
        title={title(selectModalArray.length)}
        left={{ text: '取消', onPress: onClose }}
        right={{ text: confirmText, onPress: confirm }}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {children}
        {rows.map((row, position) => (
          <Fragment key={position}>
            {renderRow(row, selectModalArray.includes(row), () => selectModalItem(row))}
          </Fragment>
        ))}
      </ScrollView>
    </>
  );
}
