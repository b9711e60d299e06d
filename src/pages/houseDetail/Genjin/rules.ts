import type { FollowUpTemplate } from '@/services/houseRecords';
import type { TemplateField } from '../parts/templateFields';

/** For those who write without a template. */
export const PLAIN: FollowUpTemplate = { name: '默认', content: '', minSize: 0, maxSize: 200 };

export const lengthOf = (fields: TemplateField[]) => fields.reduce((sum, { text }) => sum + (text?.length ?? 0), 0);

interface Note {
  template: FollowUpTemplate;
  fields: TemplateField[];
  remark: string;
  /** Of all that counts. */
  total: number;
}

/** Why a note cannot be saved yet. */
export function faultOf({ template, fields, remark, total }: Note): string | undefined {
  const { minSize, maxSize } = template;
  if (fields.some(({ text }) => !text)) return '请输入详细跟进内容';
  // An empty bound is none, which `Number` would take for 0.
  if (Number.parseFloat(`${minSize}`) > total) return `字数不得少于${minSize}`;
  if (Number.parseFloat(`${maxSize}`) < total) return `字数不得大于${maxSize}`;
  if (template === PLAIN && !remark) return '请输入详细跟进内容';
}
