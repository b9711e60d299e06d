/*
 * Lists the bound accounts as radio rows, with a row for adding another below them. Choosing one
 * waits for select and then closes the sheet. Adding takes two steps: the press notes the wish in
 * a ref and closes, and the closed handler passes it on to the page, which then opens its
 * authorization sheet.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize, windowSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { AccountPortrait } from '../parts/AccountPortrait';
import type { Accounts } from './useAccounts';

interface Props {
  isOpen: boolean;
  /**
   * Until the accounts have loaded the list falls back to an empty one, and the row for adding is
   * still offered.
   */
  accounts: Accounts;
  onClose: () => void;
  /** The user wants to bind another one. */
  onAdd: () => void;
}

/** Chooses which of the bound accounts the page shows; it closes once that one's figures are there. */
export function SwitchAccountSheet({
  isOpen,
  accounts: { authAccountList = [], shown, select },
  onClose,
  onAdd,
}: Props) {
  const [, run] = useBusy();
  // A ref and not a state: nothing on screen depends on it, and closed must see the value just set
  // without waiting for a render.
  const adds = useRef(false);

  const closed = () => {
    // This must come before onAdd. Both set the same sheet state in the page and the later call
    // wins, so the other way round the authorization sheet would be closed again at once.
    onClose();
    if (adds.current) onAdd();
    // Reset for the next time; otherwise a later plain closing would open the authorization sheet
    // too.
    adds.current = false;
  };

  return (
    <TitledSheet isOpen={isOpen} title="切换账号" onClose={onClose} onClosed={closed}>
      <ScrollView style={{ maxHeight: windowSize().height * 0.6 }}>
        {authAccountList.map((account) => (
          <Pressable
            key={account.id}
            style={styles.account}
            onPress={() => run(() => select(account).then(onClose))}
            role="radio"
            aria-checked={isSameId(account.id, shown?.id)}
          >
            <AccountPortrait account={account} size={88} />
            <Text style={styles.name} numberOfLines={1}>
              {account.name || '-'}
            </Text>
            <ChosenMark isChosen={isSameId(account.id, shown?.id)} />
          </Pressable>
        ))}
      </ScrollView>
      <Pressable
        style={styles.add}
        onPress={() => {
          // Calling onAdd right here would swap the page's sheet state at once, without waiting
          // for this sheet to finish closing.
          adds.current = true;
          onClose();
        }}
        accessibilityRole="button"
      >
        <CirclePlus size={scaleSize(36)} color={TEXT_COLOR.THEME} />
        <Text style={styles.addText}>添加新账号</Text>
      </Pressable>
    </TitledSheet>
  );
}

/**
 * Rows are 148 high for portraits of 88, and the list is capped at 60 percent of the window
 * height, so with many accounts it scrolls and the row for adding stays below it.
 */
const styles = StyleSheet.create({
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(148),
    paddingHorizontal: scaleSize(32),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(100),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
});
