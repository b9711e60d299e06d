import { ApplicationLists } from './ApplicationLists';

/** Managers decide who looks after a house. */
export default function MaintainAuditList() {
  return <ApplicationLists name="MaintainAuditList" />;
}
