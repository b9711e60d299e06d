/*
 * Holds the row shapes of loading lists, each a function that returns blocks laid out with Area.
 * SkeletonScreen spreads listShapes before pageShapes into one record, looks a shape up by its key
 * and calls it on each render, so a key is also a value of SkeletonType, and a key used in both
 * records would yield to pageShapes. Where a shape reads listNum, its own number only stands in
 * for undefined and 0 draws nothing; shapes that take no counts have a fixed length. Lines are
 * percentages wide and points high, while the other sizes are design units.
 */
import { Area, Box, Circle, Line, Lines, times, WideBox, windowUnits } from './blocks';
import { HousePicture, renderSingleImgeLine, type SkeletonCounts } from './pieces';

/**
 * The width is a percentage of the card and the left margin comes on top: in a card 730 units
 * wide, 50 gives a line of 365 units that starts 48 units in.
 */
const contact = (width: number) => (
  <Area card around={10} insetTop={24}>
    <Line width={width} heightPt={20} left={48} />
  </Area>
);

/**
 * Both bars are direct children of the row, so their 18 percent is taken from the row itself.
 */
const SmallBars = () => (
  <Area row atEnd right={24}>
    <Line width={18} heightPt={16} right={24} />
    <Line width={18} heightPt={16} />
  </Area>
);

/** Rows repeated down the screen. */
export const listShapes = {
  // HousePicture keeps its 234 units and the `fill` column takes the rest, which gives the line
  // percentages a width to refer to. A row draws 6 blocks, the picture and five lines, so 5 rows
  // make 30.
  list: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area white row below={24} insetTop={24}>
        <HousePicture />
        <Area fill left={24}>
          <Lines of="60/20 40/12 80/12 80/12 24/12" />
        </Area>
      </Area>
    )),

  // SkeletonScreen turns an undefined isHorizontal into true, so the cards reach the edges only
  // when false is passed.
  bigList: ({ listNum = 5, isHorizontal }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card insetTop={20} below={20} sides={isHorizontal ? 24 : 0}>
        <Area left={32}>
          <Lines of="40/24 60/12 40/12 60/12 80/12 40/12 60/12 40/12" />
        </Area>
      </Area>
    )),

  smallList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area white insetTop={20} below={20}>
        <Area left={32}>
          <Lines of="40/24 60/12 40/12 60/12 50/12" />
        </Area>
      </Area>
    )),

  // The negative margin of the last line works against the 10 points the line before it leaves
  // below itself, so these two sit closer together than lines usually do.
  keyManagement: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card above={24} insetTop={24}>
        <Area row>
          <HousePicture />
          <Area fill left={24}>
            <Lines of="92/20 90/12 90/10 90/12" />
          </Area>
        </Area>
        <Area left={24}>
          <Line width={92} heightPt={16} above={16} />
          <Line width={92} heightPt={14} above={-16} />
        </Area>
      </Area>
    )),

  houseverificationList: () =>
    times(5, () => (
      <Area white above={24} insetTop={24} sides={24}>
        <Area row>
          <HousePicture />
          <Area fill left={24}>
            <Lines of="58/16 56/11 45/11 45/11 45/11" />
          </Area>
        </Area>
        <Area row atEnd right={24}>
          <Line width={20} heightPt={20} />
        </Area>
      </Area>
    )),

  // Passes no count of its own, so the helper falls back to 8 rows; visitoeList calls the same
  // helper with 1.
  singleImgeLine: (counts: SkeletonCounts) => renderSingleImgeLine(counts),

  renderAgentRank: ({ listNum = 8 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area around={8}>
        <Area row center below={24}>
          <Box width={55} height={55} radius={16} left={16} />
          <Area left={16}>
            <Circle size={96} />
          </Area>
          <Area left={24}>
            <Box width={150} height={35} />
            <WideBox less={400} height={30} above={16} />
          </Area>
        </Area>
      </Area>
    )),

  // WideBox is measured from the window, not from its column. Margins, circle and gap take 24 + 24
  // + 96 + 24 = 168 units, so `less` has to be at least that for the box to stay inside the row;
  // 200 ends it 32 units short.
  messageNotice: () =>
    times(7, () => (
      <Area row around={24}>
        <Circle size={96} />
        <Area left={24}>
          <Box width={150} height={35} />
          <WideBox less={200} height={30} above={16} />
        </Area>
      </Area>
    )),

  // The 48 taken from the window is the inset of 24 on both sides, so three cells fill the row
  // exactly: a window of 750 units gives 702 / 3 = 234 each. Change the inset and this number
  // together.
  findAgent: () =>
    times(7, () => (
      <Area white inset={24} below={24}>
        <Area row>
          <Circle size={96} />
          <Area left={24}>
            <Box width={150} height={35} />
            <WideBox less={224} height={30} above={16} />
          </Area>
        </Area>
        <Area row above={16}>
          {[0, 1, 2].map((cell) => (
            <Area key={cell} center width={(windowUnits().width - 48) / 3}>
              <Box width={60} height={35} />
              <Box width={100} height={30} above={16} />
            </Area>
          ))}
        </Area>
        <WideBox less={180} height={30} above={16} left={66} />
      </Area>
    )),

  visitoeList: (counts: SkeletonCounts) =>
    times(counts.listNum ?? 5, () => (
      <Area card above={24} sides={24}>
        <Area above={24} right={24}>
          {renderSingleImgeLine(counts, 1)}
        </Area>
        <Line width={80} heightPt={18} left={12} />
      </Area>
    )),

  singleLine: ({ listNum = 15 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area insetTop={20} insetSides={24}>
        <Line width={80} heightPt={20} left={24} />
      </Area>
    )),

  renderContactList: ({ listNum = 15 }: SkeletonCounts) => times(listNum, () => contact(50)),

  companyList: ({ listNum = 5 }: SkeletonCounts) => times(listNum, () => contact(60)),

  // The empty `fill` area soaks up the free width and so pushes the second line and the box to the
  // right end. In a row of 706 units the lines take 75 percent and the rest 99 units, which leaves
  // it 77.5.
  renderPartsList: ({ listNum = 15 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card around={10} insetTop={24}>
        <Area row left={24}>
          <Line width={50} heightPt={20} />
          <Area fill />
          <Line width={25} heightPt={20} left={24} />
          <Box width={35} height={35} left={16} right={24} />
        </Area>
      </Area>
    )),

  // A row has 6 lines, and 2 more blocks with the bars; the test counts both cases.
  renderCustomerList: ({ listNum = 5, isShowButton }: SkeletonCounts) =>
    times(listNum, () => (
      <Area white below={24}>
        <Area left={24}>
          <Lines above={28} of="30/20 75/18 75/18 75/18 40/18 40/18" />
        </Area>
        {isShowButton && <SmallBars />}
      </Area>
    )),

  CooperateList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area white below={24}>
        <Area sides={24}>
          <Line width={40} heightPt={20} above={28} />
          <WideBox less={48} height={160} below={28} />
        </Area>
        <SmallBars />
      </Area>
    )),

  contractList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area white below={24}>
        <Area left={24}>
          <Lines above={28} of="40/20 80/18 80/18 80/18" />
          <Area row between right={24}>
            <Line width={40} heightPt={18} />
            <Line width={20} heightPt={16} right={12} />
          </Area>
        </Area>
      </Area>
    )),

  estateOperationList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card above={24} insetTop={24} sides={24}>
        <Area left={24}>
          <Lines of="40/20 80/12 80/12 80/12 60/12 70/12" />
          <Line width={50} heightPt={16} above={24} />
        </Area>
      </Area>
    )),

  examineList: ({ listNum = 3 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card above={24} sides={24} insetTop={12}>
        <Area left={24}>
          <Lines above={28} of="60/20 45/16 45/16 50/16 50/16 60/16 60/16" />
        </Area>
      </Area>
    )),

  settlementList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card above={24} sides={24} insetTop={12}>
        <Area left={24}>
          <Lines above={28} of="60/20 50/16 50/16 80/16 60/16" />
        </Area>
      </Area>
    )),

  renderVoiceList: ({ listNum = 3 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card insetTop={20} below={20} sides={24}>
        <Area left={32}>
          <Lines above={28} of="40/20 60/16 40/16 60/16 80/16 80/16 60/16" />
        </Area>
      </Area>
    )),

  surveyList: ({ listNum = 5 }: SkeletonCounts) =>
    times(listNum, () => (
      <Area card insetTop={20} below={20} sides={24}>
        <Area left={32}>
          <Lines of="40/24 60/12 50/12 50/12 50/12 60/12" />
        </Area>
      </Area>
    )),

  // Differs from companyList only in the case of one letter, yet is another shape: 10 rows of 5
  // boxes whatever listNum says. Lookups are case-sensitive, so neither key can stand in for the
  // other.
  CompanyList: () =>
    times(10, () => (
      <Area white inset={24} below={24}>
        <Area row between>
          <Area row>
            <Box width={30} height={30} left={20} />
            <Box width={150} height={30} left={24} />
          </Area>
          <Box width={100} height={30} right={16} />
        </Area>
        <Box width={180} height={30} above={24} left={20} />
        <Box width={430} height={30} above={24} left={20} />
      </Area>
    )),

  rejectReasonList: () =>
    times(10, () => (
      <Area above={50}>
        <Box width={400} height={30} left={20} />
        <Box width={500} height={30} above={20} left={20} />
      </Area>
    )),

  // Centring splits what WideBox leaves free, 24 units on each side.
  messageList: () =>
    times(4, () => (
      <Area center>
        <Box width={300} height={20} above={30} below={30} />
        <WideBox less={48} height={250} />
      </Area>
    )),

  renderVideoList: () => {
    // The 72 is two side margins of 24 and a gap of 24: in a window of 750 units each video is 339
    // wide, and `between` turns the remaining 24 into the gap.
    const width = (windowUnits().width - 72) / 2;
    // One element can stand in both places because it holds no state and is never changed.
    const video = (
      <Area width={width}>
        <Box width={width} height={180} radius={8} />
        <Line width={40} heightPt={20} above={16} />
      </Area>
    );
    return times(3, () => (
      <Area row between above={24} below={24} sides={24}>
        {video}
        {video}
      </Area>
    ));
  },

  // The boxes and gaps add up to 3 * 223 + 2 * 16 = 701 units, 725 with the left margin, and they
  // do not adapt to a narrower window.
  materialList: () =>
    times(5, () => (
      <Area white row above={24} below={24} left={24}>
        <Box width={223} height={320} />
        <Box width={223} height={320} left={16} />
        <Box width={223} height={320} left={16} />
      </Area>
    )),

  // The white area surrounds all five rows instead of each one, so they read as a single table.
  ControlChartData: () => (
    <Area white>
      {times(5, () => (
        <Area row between inset={24}>
          <Box width={120} height={30} />
          <Box width={250} height={30} />
          <Box width={250} height={30} />
        </Area>
      ))}
    </Area>
  ),

  // The bar follows the height of the window, 754 units in one of 1334, while the ten entries
  // beside it keep their size.
  estateProgressInfo: () => (
    <Area insetTop={24} insetLeft={24}>
      <Line width={20} heightPt={20} />
      <Area row>
        <Box width={20} height={windowUnits().height - 580} left={20} />
        <Area>
          {times(10, () => (
            <Area below={50}>
              <Box width={400} height={20} left={20} />
              <Box width={500} height={20} above={20} left={20} />
            </Area>
          ))}
        </Area>
      </Area>
    </Area>
  ),
};
