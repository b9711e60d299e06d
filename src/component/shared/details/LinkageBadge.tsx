import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PublicStyles } from '@/core/ThemeTokens';

/** Marks what has come through the all-staff linkage programme. */
export const LinkageBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[PublicStyles.qyldView, style]}>
    <Text style={PublicStyles.qyldText}>全员联动</Text>
  </View>
);
