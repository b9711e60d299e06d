import type { Project } from './projects';

/** What a project wants to know of a customer who is reported to it. */
interface ReportField {
  code: string;
  name: string;
  required: boolean;
  /** Given by the project itself; nobody types it in. */
  value?: string;
}

const asked: ReportField[] = [
  { code: 'budget', name: '购房预算', required: true },
  { code: 'wantedModel', name: '意向户型', required: false },
  { code: 'visitors', name: '到访人数', required: true },
  { code: 'district', name: '客户居住区域', required: false },
  { code: 'purpose', name: '购房用途', required: false },
];

/** Two or three of them, and the number under which the developer files the report. */
export function reportFieldsOf({ id }: Project): ReportField[] {
  const number = Number(id);
  const first = number % asked.length;
  return [
    ...Array.from({ length: 2 + (number % 2) }, (_, index) => asked[(first + index) % asked.length]),
    { code: 'siteNumber', name: '案场编号', required: true, value: `AC${id}` },
  ];
}
