import type { SurveyCell } from '@/services/houseRecords';
import type { SurveyDescription } from '@/services/houseSurveyService';

const nodeOf = (nodes: SurveyDescription[] = [], code?: number | string | null) =>
  nodes.find(({ index }) => String(index) === String(code));

/** What a survey's photo shows, in words: kind of room, room and description; whatever is unknown is missing. */
export function surveyRoomOf(
  tree: SurveyDescription[],
  { roomType, roomName, roomDescribe }: Pick<SurveyCell, 'roomType' | 'roomName' | 'roomDescribe'>,
) {
  const type = nodeOf(tree, roomType);
  const name = nodeOf(type?.describeVOList, roomName);
  return [type, name, nodeOf(name?.describeVOList, roomDescribe)] as const;
}
