import type { UploadedFile } from '../area';

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** A page of text in the font that every reader has for Chinese. */
function pdfOf(title: string, lines: string[]) {
  const hex = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');
  const rows = lines.flatMap((line) => line.match(/.{1,34}/gu) ?? []);
  const text = [
    `BT /F1 20 Tf 60 770 Td <${hex(title)}> Tj ET`,
    ...rows.map((row, index) => `BT /F1 13 Tf 60 ${730 - index * 26} Td <${hex(row)}> Tj ET`),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UCS2-H /DescendantFonts [6 0 R] >>',
    '<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 2 >> /FontDescriptor 7 0 R >>',
    '<< /Type /FontDescriptor /FontName /STSong-Light /Flags 4 /FontBBox [-25 -254 1000 880] /ItalicAngle 0 /Ascent 880 /Descent -120 /CapHeight 880 /StemV 93 >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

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
  const [title, extension] = name.split('.');
  const { type, make } = makers[extension];
  return { name, type, bytes: Buffer.from(make(title, lines)) };
}
