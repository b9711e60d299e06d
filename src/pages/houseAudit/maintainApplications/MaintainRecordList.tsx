import { ApplicationLists } from './ApplicationLists';

/** What became of an agent's applications to look after a house. */
export default function MaintainRecordList() {
  return <ApplicationLists name="MaintainRecordList" />;
}
