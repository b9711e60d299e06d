import { titleOf } from './messageTitles';
import type { User } from './people';
import { regionOf } from './regions';
import type { StoredMessage } from './tell';

/** What the text links to, where the reader may open it; `houseType` is 0 for a house for sale. */
function subjectOf({ house, project }: StoredMessage, { authenticate }: User) {
  if (house?.bank && !authenticate.homeModulesfunctionButtonListinformationDisk) return undefined;
  if (house) return { houseCode: house.code, houseId: house.id, houseType: house.kind === 'trade' ? 0 : 1 };
  return project && { houseNo: project.name, houseId: project.id };
}

/** Lists show one city: who works in the other one today has to change to it first. */
export function contentFor(reader: User, { content, house, project, ...message }: StoredMessage) {
  const { region } = house?.community.area ?? project?.area ?? message;
  return region && region !== reader.region ? `【${regionOf(region).cityName}】${content}` : content;
}

export const shownMessage = (message: StoredMessage, reader: User, origin: string) => {
  const { id, typeId, type, createTime, isRead, pictureId, link } = message;
  const subject = subjectOf(message, reader);
  return {
    ...{ id, typeId, type, title: titleOf(message), content: contentFor(reader, message), createTime, isRead },
    image: pictureId && `${origin}/img/${pictureId}?x-oss-process=style/acommon`,
    params: subject && JSON.stringify(subject),
    path: link && JSON.stringify(link),
  };
};

/** With `isExact` the whole title or the number of the house, else any message that holds all the words. */
export function findMessages(messages: StoredMessage[], keyword: string, isExact: boolean) {
  const text = keyword.trim().toUpperCase();
  if (!text) return [];
  if (isExact) return messages.filter((one) => titleOf(one).toUpperCase() === text || one.house?.code === text);
  const words = text.split(/\s+/);
  return messages.filter((one) => {
    const whole = `${titleOf(one)} ${one.content}`.toUpperCase();
    return words.every((word) => whole.includes(word));
  });
}
