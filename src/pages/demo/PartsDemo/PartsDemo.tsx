/*
 * Stacks the demos of the shared components on one page, each under a caption that names the
 * components and gives a hint on what to try or look for. The demos take no props and keep their
 * state to themselves, so one can be moved or removed, along with its caption, without touching
 * the others.
 */
import { Caption, DemoPage } from '../DemoPage';
import { CardsDemo } from './CardsDemo';
import { ContractCardDemo } from './ContractCardDemo';
import { HouseCardsDemo } from './HouseCardsDemo';
import { MenuDemo } from './MenuDemo';
import { PagerDemo } from './PagerDemo';
import { SwipeRowDemo } from './SwipeRowDemo';
import { TimelineDemo } from './TimelineDemo';

/** Parts that several areas share, each once at work. */
export default function PartsDemo() {
  return (
    <DemoPage title="共享组件">
      <Caption title="MenuRow, SwitchRow, FigureRow, ColorLabel" lines={['点击字号可选择']} />
      <MenuDemo />
      <Caption title="SwipePager" lines={['与当前页等高']} />
      <PagerDemo />
      <Caption title="TitledCard, LoadedCard, PersonLine" lines={['第二张卡片先失败，点击后成功']} />
      <CardsDemo />
      <Caption title="TimelineRow" lines={['每天开头有日期']} />
      <TimelineDemo />
      <Caption title="HouseStatusCard, ApprovalHouseCard" lines={['审核与审批中的房源']} />
      <HouseCardsDemo />
      <Caption title="ContractCard" lines={['合同详情、业绩审核与审批']} />
      <ContractCardDemo />
      <Caption title="SwipeRow" lines={['向左滑动']} />
      <SwipeRowDemo />
    </DemoPage>
  );
}
