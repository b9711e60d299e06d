import { PickPanel, type PickPanelProps } from '../filters/PickPanel';
import { nextSort, type Sort, type SortOrder } from './nextSort';

interface Props<Key extends string> extends Omit<PickPanelProps<unknown>, 'options' | 'value' | 'onPick'> {
  /** One without a key is the usual order. */
  options: readonly { key?: Key; value: string }[];
  sort: { type?: string; order?: string };
  /** Of an option that was not chosen before. */
  firstOrder: SortOrder;
  onSort: (next: Sort<Key>) => void;
}

/** The sort menu of a list, with the direction of the one that applies. */
export const SortMenu = <Key extends string>({ options, sort, firstOrder, onSort, ...panel }: Props<Key>) => (
  <PickPanel
    {...panel}
    options={options.map(({ key, value }) => ({
      label: value,
      value: key,
      mark: key && (sort.order === 'desc' ? '倒序' : '正序'),
    }))}
    value={options.find(({ key }) => (key ?? '') === (sort.type ?? ''))?.key}
    onPick={(key) => onSort(nextSort(key, sort, firstOrder))}
  />
);
