/*
 * Lists the contract's photos in groups that fold, each with its party's name at the right.
 * `backupGroups` sorts the photos anew on every render, and the only state is the name of the open
 * group. That name lives in the parent, not in the cards, which is why opening one group closes
 * the other.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ContractPhotoRecord } from '@/services/contractRecords';
import { PhotoBlock } from '../photos/PhotoBlock';
import { type BackupGroup, backupGroups } from './backupGroups';

interface Props {
  /**
   * Just these two fields are asked for, so any record that carries them will do.
   */
  photos: readonly Pick<ContractPhotoRecord, 'imgType' | 'imgUrl'>[];
  /** The names of both parties, once they are known. */
  parties?: { saler?: string; buyer?: string };
}

/**
 * Looked up by a group's `party`. Until the name is known the label stands alone, as "出租方："; a
 * group without a party gets no text.
 */
const sides = { saler: '出租方：', buyer: '承租方：' };

/** The papers of a rental by party, one party open at a time. */
export function BackupFiles({ photos, parties }: Props) {
  const [openName, setOpenName] = useState<string>();
  return (
    <View style={styles.groups}>
      {backupGroups(photos).map((group) => {
        // The name serves as React key and as the mark of the open group, so it has to be unique
        // among the groups.
        const { name, party } = group;
        // With A open, a tap on B stores B and A folds; a second tap on B stores undefined and all
        // are closed.
        const isOpen = name === openName;
        return (
          <GroupCard
            key={name}
            group={group}
            partyText={party && sides[party] + (parties?.[party] ?? '')}
            isOpen={isOpen}
            onPress={() => setOpenName(isOpen ? undefined : name)}
          />
        );
      })}
    </View>
  );
}

interface GroupProps {
  group: BackupGroup;
  partyText?: string;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Head and opened area share `onPress`, so a tap beside the photos folds the group too. That area
 * is not `accessible`, which keeps a screen reader from taking it as one element and hiding the
 * photos inside. The files are mounted only while the group is open.
 */
function GroupCard({ group: { name, fileList }, partyText, isOpen, onPress }: GroupProps) {
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.card}>
      <Pressable style={styles.head} onPress={onPress} accessibilityRole="button" aria-expanded={isOpen}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.party} numberOfLines={1}>
          {partyText}
        </Text>
        <Arrow size={scaleSize(36)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Pressable>
      {isOpen && (
        <Pressable style={styles.files} onPress={onPress} accessible={false}>
          {fileList.map(({ imgName, imgList }) => (
            <View key={imgName} style={styles.file}>
              <Text style={styles.fileName}>{imgName}</Text>
              <PhotoBlock photos={imgList} />
            </View>
          ))}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: scaleSize(16), paddingTop: scaleSize(16) },
  card: { paddingHorizontal: scaleSize(32), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(100) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  party: { flex: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
  files: {
    gap: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  file: { gap: scaleSize(20) },
  fileName: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
