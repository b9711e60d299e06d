/*
 * Keeps the entries of both records in state and their photos in two separate lists, and joins
 * them into records on every render. The ids that are sent come from the photo lists, whatever the
 * entries themselves hold.
 */
import { useState } from 'react';
import { codesOf } from '@/core/utils/labels';
import type { CertificateAndIdentity, IdentityInput, RoomInput } from '@/services/entrustRecords';
import { usePhotos } from '../photos/usePhotos';

/** What the certificate of a house and the identity of its owner say, while somebody enters it. */
export function useCertificateAndIdentity(opening: Partial<CertificateAndIdentity> = {}) {
  // The opening values count on the first render only and do not fill the photo lists; hold
  // replaces both.
  const [room, setRoom] = useState<RoomInput>(opening.roomInputVO ?? {});
  const [identity, setIdentity] = useState<IdentityInput>(opening.identityInfoInputVO ?? {});
  const roomPhotos = usePhotos({ limit: 15, pageTitle: '上传房产证' });
  const identityPhotos = usePhotos({ limit: 2, pageTitle: '上传身份证明' });

  return {
    room,
    identity,
    // Merges into the latest state, so two changes in a row do not undo each other.
    changeRoom: (entries: RoomInput) => setRoom((held) => ({ ...held, ...entries })),
    changeIdentity: (entries: IdentityInput) => setIdentity((held) => ({ ...held, ...entries })),
    roomPhotos,
    identityPhotos,
    /** Begins anew with what is on file. */
    hold({ roomInputVO = {}, identityInfoInputVO = {} }: Partial<CertificateAndIdentity>) {
      setRoom(roomInputVO);
      setIdentity(identityInfoInputVO);
      // Without this, records would overwrite the ids on file with those of the earlier photos.
      roomPhotos.hold(codesOf(roomInputVO.uploadImageIds));
      identityPhotos.hold(codesOf(identityInfoInputVO.uploadImageIds));
    },
    /** As it is sent. */
    records: {
      roomInputVO: { ...room, uploadImageIds: roomPhotos.ids.join(',') },
      identityInfoInputVO: { ...identity, uploadImageIds: identityPhotos.ids.join(',') },
    },
  };
}

export type CertificateAndIdentityForm = ReturnType<typeof useCertificateAndIdentity>;
