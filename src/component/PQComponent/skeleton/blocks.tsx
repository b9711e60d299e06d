import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';

/** Sizes are design units unless a name ends in `Pt`. */
interface AreaProps {
  /** Margins. */
  above?: number;
  below?: number;
  left?: number;
  right?: number;
  sides?: number;
  around?: number;
  /** Paddings. */
  inset?: number;
  insetTop?: number;
  insetLeft?: number;
  insetRight?: number;
  insetSides?: number;
  row?: boolean;
  /** Pushes the first and the last of a row to its ends. */
  between?: boolean;
  /** Moves the blocks of a row to its right end. */
  atEnd?: boolean;
  /** Centres across the direction of the blocks. */
  center?: boolean;
  /** Takes the free width of a row, with its blocks in the middle of the height. */
  fill?: boolean;
  white?: boolean;
  /** White with rounded corners. */
  card?: boolean;
  width?: number;
  height?: number;
  children?: ReactNode;
}

const scaled = (size?: number) => (size === undefined ? undefined : scaleSize(size));

export function Area(props: AreaProps) {
  const { row, between, atEnd, center, fill, white, card, children } = props;
  return (
    <View
      style={[
        {
          margin: scaled(props.around),
          marginHorizontal: scaled(props.sides),
          marginTop: scaled(props.above),
          marginBottom: scaled(props.below),
          marginLeft: scaled(props.left),
          marginRight: scaled(props.right),
          padding: scaled(props.inset),
          paddingHorizontal: scaled(props.insetSides),
          paddingTop: scaled(props.insetTop),
          paddingLeft: scaled(props.insetLeft),
          paddingRight: scaled(props.insetRight),
          width: scaled(props.width),
          height: scaled(props.height),
        },
        row && styles.row,
        between && styles.between,
        atEnd && styles.atEnd,
        center && styles.center,
        fill && styles.fill,
        (white || card) && styles.white,
        card && styles.card,
      ]}
    >
      {children}
    </View>
  );
}

interface LineProps {
  /** Percent of the column that holds the line. */
  width?: number;
  heightPt: number;
  above?: number;
  left?: number;
  right?: number;
  radiusPt?: number;
  noGap?: boolean;
}

const lineStyle = ({ width = 100, heightPt, above, left, right, radiusPt = 3, noGap }: LineProps) => ({
  width: `${width}%` as const,
  height: heightPt,
  marginTop: scaled(above),
  marginLeft: scaled(left),
  marginRight: scaled(right),
  marginBottom: noGap ? 0 : LINE_GAP,
  borderRadius: radiusPt,
});

export const Line = (props: LineProps) => <View testID="skeleton-block" style={[styles.block, lineStyle(props)]} />;

/** `of="60/20 40/12"`: lines 60 and 40 percent wide, 20 and 12 points high, one under the other. */
export const Lines = ({ of, above }: { of: string; above?: number }) =>
  of.split(' ').map((line, index) => {
    const [width, heightPt] = line.split('/').map(Number);
    return <Line key={index} width={width} heightPt={heightPt} above={index ? undefined : above} />;
  });

interface BoxProps {
  width: number;
  height: number;
  radius?: number;
  above?: number;
  below?: number;
  left?: number;
  right?: number;
}

export const Box = ({ width, height, radius, above, below, left, right }: BoxProps) => (
  <View
    testID="skeleton-block"
    style={[
      styles.block,
      {
        width: scaled(width),
        height: scaled(height),
        borderRadius: scaled(radius),
        marginTop: scaled(above),
        marginBottom: scaled(below),
        marginLeft: scaled(left),
        marginRight: scaled(right),
      },
    ]}
  />
);

/** A box as wide as the window less so many design units. */
export const WideBox = ({ less, ...box }: { less: number } & Omit<BoxProps, 'width'>) => (
  <Box {...box} width={windowUnits().width - less} />
);

export const Circle = ({ size, above }: { size: number; above?: number }) => (
  <Box width={size} height={size} radius={size} above={above} />
);

/** The window in design units. */
export function windowUnits() {
  const { width, height } = windowSize();
  const unit = scaleSize(1000) / 1000;
  return { width: width / unit, height: height / unit };
}

export const times = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({ length: count }, (_, index) => <View key={index}>{draw(index)}</View>);

const LINE_GAP = 10;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  between: { justifyContent: 'space-between' },
  atEnd: { justifyContent: 'flex-end' },
  center: { alignItems: 'center' },
  fill: { flex: 1, justifyContent: 'center' },
  white: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  card: { borderRadius: scaleSize(16) },
  block: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR },
});
