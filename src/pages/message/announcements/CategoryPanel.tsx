/*
 * Lays all categories out as options in a box that comes in from the top, and reports the chosen
 * one to its owner. It holds no state: the owner decides through `isOpen` whether it shows.
 */
import { StyleSheet } from 'react-native';
import { CheckBox, PQModalBox } from '@/component/PQComponent';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { categoryEnum } from './categories';

interface Props {
  isOpen: boolean;
  selected: number;
  /**
   * Takes the position in `categoryEnum`, not the key; 违规通告, for example, is position 4 but key
   * 10.
   */
  onSelect: (position: number) => void;
  onClosed: () => void;
}

/** All categories at once, over the head of the list. */
export const CategoryPanel = ({ isOpen, selected, onSelect, onClosed }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClosed}
    position="top"
    entry="top"
    style={styles.panel}
    contentView={
      <>
        <DividerLine />
        <CheckBox
          listData={categoryEnum}
          fieldNames={{ text: 'string', valueName: 'key' }}
          keyValue={selected}
          hasControlled
          handleChange={(_key, _category, position) => onSelect(position)}
          style={styles.options}
        />
      </>
    }
  />
);

const styles = StyleSheet.create({
  panel: { height: scaleSize(318) },
  options: { paddingHorizontal: scaleSize(24) },
});
