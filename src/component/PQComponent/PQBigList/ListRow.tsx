import { memo, type ReactElement, useRef } from 'react';

interface Props<Row> {
  row: Row;
  index: number;
  render: (row: Row, index: number) => ReactElement | null;
}

/**
 * Screens write `renderItem` in place, so it is a new function at each drawing of the screen. What it gives for an
 * unchanged row is mostly the same again, and then the row is not drawn anew.
 */
export const ListRow = memo(function ListRow<Row>({ row, index, render }: Props<Row>) {
  const element = render(row, index);
  const last = useRef(element);
  if (!isSame(last.current, element)) last.current = element;
  return last.current;
}) as <Row>(props: Props<Row>) => ReactElement;

function isSame(a: ReactElement | null, b: ReactElement | null) {
  if (!a || !b) return a === b;
  if (a.type !== b.type || a.key !== b.key) return false;
  const [propsA, propsB] = [a.props as Record<string, unknown>, b.props as Record<string, unknown>];
  const names = Object.keys(propsA);
  return names.length === Object.keys(propsB).length && names.every((name) => Object.is(propsA[name], propsB[name]));
}
