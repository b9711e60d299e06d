import { AppStorage } from '@/core/AppStorage';
import { photoAddress } from '@/core/watermark';

/** The signed-in user, as the chat shows him. */
export function ownUser() {
  const photoId = AppStorage.get('PhotoId');
  return {
    _id: AppStorage.get('publicId') ?? '',
    name: AppStorage.get('Name') ?? '',
    avatar: photoAddress(photoId, ''),
  };
}
