/*
 * Lays out the staff part of a scale report, with four coloured counts in one row and their trend
 * below. It keeps no state and loads nothing.
 */
import { StyleSheet, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { ScaleReport } from '@/services/performanceBoardService';
import { scaleColors } from '../parts/scaleColors';
import { ScaleFigure } from './ScaleFigure';
import { TrendChart } from './TrendChart';

/**
 * A report without usersGroup hands undefined to TrendChart, whose default of [0, 0] then draws a
 * flat line at zero.
 */
export const StaffCard = ({ report }: { report: ScaleReport }) => (
  <TitledCard title="人员">
    <View style={styles.figures}>
      <ScaleFigure label="在职人员" count={report.allCountUser} color={scaleColors.staff} />
      <ScaleFigure label="人员新增" count={report.allCountAddUser} color={scaleColors.joined} />
      <ScaleFigure label="人员流失" count={report.allCountLeaveUser} color={scaleColors.left} />
      <ScaleFigure label="人员净增长" count={report.allCountGrownUser} color={scaleColors.grown} />
    </View>
    <TrendChart points={report.usersGroup} color="#73DEB3" fadesFrom={0.2} />
  </TitledCard>
);

const styles = StyleSheet.create({ figures: { flexDirection: 'row' } });
