const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];
const STEP = 1024;

/** A count of bytes as people read it: "1.5 KB", with as many decimals as it needs. */
export function formatFileSize(bytes: number, decimals = 4) {
  if (bytes < STEP) return `${bytes} Bytes`;
  const unit = Math.floor(Math.log(bytes) / Math.log(STEP));
  return `${Number((bytes / STEP ** unit).toFixed(Math.min(Math.max(decimals, 0), 4)))} ${UNITS[unit]}`;
}
