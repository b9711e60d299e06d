import type { FollowUpTemplate } from '@/services/houseRecords';

/** What a template asks for; whatever else stands in it goes back to the server. */
export interface TemplateField {
  name?: string;
  text?: string;
}

export function fieldsOf({ content }: FollowUpTemplate): TemplateField[] {
  if (!content) return [];
  try {
    const fields: unknown = JSON.parse(content);
    return Array.isArray(fields) ? fields : [];
  } catch {
    return [];
  }
}
