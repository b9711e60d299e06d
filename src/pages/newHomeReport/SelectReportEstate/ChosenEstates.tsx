/*
 * Shows the chosen projects in a sheet where they can be taken off and put back. Presses change
 * only the pending choice, and the parent learns of it when the button passes it to `onConfirm`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { usePending } from '@/core/hooks/usePending';
import { scaleSize, windowSize } from '@/core/metrics';
import { isAmong, type ReportEstate, toggled } from '../parts/reportEstate';
import { EstateRow } from './EstateRow';

interface Props {
  isOpen: boolean;
  chosen: ReportEstate[];
  /**
   * Receives everything still ticked, which may be an empty list, and not the projects taken off.
   */
  onConfirm: (chosen: ReportEstate[]) => void;
  onClose: () => void;
  onExplain: (project: ReportEstate) => void;
}

/** The chosen projects together; what is taken off here counts from "确定" on. */
export function ChosenEstates({ isOpen, chosen, onConfirm, onClose, onExplain }: Props) {
  // The rows come from `chosen` and only their marks from `pending`. A project that was taken off
  // therefore stays in view, unticked, and another press puts it back.
  const [pending, setPending] = usePending(isOpen, chosen);
  return (
    <TitledSheet isOpen={isOpen} title="已选新房" onClose={onClose}>
      <ScrollView style={styles.rows}>
        {chosen.map((project) => (
          <EstateRow
            key={project.id}
            project={project}
            isChosen={isAmong(pending, project)}
            onPress={() => setPending(toggled(pending, project))}
            onExplain={() => onExplain(project)}
          />
        ))}
      </ScrollView>
      <Button type="primary" text="确定" style={styles.button} onPress={() => onConfirm(pending)} />
    </TitledSheet>
  );
}

/**
 * Half the window height, worked out once when the module loads; longer lists scroll.
 */
const styles = StyleSheet.create({
  rows: { maxHeight: windowSize().height * 0.5 },
  button: { width: 'auto', marginTop: scaleSize(20), marginHorizontal: scaleSize(32), borderRadius: scaleSize(16) },
});
