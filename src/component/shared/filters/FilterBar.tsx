import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { DividerLine } from '../details/DividerLine';
import { DropButton } from './DropButton';

export interface FilterPanelProps {
  isOpen: boolean;
  onClose: () => void;
}

export interface Filter {
  /** On its button while it lets everything through. */
  label: string;
  /** On its button while it applies, in blue. */
  text?: string;
  /** Drops over the list: `(panel) => <ChoicePanel {...panel} … />`, or any other panel that takes these two. */
  panel?: (panel: FilterPanelProps) => ReactNode;
  /** For a filter without a panel, such as one on the wheel. */
  onPress?: () => void;
  /** In place of the arrow. */
  icon?: Parameters<typeof DropButton>[0]['icon'];
}

interface Props {
  filters: readonly Filter[];
  /** Stands left of the buttons, which then are no wider than their texts. */
  left?: ReactNode;
  /** Stands at the end of the bar. */
  right?: ReactNode;
  /** The label of the open panel and what changes it, for a screen that closes panels itself. */
  open?: string;
  onOpen?: (label: string | undefined) => void;
  /** The list, which the panels drop over. */
  children: ReactNode;
}

/** As two days in one line are. */
const isLong = ({ text = '' }: Filter) => text.split('\n')[0].length > 12;

/**
 * The buttons above a list, each with its panel, of which one is open at a time.
 *
 * `<FilterBar filters={[{ label: '状态', text: nameOf(status), panel: (panel) => <ChoicePanel {...panel} … /> }]}>`
 */
export function FilterBar({ filters, left, right, children, ...control }: Props) {
  const [own, setOwn] = useState<string>();
  const [open, setOpen] = control.onOpen ? [control.open, control.onOpen] : [own, setOwn];

  const press = ({ label, panel, onPress }: Filter) => {
    setOpen(panel && open !== label ? label : undefined);
    onPress?.();
  };
  const isUneven = Boolean(right) || filters.some(isLong);
  /** A panel tells that it has slid shut when another one may be open already. */
  const closeOf = (label: string) => () => {
    if (open === label) setOpen(undefined);
  };

  return (
    <>
      <View style={styles.bar}>
        {left && <View style={styles.left}>{left}</View>}
        {filters.map((filter) => (
          <DropButton
            key={filter.label}
            style={left ? styles.narrow : isUneven ? styles.fitted : styles.button}
            idle={filter.label}
            applied={filter.text}
            icon={filter.icon}
            isOpen={open === filter.label}
            isCrowded={filters.length > 3}
            onPress={() => press(filter)}
          />
        ))}
        {right}
      </View>
      <DividerLine />
      <View style={styles.area}>
        {children}
        {filters.map(({ label, panel }) => (
          <Fragment key={label}>{panel?.({ isOpen: open === label, onClose: closeOf(label) })}</Fragment>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: scaleSize(84),
    paddingHorizontal: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  left: { flex: 1, justifyContent: 'center' },
  button: { flex: 1 },
  /** What a short text leaves goes to a long one. */
  fitted: { flexGrow: 1, flexShrink: 1 },
  narrow: { paddingHorizontal: scaleSize(16) },
  area: { flex: 1, overflow: 'hidden' },
});
