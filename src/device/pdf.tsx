import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfPagesProps } from './pdfTypes';

/** The pages of a PDF below each other, each as wide as its place; loaded afresh each time. */
export const PdfPages = ({ url, onProgress, onEnd }: PdfPagesProps) => (
  <Pdf
    source={{ uri: url, cache: false }}
    fitPolicy={0}
    trustAllCerts={false}
    renderActivityIndicator={() => <></>}
    // negative where the host does not tell the size
    onLoadProgress={(part) => onProgress(Math.max(part, 0))}
    onLoadComplete={() => onEnd(true)}
    onError={() => onEnd(false)}
    style={styles.pages}
  />
);

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: 'transparent' } });
