import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';

/** The signed-in user, as the chat shows him. */
export function ownUser() {
  const photoId = AppStorage.get('PhotoId');
  return {
    _id: AppStorage.get('publicId') ?? '',
    name: AppStorage.get('Name') ?? '',
    avatar: photoId ? `${config.getDomain()?.IMG}${photoId}` : '',
  };
}
