/*
 * Draws a white bar with a name, a line of detail and a call button, for an agent if agentInfo is
 * given and otherwise for the store. The choice rests on agentInfo alone; type serves only the
 * type check.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationAgentRow, OperationStoreRow } from '@/services/operationsRecords';
import { CallPhoneButton } from './CallPhoneButton';

/**
 * The union ties the two props together: type 1 demands an agentInfo, and without type 1 none may
 * be passed.
 */
type Props = { storeInfo: OperationStoreRow } & (
  | { type?: 0; agentInfo?: undefined }
  /** The figures are those of one agent. */
  | { type: 1; agentInfo: OperationAgentRow }
);

/**
 * Empty parts are dropped together with their dot: brand A and store B give A·B, store B alone
 * gives B.
 */
export const fullNameOf = ({ brandName, storeName }: OperationStoreRow) =>
  [brandName, storeName].filter(Boolean).join('·');

/** Whose figures follow. */
export function AgentStoreHeader({ storeInfo, agentInfo }: Props) {
  const { storeDistrictName, managerName, managerPhone } = storeInfo;
  const store = fullNameOf(storeInfo);
  const leader = managerName && `负责人 ${managerName}`;
  // For an agent the store moves down to the detail line and the phone is the agent's. For a store
  // the detail joins district and manager: district D and manager M give "D · 负责人 M", and without
  // a manager only D is left.
  const [name, detail, phone] = agentInfo
    ? [agentInfo.agentName, store, agentInfo.agentPhone]
    : [store, [storeDistrictName, leader].filter(Boolean).join(' · '), managerPhone];
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.detail} numberOfLines={1}>
          {detail}
        </Text>
      </View>
      <CallPhoneButton cellPhone={phone} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(4) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
});
