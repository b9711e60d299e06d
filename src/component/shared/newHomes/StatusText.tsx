import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TEXT_COLOR } from '@/core/ThemeTokens';

export interface StatusTextProps {
  status: string;
  /** By default as other texts. */
  color?: string;
  /** What else is to be known. */
  remarks?: readonly string[];
}

const OVER = '超报备保护期';

/** How an order stands, as "审核通过·超报备保护期". */
export const StatusText = ({
  status,
  color = TEXT_COLOR.TEXT_VVI_COLOR,
  remarks = [],
  style,
}: StatusTextProps & { style?: StyleProp<TextStyle> }) => (
  <Text style={[style, { color }]}>
    {status}
    {remarks.map((remark) => (
      <Text key={remark} style={remark === OVER && { color: TEXT_COLOR.TEXT_X_COLOR }}>
        ·{remark}
      </Text>
    ))}
  </Text>
);
