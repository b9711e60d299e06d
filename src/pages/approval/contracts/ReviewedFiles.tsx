/*
 * Lists the papers of a rental in one card per group, each kind with a header that opens its
 * photos. A single piece of state names the open kind for all cards, so opening one closes the
 * other, even in a different card. The names of the parties may come later than the photos; the
 * status and time come from the one task and therefore repeat under every kind.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { backupGroups } from '@/component/shared/contracts/backupGroups';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RentalPapersRecord } from '@/services/approvalRecords';
import type { ContractDetailRecord, ContractPhotoRecord } from '@/services/contractRecords';

interface Props {
  photos: ContractPhotoRecord[];
  /** Once they are known. */
  parties?: Pick<ContractDetailRecord, 'saler' | 'buyer'>;
  task: Pick<RentalPapersRecord, 'statusValue' | 'statusColor' | 'processTime'>;
}

/**
 * Keyed by the party of a group, which is also the field name in parties, so one value finds both
 * the label and the name.
 */
const sides = { saler: '出租方：', buyer: '承租方：' };

/** The papers of a rental by party and kind, of which one kind is open at a time. */
export function ReviewedFiles({ photos, parties, task }: Props) {
  // Undefined means that all kinds are closed, as they are at first.
  const [openKind, setOpenKind] = useState<string>();
  return backupGroups(photos).map(({ name, party, fileList }) => (
    <TitledCard key={name} title={name}>
      <DividerLine />
      {party && <Cell title={sides[party]} content={parties?.[party]} />}
      {fileList.map(({ imgName, imgList }, index) => {
        // The group name is part of the key because two groups may hold a kind of the same name:
        // "A" with "C" gives "A C", "B" with "C" gives "B C". Without it both would open together.
        const kind = `${name} ${imgName}`;
        const isOpen = kind === openKind;
        const Arrow = isOpen ? ChevronDown : ChevronUp;
        // The card already starts with a divider, so the first kind gets its own only when a party
        // line stands between them. Photos are mounted only while their kind is open.
        return (
          <View key={kind} style={styles.files}>
            {(party || index > 0) && <DividerLine />}
            <Pressable
              style={styles.head}
              hitSlop={10}
              onPress={() => setOpenKind(isOpen ? undefined : kind)}
              accessibilityRole="button"
              aria-expanded={isOpen}
            >
              <Text style={styles.name}>{imgName}</Text>
              <Text style={styles.count}>{`已上传${imgList.length}张`}</Text>
              <Arrow size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
            </Pressable>
            {isOpen && <PhotoBlock photos={imgList} />}
            <View style={styles.status}>
              <Text style={[styles.note, { color: task.statusColor }]}>{task.statusValue}</Text>
              <Text style={styles.note}>{task.processTime}</Text>
            </View>
          </View>
        );
      })}
    </TitledCard>
  ));
}

const styles = StyleSheet.create({
  files: { gap: scaleSize(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  count: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  status: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
