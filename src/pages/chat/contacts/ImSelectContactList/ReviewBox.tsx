/*
 * Fills a ChosenSheet with two kinds of rows: fixed members as ticked, locked children, and chosen
 * users whose tick and toggle come from the sheet. The title adds both, so 3 chosen and 1 fixed
 * show as 4.
 */
import { ChosenSheet } from '@/component/shared/overlays/ChosenSheet';
import { deviceHeight } from '@/core/metrics';
import type { ImGroupMember } from '@/im/messageTypes';
import type { ContactUser } from '@/services/imService';
import { MemberSelectRow } from '../MemberSelectRow';
import { memberOf } from '../people';

/**
 * What is not taken out by name, isOpen and the two handlers, goes straight to the sheet.
 */
interface Props {
  isOpen: boolean;
  /**
   * Already in the group form, unlike selectedList, which memberOf converts row by row.
   */
  fixedMembers: ImGroupMember[];
  selectedList: ContactUser[];
  onConfirm: (users: ContactUser[]) => void;
  onClose: () => void;
}

/** Everybody who will be in the group. */
export const ReviewBox = ({ fixedMembers, selectedList, ...sheet }: Props) => (
  <ChosenSheet
    {...sheet}
    chosen={selectedList}
    title={(count) => `已选择（${count + fixedMembers.length}）`}
    confirmText="确认"
    height={deviceHeight * 0.4}
    renderRow={(user, isSelected, toggle) => (
      <MemberSelectRow item={memberOf(user)} isSelected={isSelected} reloadSelectStatus={toggle} />
    )}
  >
    {fixedMembers.map((member) => (
      <MemberSelectRow key={member.account} item={{ ...member, extras: member.extras || '-' }} isSelected isFixed />
    ))}
  </ChosenSheet>
);
