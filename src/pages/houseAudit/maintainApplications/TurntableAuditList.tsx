import { ApplicationLists } from './ApplicationLists';

/** The same applications under the name of the turntable. */
export default function TurntableAuditList() {
  return <ApplicationLists name="TurntableAuditList" />;
}
