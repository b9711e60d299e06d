import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';

/** The signed-in user, as the chat shows him. */
export function ownUser() {
  const photoId = AppStorage.get<string>('PhotoId');
  return {
    _id: AppStorage.get<string>('publicId') ?? '',
    name: AppStorage.get<string>('Name') ?? '',
    avatar: photoId ? `${config.getDomain()?.IMG}${photoId}` : '',
  };
}
