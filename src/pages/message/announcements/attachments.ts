/*
 * Turns an attachment's raw name and byte count into what its row shows: an icon with a colour, a
 * bare file name and a readable size.
 */
import File from 'lucide-react-native/icons/file';
import FileChartPie from 'lucide-react-native/icons/file-chart-pie';
import FileImage from 'lucide-react-native/icons/file-image';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import FileType from 'lucide-react-native/icons/file-type';

const spreadsheet = { icon: FileSpreadsheet, color: '#3CB298' };
const picture = { icon: FileImage, color: '#FF9F1A' };
const presentation = { icon: FileChartPie, color: '#FF6010' };
const document = { icon: FileText, color: '#337DE0' };
/**
 * For extensions that the map does not list.
 */
const generic = { icon: File, color: '#999999' };

const icons = new Map([
  ['xls', spreadsheet],
  ['xlsx', spreadsheet],
  ['jpg', picture],
  ['jpeg', picture],
  ['png', picture],
  ['pdf', { icon: FileType, color: '#E64340' }],
  ['ppt', presentation],
  ['pptx', presentation],
  ['doc', document],
  ['docx', document],
]);

/**
 * Only the part after the last dot counts: `plan.v2.pdf` is looked up as `pdf`.
 */
export const fileStrToIcon = (name: string) => icons.get(name.split('.').pop() ?? '') ?? generic;

/** What the server calls a file may hold a path, which must not choose where the file ends up. */
export const plainName = (name = '') => name.split(/[\\/]/).pop() || '附件';

/**
 * Never shows less than 1KB: 300 bytes round to 0 and are lifted to 1. From 1024 * 1024 bytes on
 * it changes to megabytes with one decimal, so 1572864 gives 1.5MB.
 */
export const sizeText = (bytes: number) =>
  bytes < 1024 * 1024 ? `${Math.max(1, Math.round(bytes / 1024))}KB` : `${(bytes / 1024 / 1024).toFixed(1)}MB`;
