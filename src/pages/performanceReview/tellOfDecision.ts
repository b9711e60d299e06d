import { events } from '@/core/events';

/** Somebody has judged a split: its list and the approvals load again. */
export function tellOfDecision() {
  events.emit('onloadExamineList');
  events.emit('refreshApprovalCenter');
}
