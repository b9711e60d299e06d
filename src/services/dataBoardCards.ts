/** As the platform sends it: a number, or its text. */
type Figure = number | string;

/**
 * A line of a card: its name, how it is written, and the reply's fields for the figure, its comparison and the mean.
 * "fee" is a rate whose mean reads 0 where there is none.
 * "hidesNegative": an amount below zero stands without its unit, a rate below zero as 0.
 */
type Line = readonly [
  name: string,
  kind: 'money' | 'count' | 'rate' | 'fee',
  value: string,
  comparison: string,
  mean: string,
  option?: 'hidesNegative',
];

/** The reply that a card's lines read. */
export type FiguresOf<Lines extends readonly Line[]> = Partial<Record<Lines[number][2 | 3 | 4], Figure>>;

export interface DataCell {
  name: string;
  dataNumber?: Figure;
  dataNumberUnit?: string;
  dataCompareName?: string;
  dataCompareValue?: string;
  /** True for a rise, false for a fall, absent for neither. */
  dataCompareTrend?: boolean;
  dataAvgName?: string;
  dataAvgValue?: Figure;
  dataAvgUnit?: string;
}

export interface DataCard {
  title?: string;
  isQuestionMark?: boolean;
  data: DataCell[];
  moreDataLink?: { route: string; params: object };
}

export type BoardPeriod = 'day' | 'week' | 'month' | 'range';

const comparisonNames = { day: '较昨日', week: '较上周', month: '较上月', range: '较同期' };

/** Two decimals, halves away from zero: 1.005 is 1.01, which neither `toFixed` nor a plain product knows. */
const toCents = (amount: number) =>
  ((Math.sign(amount) * Math.round(Number((Math.abs(amount) * 100).toPrecision(15)))) / 100).toFixed(2);

/** An amount in 元 with the unit it is read in. */
export function moneyOf(amount?: Figure): { value: Figure; unit: string } {
  if (!amount) return { value: 0, unit: '' };
  const number = Number(amount);
  if (Number.isNaN(number)) return { value: amount, unit: '' };
  if (number === 0) return { value: '0', unit: '' };
  if (number < 100) return { value: toCents(number), unit: '元' };
  if (number < 100_000_000) return { value: toCents(number / 10_000), unit: '万元' };
  return { value: toCents(number / 100_000_000), unit: '亿元' };
}

export function comparisonOf(field?: Figure) {
  const text = String(field ?? '').replace(/^%+|%+$/g, '');
  const number = Number(text);
  if (!number) return { text: '-', trend: undefined };
  return number < 0 ? { text: `${Math.abs(number)}%`, trend: false } : { text: `${text}%`, trend: true };
}

const isPositive = (value?: Figure) => Number(value) > 0;

function figureOf([, kind, , , , option]: Line, value?: Figure) {
  const hidesNegative = option === 'hidesNegative';
  if (kind === 'count') return { value, unit: '' };
  if (kind !== 'money') {
    return { value: hidesNegative && !isPositive(value) ? 0 : value, unit: isPositive(value) ? '%' : '' };
  }
  const money = moneyOf(value);
  return hidesNegative && !isPositive(value) ? { ...money, unit: '' } : money;
}

function meanOf([, kind]: Line, value?: Figure) {
  if (kind === 'money') return moneyOf(value);
  if (kind === 'count') return { value, unit: '' };
  if (value) return { value, unit: '%' };
  return { value: kind === 'fee' ? 0 : value, unit: '' };
}

export const cellsOf = <Lines extends readonly Line[]>(
  lines: Lines,
  figures: FiguresOf<Lines>,
  period: BoardPeriod,
): DataCell[] =>
  lines.map((line) => {
    const read = (field: string) => figures[field as keyof typeof figures];
    const [name, , value, compared, average] = line;
    const figure = figureOf(line, read(value));
    const comparison = comparisonOf(read(compared));
    const mean = meanOf(line, read(average));
    return {
      name,
      dataNumber: figure.value,
      dataNumberUnit: figure.unit,
      dataCompareName: comparisonNames[period],
      dataCompareValue: comparison.text,
      dataCompareTrend: comparison.trend,
      dataAvgName: '城市均值',
      dataAvgValue: mean.value,
      dataAvgUnit: mean.unit,
    };
  });
