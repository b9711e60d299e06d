/*
 * Draws the log of an approval as timeline rows, one for each node, with what was done, the reason
 * and the pictures inside. The order is that of the list, as nothing is sorted here. Each row also
 * gets the time of the one before it, which is undefined for the first. Without nodes nothing is
 * drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalLogNode } from '@/services/approvalService';
import { TimelineRow } from '../lists/TimelineRow';
import { PhotoBlock } from '../photos/PhotoBlock';

/** What was done to one approval, the newest first. */
export const ActivityLog = ({ nodeList: nodes = [] }: { nodeList?: ApprovalLogNode[] }) =>
  nodes.map((node, index) => (
    <TimelineRow
      key={index}
      time={node.processTime}
      previousTime={nodes[index - 1]?.processTime}
      isLast={index === nodes.length - 1}
      dayFormat="YYYY-MM-DD"
      timeFormat="HH:mm:ss"
      name={node.processUserName}
    >
      <Entry node={node} />
    </TimelineRow>
  ));

/**
 * Two fields are called content: the node's own tells what was done, the one in reasonMap is the
 * reason, hence the renaming below.
 */
function Entry({ node: { content, reasonMap } }: { node: ApprovalLogNode }) {
  const { content: reason, imageArray = [] } = reasonMap ?? {};
  // Only the exact text 审核驳回 turns red. Boolean() and the comparison with 0 keep an empty string
  // or a bare 0 from being drawn outside a Text.
  return (
    <>
      <Text style={[styles.text, content === '审核驳回' && styles.rejected]}>{content}</Text>
      {Boolean(reason) && <Text style={styles.text}>{reason}</Text>}
      {imageArray.length > 0 && (
        <View style={styles.pictures}>
          <Text style={styles.text}>图片</Text>
          <PhotoBlock photos={imageArray} canSave />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_999 },
  rejected: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  pictures: {
    gap: scaleSize(12),
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
