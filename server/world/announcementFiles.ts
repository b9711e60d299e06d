/*
 * Turns the text of an announcement into an attachment whose format follows the extension in its
 * name. Markup is stripped first, then one maker builds the whole document as a string, and the
 * bytes are taken from that.
 */
import type { UploadedFile } from '../area';
import { isPicture } from './announcementTexts';
import { pdfOf } from './pdf';

/**
 * The ampersand goes first; the other way round, the one in a fresh `&lt;` would be escaped again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function documentOf(title: string, lines: string[]) {
  const coded = (text: string) => text.replace(/[^ -~]/gu, (sign) => `\\u${sign.charCodeAt(0)}?`);
  return `{\\rtf1\\ansi\\uc1 {\\b\\fs36 ${coded(title)}\\par}\\par ${lines.map((line) => `${coded(line)}\\par`).join('\n')}}`;
}

function tableOf(title: string, lines: string[]) {
  const cell = (text: string) => `<Cell><Data ss:Type="String">${escaped(text)}</Data></Cell>`;
  const rows = [['序号', title], ...lines.map((line, index) => [String(index + 1), line])];
  return `<?xml version="1.0" encoding="UTF-8"?><?mso-application progid="Excel.Sheet"?>
<Workbook xmlns="urn:schemas-microsoft-com:office:spreadsheet" xmlns:ss="urn:schemas-microsoft-com:office:spreadsheet"><Worksheet ss:Name="1"><Table>${rows
    .map((row) => `<Row>${row.map(cell).join('')}</Row>`)
    .join('')}</Table></Worksheet></Workbook>`;
}

const makers: Record<string, { type: string; make: (title: string, lines: string[]) => string }> = {
  pdf: { type: 'application/pdf', make: pdfOf },
  doc: { type: 'application/msword', make: documentOf },
  xls: { type: 'application/vnd.ms-excel', make: tableOf },
};

/** A file as it hangs on an announcement: it says what the announcement says. */
export function announcementFile(name: string, lines: string[]): UploadedFile {
  // The name needs exactly this shape, as in `title.pdf`: an extension without a maker makes the
  // next line throw.
  const [title, extension] = name.split('.');
  const { type, make } = makers[extension];
  const texts = lines.filter((line) => !isPicture(line)).map((line) => line.replace(/^# /, '').replace(/^- /, '· '));
  return { name, type, bytes: Buffer.from(make(title, texts)) };
}
