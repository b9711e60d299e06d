import { AppStorage } from '@/core/AppStorage';
import { randomString } from '@/core/utils/text';

/** The mark of this installation; a sign-out keeps it. */
export function setUserRandomSign() {
  if (AppStorage.get('userRandomSign')) return;
  AppStorage.save('userRandomSign', [8, 4, 4, 4, 12].map(randomString).join('-'));
}
