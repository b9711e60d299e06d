import QRCode from 'react-native-qrcode-svg';

interface Props {
  text: string;
  size: number;
}

/** Stays empty when the text does not fit into a code. */
export const QrCode = ({ text, size }: Props) => <QRCode value={text} size={size} onError={() => undefined} />;
