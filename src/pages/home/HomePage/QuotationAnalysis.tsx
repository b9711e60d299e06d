/*
 * Shows the quotation card and, below it, a white box with one or two cells that lead to other
 * pages. The rights in `authenticate` decide on the card and on which cells appear. The parent
 * hands in all data; nothing is loaded here. `Cell` draws a row with its icon, name, optional
 * count and arrow, while `Rule` draws the line between two rows.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Quotation } from '@/services/homeService';
import { QuotationAnalysisCard } from './QuotationAnalysisCard';

interface Props {
  authenticate: Authenticate;
  /**
   * Undefined until it is loaded; the card then gets an empty object and draws its blocks without
   * values.
   */
  quotationAnalysisData?: Quotation;
  unreadCount: number;
  appTheme: string;
}

/**
 * Because of `memo`, a change inside the same `authenticate` object goes unseen; changed rights
 * have to come as a new object.
 */
export const QuotationAnalysis = memo(function QuotationAnalysis(props: Props) {
  const { authenticate, quotationAnalysisData = {}, unreadCount, appTheme } = props;
  const isCare = appTheme === 'elderly';
  // The video cell takes the place of the statement cell, so the box is never empty. With both
  // rights it holds statement and notice, with notice alone notice and video, with statement alone
  // just that, and with neither only the video. Each rule is drawn by the second cell of a pair,
  // so none is left at an edge.
  const { homeModulesstatement: hasStatement, homeModulesnotice: hasNotice } = authenticate;
  return (
    <>
      {authenticate.homeModulesfunctionButtonListQuotations && (
        <QuotationAnalysisCard quotation={quotationAnalysisData} isCare={isCare} />
      )}
      <View style={styles.cells}>
        {hasStatement && (
          <Cell
            name="业绩行程"
            icon={ChartColumn}
            tone="blue"
            isCare={isCare}
            onPress={() => NavigationService.goPage({}, 'AchievementReportForm')}
          />
        )}
        {hasNotice && (
          <>
            {hasStatement && <Rule />}
            <Cell
              name="通知公告"
              icon={Megaphone}
              tone="orange"
              badge={unreadCount}
              isCare={isCare}
              onPress={() => NavigationService.goPage({}, 'AnnouncementList', BURIED_API.HOME_NOTICE)}
            />
          </>
        )}
        {!hasStatement && (
          <>
            {hasNotice && <Rule />}
            <Cell
              name="Pelqo视频"
              icon={CirclePlay}
              tone="pink"
              isCare={isCare}
              onPress={() => NavigationService.goPage({}, 'ShortVideo', BURIED_API.HOME_MORE_VIDEO)}
            />
          </>
        )}
      </View>
    </>
  );
});

const Rule = () => <View style={[PublicStyles.rowSeparator, styles.rule]} />;

interface CellProps {
  name: string;
  icon: PictureSource;
  tone: Tone;
  badge?: number;
  isCare: boolean;
  onPress: () => void;
}

/**
 * The count is compared with 0 and not merely tested for truth, since `badge && ...` would yield a
 * bare 0 outside a `Text`, which React Native rejects. Cells without a count default to 0 and show
 * no badge.
 */
function Cell({ name, icon, tone, badge = 0, isCare, onPress }: CellProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <SoftIcon icon={icon} tone={tone} size={56} />
      <Text style={[styles.name, isCare && styles.largeName]}>{name}</Text>
      {badge !== 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{badge}</Text>
        </View>
      )}
      <Picture source={ChevronRight} style={styles.arrow} color={TEXT_COLOR.T_CCC} />
    </Pressable>
  );
}

/**
 * The rule starts where the names do: 24 of padding, 56 of icon and 24 before the name make its
 * 104. The badge's radius is half its height, so one digit sits in a circle and longer counts
 * stretch it to a pill. `overflow` clips the pressed colour of a cell to the rounded corners of
 * the box.
 */
const styles = StyleSheet.create({
  cells: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  rule: { marginLeft: scaleSize(104) },
  cell: { flexDirection: 'row', alignItems: 'center', minHeight: scaleSize(104), paddingHorizontal: scaleSize(24) },
  pressed: { backgroundColor: '#F8F9FB' },
  name: { flex: 1, marginLeft: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  largeName: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  badge: {
    minWidth: scaleSize(36),
    height: scaleSize(36),
    paddingHorizontal: scaleSize(10),
    borderRadius: scaleSize(18),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  count: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  arrow: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(12) },
});
