import type { Call } from '../area';
import { fieldsEntered, picturesEntered } from '../entered';

type Photographed = { uploadImageIds?: string | null };

/** What a form says about a paper of a house: texts and codes, with its pages, some of which the one before may have had. */
export function paperEntered<Paper extends Photographed>(
  { world }: Pick<Call, 'world'>,
  sent: Paper,
  before: Photographed | undefined,
  most = 15,
): Paper {
  const rules = { before: before?.uploadImageIds, most, missing: '请上传照片协议' };
  const ids = picturesEntered(world, sent.uploadImageIds, rules);
  return { ...fieldsEntered(sent), uploadImageIds: ids.join(',') };
}
