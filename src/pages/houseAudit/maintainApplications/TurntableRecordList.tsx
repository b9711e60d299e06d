import { ApplicationLists } from './ApplicationLists';

/** The same records under the name of the turntable. */
export default function TurntableRecordList() {
  return <ApplicationLists name="TurntableRecordList" />;
}
