import Coffee from 'lucide-react-native/icons/coffee';
import Cross from 'lucide-react-native/icons/cross';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import TrainFront from 'lucide-react-native/icons/train-front';
import type { Tone } from '../details/SoftIcon';

/** The picture of each type of places around a house; a type that is new has none. */
export const placePictures: Record<string, { icon: typeof TrainFront; tone: Tone } | undefined> = {
  '150000': { icon: TrainFront, tone: 'blue' },
  '141200': { icon: GraduationCap, tone: 'green' },
  '090000': { icon: Cross, tone: 'pink' },
  '070000': { icon: ShoppingBag, tone: 'orange' },
  '080000': { icon: Coffee, tone: 'violet' },
};

export const TRANSPORT = '150000';

/** "999m", "1.23km" */
export const distanceText = (metres: number) => (metres < 1000 ? `${metres}m` : `${(metres / 1000).toFixed(2)}km`);
