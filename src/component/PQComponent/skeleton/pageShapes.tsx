/*
 * Draws the placeholders of single pages out of the basic blocks and the pieces shared with the
 * lists. SkeletonScreen merges pageShapes with listShapes and calls the chosen entry with the
 * counts; an entry that takes none looks the same whatever is passed, and the others hand the
 * counts on to pieces or read them directly. Small local helpers cover what several pages repeat,
 * such as a row with two lines at its ends. Strings like "40/16" give a line's width in percent
 * and its height in points, whereas margins and boxes are in design units.
 */
import { StyleSheet, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { StatusBarHeight } from '../StatusBar';
import { Area, Box, Circle, Line, Lines, times, WideBox, windowUnits } from './blocks';
import {
  renderArticleImgText,
  renderArticleText,
  renderFence,
  renderMessage,
  renderNoImgDetails,
  renderSingleImgeLine,
  renderTitle,
  type SkeletonCounts,
} from './pieces';

/** Two lines pushed to the ends of a row, given as "width/height". */
const Pair = ({ left, right, above }: { left: string; right: string; above?: number }) => {
  // "30/20" becomes [30, 20]. Both widths are percentages of the whole row, so with "20/20" at the
  // other end half of the row stays empty between them.
  const [first, last] = [left, right].map((line) => line.split('/').map(Number));
  return (
    <Area row between above={above}>
      <Line width={first[0]} heightPt={first[1]} />
      <Line width={last[0]} heightPt={last[1]} />
    </Area>
  );
};

/**
 * `left` applies to the first square only and the later ones keep 24 units between them.
 * LcertificateDetail passes it to hold the first square off the line before it;
 * estateOperationDetail leaves it out, so its squares start at the column's edge.
 */
const Squares = ({ size, left }: { size: number; left?: number }) =>
  [0, 1, 2].map((square) => <Box key={square} width={size} height={size} left={square ? 24 : left} below={20} />);

/**
 * The right margin belongs to the pair alone. In a window of 750 units the pair spans 702, while
 * the other lines take their percentages from 726.
 */
const DeclarationHead = () => (
  <Area insetTop={48} insetLeft={24}>
    <Area right={24}>
      <Pair left="30/20" right="20/20" />
    </Area>
    <Line width={40} heightPt={20} above={12} />
    <Line width={60} heightPt={16} above={12} />
    <Lines of="55/16 70/16 40/16 50/16 60/16" />
  </Area>
);

/**
 * The inset of 24 on both sides matches the 48 that WideBox gives up. The text has to stay last
 * but for the pieces counted by messageNum: the test asks for 0 of those and reads the final eight
 * blocks as the text.
 */
const article = (counts: SkeletonCounts, pictureHeight: number) => (
  <Area inset={24}>
    <Line heightPt={50} radiusPt={4} noGap />
    <Line width={60} heightPt={17} above={10} radiusPt={4} />
    <WideBox less={48} height={pictureHeight} above={20} />
    {renderArticleText(8)}
    {renderArticleImgText(counts, 5, 20)}
  </Area>
);

/** A single page each: details, forms, boards and articles. */
export const pageShapes = {
  // The picture stands outside the inset so that it touches both edges, and is three quarters as
  // high as the window is wide: 562.5 units for 750. Without counts the page has 1 + 2 + 3 * 2 + 5
  // * 3 = 24 blocks.
  details: (counts: SkeletonCounts) => (
    <>
      <WideBox less={0} height={windowUnits().width * 0.75} below={32} />
      <Area inset={12}>
        {renderTitle(counts)}
        <Area above={40}>{renderFence(counts, 3)}</Area>
        {renderMessage(counts, 5, 40)}
      </Area>
    </>
  ),

  // heightPt is not scaled by Line, so the 88 units are scaled here before the status bar's height
  // is added.
  page: (counts: SkeletonCounts) => (
    <>
      <Area below={32}>
        <Line heightPt={scaleSize(88) + StatusBarHeight} radiusPt={0} noGap />
      </Area>
      <Area inset={12}>{renderMessage(counts, 6, 30)}</Area>
    </>
  ),

  // With no count or gap passed on, one message of three lines is drawn unless messageNum says
  // otherwise.
  message: (counts: SkeletonCounts) => renderMessage(counts),

  noImgdetails: () => renderNoImgDetails(),

  // listNum changes only the people at the top: 3 of them give 3 * 3 blocks, followed by the fixed
  // 13 and 2.
  businessCardDetail: (counts: SkeletonCounts) => (
    <Area white inset={12}>
      {renderSingleImgeLine(counts, 1)}
      {renderNoImgDetails()}
      <Area above={20} left={24}>
        <Lines of="60/20 90/14" />
      </Area>
    </Area>
  ),

  // Margins and inset take 56 units on each side, so a window of 750 leaves 638 in the card and
  // 454 for the middle column between the circles. The wide boxes, 150 and 250 units there, have
  // to stay below that.
  ContractAgentDetails: () => (
    <Area around={8}>
      <Area card row around={24} inset={24}>
        <Circle size={96} />
        <Area fill left={24}>
          <Box width={180} height={35} above={16} />
          <WideBox less={600} height={30} above={10} />
          <WideBox less={500} height={30} above={10} />
        </Area>
        <Circle size={64} above={16} />
      </Area>
      {renderNoImgDetails()}
      <Area above={20} left={24}>
        <Lines of="60/20 90/14" />
      </Area>
      <Line width={18} heightPt={18} left={12} />
    </Area>
  ),

  contractDistriDetail: (counts: SkeletonCounts) => (
    <>
      <Area white height={120}>
        <Line width={40} heightPt={20} above={28} left={24} />
      </Area>
      {times(counts.listNum ?? 5, () => (
        <Area white>
          <Area left={24}>
            <Area row atEnd right={24}>
              <Line width={5} heightPt={16} />
              <Line width={20} heightPt={16} left={12} />
            </Area>
            {renderSingleImgeLine(counts, 1)}
          </Area>
        </Area>
      ))}
    </>
  ),

  achievementDetail: () => (
    <Area above={20} insetRight={12}>
      {renderNoImgDetails()}
      <Area white above={24} insetSides={24}>
        <Line width={30} heightPt={20} above={24} />
        {times(3, () => (
          <Area around={8}>
            <Area row below={24}>
              <Box width={40} height={40} />
              <Box width={116} height={40} left={24} />
            </Area>
            <Area row below={24}>
              <Circle size={96} />
              <Area left={24}>
                <Box width={150} height={35} />
                <WideBox less={400} height={30} above={16} />
              </Area>
            </Area>
          </Area>
        ))}
      </Area>
    </Area>
  ),

  // The four tabs take 80 percent of the row, and `between` divides the other 20 into three equal
  // gaps. They carry keys of their own, unlike the pairs below, which `times` wraps in keyed
  // views.
  renderCustomerDetail: () => (
    <>
      <Area white inset={24}>
        <Lines above={28} of="40/20 20/15 40/15 40/15" />
        <Pair left="40/15" right="40/15" />
        <Lines of="80/15 80/15 80/15" />
      </Area>
      <Area white above={16} insetSides={24}>
        <Area row between above={26}>
          {[0, 1, 2, 3].map((tab) => (
            <Line key={tab} width={20} heightPt={24} />
          ))}
        </Area>
        <Lines of="40/15 60/15" />
        {times(6, () => (
          <Pair left="40/15" right="40/15" />
        ))}
        <Lines of="40/15 60/15" />
      </Area>
    </>
  ),

  renderReportDetail: () => (
    <Area above={20} inset={12}>
      <Line width={60} heightPt={20} above={20} left={24} />
      <Area left={24}>
        <Lines of="40/20 60/16 60/16 60/16 60/16 40/16 40/16 70/16 70/16 40/16 40/16" />
      </Area>
    </Area>
  ),

  // The pairs are written out because their distances differ. Each `above` adds to the 10 points
  // under the previous line, since margins do not collapse in this layout.
  renderDeclarationDetail: () => (
    <>
      <DeclarationHead />
      <Area insetTop={48} insetSides={24}>
        <Pair left="50/20" right="16/20" />
        <Pair left="55/20" right="16/20" above={12} />
        <Pair left="50/20" right="16/20" above={12} />
        <Line width={50} heightPt={20} above={12} />
        <Pair left="55/20" right="16/20" above={40} />
        <Pair left="50/20" right="16/20" above={20} />
        <Pair left="55/20" right="16/20" above={20} />
      </Area>
    </>
  ),

  estateOperationDetail: () => (
    <>
      <DeclarationHead />
      <Area left={24}>
        <Line width={50} heightPt={16} />
        <WideBox less={48} height={64} radius={8} />
      </Area>
      <Area insetTop={48} insetLeft={24}>
        <Lines of="60/20 30/16" />
        <Area row>
          <Squares size={156} />
        </Area>
      </Area>
    </>
  ),

  renderContractDetail: () => (
    <Area above={20}>
      <Area white insetTop={24} insetSides={24}>
        <Pair left="20/20" right="20/20" />
      </Area>
      <Area white above={24} inset={24}>
        <Lines of="30/20 40/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 50/16 65/16 65/16" />
      </Area>
    </Area>
  ),

  // WideBox gives up 96 units, the card's two margins of 24 and as much again inside it: in a
  // window of 750 the box is 654 wide in a card of 702.
  LcertificateDetail: () => (
    <Area above={20}>
      <Area card sides={24}>
        <Area above={20} sides={24}>
          <Pair left="40/20" right="20/20" />
        </Area>
        <WideBox less={96} height={120} radius={8} above={24} left={24} />
        <Area left={24}>
          <Lines of="60/16 55/16 60/16" />
        </Area>
      </Area>
      <Area card above={24} sides={24}>
        <Area left={24} above={40}>
          <Lines of="40/20 60/14 65/16 50/16 55/16 50/16 55/16 45/16 40/16" />
        </Area>
        <Area row left={24}>
          <Line width={20} heightPt={20} />
          <Squares size={90} left={24} />
        </Area>
      </Area>
    </Area>
  ),

  certificateDetail: () => (
    <Area white inset={12}>
      <Area row center above={20} left={24}>
        <Line width={30} heightPt={20} />
        <Line width={50} heightPt={16} left={24} />
      </Area>
      <Line width={40} heightPt={16} left={24} />
      {times(7, () => (
        <Area left={24} above={40}>
          <Pair left="35/18" right="30/18" />
          <Pair left="33/12" right="35/12" />
        </Area>
      ))}
    </Area>
  ),

  // The views that `times` adds stretch across the column, so 95 percent still refers to its full
  // width.
  announcementDetail: () => (
    <Area above={20} inset={12}>
      <Area above={20} left={24}>
        <Line width={60} heightPt={20} />
        <Line width={40} heightPt={16} above={12} />
      </Area>
      <Area above={12} left={24}>
        {times(10, () => (
          <Line width={95} heightPt={16} />
        ))}
      </Area>
    </Area>
  ),

  surveyDetail: () => (
    <Area inset={24} insetRight={12}>
      <Area card insetTop={20} insetSides={24}>
        <Pair left="30/16" right="40/16" />
      </Area>
      <Area card above={24} insetTop={20} insetSides={24}>
        <Pair left="30/16" right="30/16" />
      </Area>
      <Area card above={24} insetTop={20} insetSides={24}>
        <Lines of="60/20 60/16 60/16 60/16 80/16 80/16 80/16 40/16 40/16 40/16" />
      </Area>
      <Area card above={40} insetTop={20} insetSides={24}>
        <Lines of="60/20 40/20 40/16 40/16 80/16" />
      </Area>
      <Area white above={10} insetTop={20} insetSides={24}>
        <Lines of="40/16 80/16" />
      </Area>
    </Area>
  ),

  // The framed part is a plain View because Area has no border.
  CapitalInfoOption: () => (
    <Area card sides={24} inset={24} insetRight={12}>
      <Lines of="30/20" />
      {times(2, () => (
        <Area row>
          <Line width={50} heightPt={16} />
          <Line width={10} heightPt={16} left={64} />
        </Area>
      ))}
      <Lines of="50/16" />
      <Lines above={48} of="50/16 30/16 50/16" />
      <View style={styles.frame}>
        <Lines of="45/16 45/16" />
      </View>
      <Lines above={32} of="75/16 80/16 75/16" />
    </Area>
  ),

  // The columns are mapped directly into the row. `times` would put a plain View around each, and
  // `fill` would then no longer share out the row's width.
  feeList: () => (
    <Area card inset={24} insetRight={12}>
      <Lines of="30/20" />
      <Area row>
        {[0, 1, 2].map((column) => (
          <Area key={column} fill center>
            <Lines of="60/16 50/16" />
          </Area>
        ))}
      </Area>
    </Area>
  ),

  // `nums` is the one input SkeletonScreen passes on afresh at each render, so boards can be added
  // or removed while loading. The empty `fill` area keeps the third column as wide as those above
  // it. A board has 12 lines, so 3 boards make 36.
  renderDataBoard: ({ nums = 1 }: SkeletonCounts) =>
    times(nums, () => (
      <Area white insetRight={12}>
        <Area left={24}>
          <Area row>
            <BoardColumn of="60/16 40/16 50/16 50/16" />
            <BoardColumn of="60/16 40/16 50/16 50/16" />
          </Area>
          <Area row>
            <BoardColumn of="40/16 20/16 30/16 30/16" />
            <Area fill />
          </Area>
        </Area>
      </Area>
    )),

  // The two articles differ only in the height of the picture and have 21 blocks each when
  // messageNum is not given.
  articleDetail: (counts: SkeletonCounts) => article(counts, 230),
  videoDetail: (counts: SkeletonCounts) => article(counts, 300),
};

/**
 * Can stand below pageShapes because it is reached only when a shape is drawn, after the module
 * has loaded.
 */
const BoardColumn = ({ of }: { of: string }) => (
  <Area fill above={24} below={24} insetTop={16}>
    <Lines of={of} />
  </Area>
);

const styles = StyleSheet.create({
  frame: {
    marginTop: scaleSize(32),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(16),
    borderWidth: pixelRatio(2),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
  },
});
