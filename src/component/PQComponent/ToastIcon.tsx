import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';

export type ToastIconName = 'success' | 'fail';

export default function ToastIcon({ name, size }: { name: ToastIconName; size: number }) {
  const Icon = name === 'success' ? CircleCheck : CircleX;
  return <Icon size={size} color="#FFFFFF" strokeWidth={1.75} />;
}
