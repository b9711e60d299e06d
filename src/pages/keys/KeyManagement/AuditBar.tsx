/*
 * Puts the chosen keys beside a reject and an approve button, which hand the whole choice to
 * onAudit with false or true. Both are disabled while nothing is chosen, so onAudit doesn't get an
 * empty array.
 */
import { Button } from '@/component/PQComponent/Button';
import type { KeyRecord } from '@/services/keyService';
import { ChosenKeys } from '../parts/ChosenKeys';

interface Props {
  chosen: KeyRecord[];
  onChange: (chosen: KeyRecord[]) => void;
  onAudit: (keys: KeyRecord[], audit: boolean) => void;
}

/** Judges the chosen returns together. */
export const AuditBar = ({ chosen, onChange, onAudit }: Props) => (
  <>
    <ChosenKeys chosen={chosen} onChange={onChange} />
    <Button text="驳回" type="primary" line disabled={!chosen.length} onPress={() => onAudit(chosen, false)} />
    <Button text="通过" type="primary" disabled={!chosen.length} onPress={() => onAudit(chosen, true)} />
  </>
);
