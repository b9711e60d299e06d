import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { CheckBox } from './CheckBox';

const listData = [
  { label: '不限', value: 0 },
  { label: '满二', value: 2 },
  { label: '满五', value: 5 },
];

const tap = (text: string) => fireEvent.press(screen.getByText(text));

const picked = (role: 'radio' | 'checkbox' = 'radio') =>
  listData
    .map(({ label }) => label)
    .filter((label) =>
      screen.queryAllByRole(role, { checked: true }).some((option) => within(option).queryByText(label)),
    );

type Change = [selection: number | undefined, option: object, position: number];

function Filter({ onChange }: { onChange: (...change: Change) => void }) {
  const [value, setValue] = useState<number | undefined>(0);
  const handleChange = (...change: Change) => {
    onChange(...change);
    setValue(change[0]);
  };
  return <CheckBox listData={listData} value={value} handleChange={handleChange} />;
}

function Tags({ stored, onChange }: { stored: number[]; onChange: (tags: number[]) => void }) {
  const [value, setValue] = useState(stored);
  const handleChange = (tags: number[]) => {
    onChange(tags);
    setValue(tags);
  };
  return <CheckBox multiple type="list" listData={listData} value={value} handleChange={handleChange} />;
}

test('one of several: 0 is a choice, and a tap on the picked option takes it back', () => {
  const onChange = jest.fn();
  render(<Filter onChange={onChange} />);
  expect(picked()).toEqual(['不限']);
  tap('满五');
  expect(picked()).toEqual(['满五']);
  tap('满五');
  expect(picked()).toEqual([]);
  expect(onChange.mock.calls).toEqual([
    [5, listData[2], 2],
    [undefined, listData[2], 2],
  ]);
});

test('several: a tap hands over a new list, in the order of the taps, and leaves the old one alone', () => {
  const stored = Object.freeze([5, 0]) as number[];
  const handleChange = jest.fn();
  render(<Tags stored={stored} onChange={handleChange} />);
  expect(picked('checkbox')).toEqual(['不限', '满五']);
  tap('满二');
  tap('不限');
  expect(handleChange.mock.calls.map(([selection]) => selection)).toEqual([
    [5, 0, 2],
    [5, 2],
  ]);
});

test('the screen has the last word: a tap that it does not take over is gone at its next drawing', () => {
  const box = (extra = {}) => <CheckBox listData={listData} keyValue={0} {...extra} />;
  render(box());
  tap('满五');
  expect(picked()).toEqual(['满五']);
  screen.rerender(box());
  expect(picked()).toEqual(['不限']);

  screen.rerender(box({ hasControlled: true }));
  tap('满五');
  expect(picked()).toEqual(['不限']);
});

test('a tap beyond what the screen allows ticks nothing', () => {
  render(<CheckBox multiple listData={listData} value={[0]} handleChange={() => undefined} />);
  tap('满五');
  expect(picked('checkbox')).toEqual(['不限']);
});

test('several options want a list', () => {
  const wrong = 5 as unknown as number[];
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<CheckBox multiple listData={listData} value={wrong} />)).toThrow('多选模式，请传入数组');
});
