import { Area, Box, Circle, Line, Lines, times, WideBox } from './blocks';

/** How much of a shape is drawn; a count that is given replaces the one a shape would draw by itself. */
export interface SkeletonCounts {
  listNum?: number;
  titleNum?: number;
  fenceNum?: number;
  messageNum?: number;
  /** Boards of `renderDataBoard`. */
  nums?: number;
  /** Rows of `renderCustomerList` end with two small bars. */
  isShowButton: boolean;
  /** Cards of `bigList` keep away from the screen's edges. */
  isHorizontal: boolean;
}

export const renderSingleImgeLine = ({ listNum }: SkeletonCounts, count = 8) =>
  times(listNum ?? count, () => (
    <Area around={8}>
      <Area row below={24}>
        <Circle size={96} />
        <Area left={24}>
          <Box width={150} height={35} />
          <WideBox less={400} height={30} above={16} />
        </Area>
      </Area>
    </Area>
  ));

/** The picture at the left of a house row. */
export const HousePicture = () => (
  <Area width={234} height={210}>
    <Box width={210} height={210} left={24} />
  </Area>
);

export const renderTitle = ({ titleNum }: SkeletonCounts) => times(titleNum ?? 1, () => <Lines of="60/20 90/14" />);

export const renderFence = ({ fenceNum }: SkeletonCounts, count = 1) => (
  <Area row>
    {Array.from({ length: fenceNum ?? count }, (_, index) => (
      <Area key={index} fill>
        <Lines of="70/16 40/12" />
      </Area>
    ))}
  </Area>
);

export const renderMessage = ({ messageNum }: SkeletonCounts, count = 1, gap = 0) =>
  times(messageNum ?? count, () => (
    <Area above={gap}>
      <Lines of="80/12 100/12 40/12" />
    </Area>
  ));

export const renderNoImgDetails = () => (
  <Area white insetRight={12}>
    <Area left={24} insetTop={20}>
      <Lines of="60/20" />
    </Area>
    <Area left={24}>
      <Lines of="30/20 60/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16" />
    </Area>
  </Area>
);

const ARTICLE_SIDES = 48;

/** By how much a line of an article falls short of the first one, so that the lines look like written text. */
const shortBy = (line: number) => (line === 0 ? 0 : (line % 4 ? 0 : 300) + (line % 3 ? 0 : 200) + (line % 2 ? 0 : 100));

export const renderArticleText = (count = 1) =>
  times(count, (line) => <WideBox less={ARTICLE_SIDES + shortBy(line)} height={34} above={15} />);

export const renderArticleImgText = ({ messageNum }: SkeletonCounts, count = 1, gap = 20) =>
  times(messageNum ?? count, () => (
    <Area above={gap}>
      <Line width={40} heightPt={17} radiusPt={4} />
      <Line heightPt={80} radiusPt={4} noGap />
    </Area>
  ));
