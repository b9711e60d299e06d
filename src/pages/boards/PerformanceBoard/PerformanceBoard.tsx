import { useState } from 'react';
import { BoardTabs } from './BoardTabs';
import { HotDeals } from './HotDeals';
import { PerformanceReport } from './PerformanceReport';
import { ScaleDevelop } from './ScaleDevelop';

const pages = [
  { text: '业绩报表', Content: PerformanceReport },
  { text: '规模发展', Content: ScaleDevelop },
  { text: '热门成交', Content: HotDeals },
];

/** How the network earns and grows, and what sells best. A page begins anew whenever its tab is chosen. */
export default function PerformanceBoard() {
  const [index, setIndex] = useState(0);
  const { Content } = pages[index];
  return <Content tabs={<BoardTabs texts={pages.map(({ text }) => text)} index={index} onChange={setIndex} />} />;
}
