/*
 * Keeps the photographed pages of a sale while they are edited and hands them in as one list.
 * Pages come from the server until the first edit; from then on the edited list in state takes
 * their place. `add` and `remove` change that list only, and nothing is sent before `handIn`.
 * Rentals load nothing and have an empty list.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { permissionsTips } from '@/component/shared/photos/camera/useCameraPermission';
import { AppStorage } from '@/core/AppStorage';
import { useBusy } from '@/core/hooks/useBusy';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { contractApi } from '@/services/contractService';

interface MainBodyPage {
  /** Of the picture. */
  uid: string;
  imgUrl: string;
  /** It was handed in. */
  isStored: boolean;
}

/** The photographed pages of a sale: those stored, and those that were added or taken out since. */
export function useMainBody(contractId: string, isRental: boolean) {
  const stored = useLoad(() => contractApi.getMainBodyContractList({ id: contractId }), [contractId], {
    isWaiting: isRental,
  });
  // Undefined means not edited yet, which differs from an empty list, where all pages were taken
  // out.
  const [changed, setChanged] = useState<MainBodyPage[]>();
  const [isBusy, run] = useBusy();
  const held = listOf(stored)?.map(({ uid, imgUrl }) => ({ uid, imgUrl, isStored: true }));
  const pages: MainBodyPage[] | undefined = isRental ? [] : (changed ?? held);

  // Builds on the newest state and starts from the stored pages only at the first edit, so edits
  // in a row do not overwrite each other.
  const change = (next: (present: MainBodyPage[]) => MainBodyPage[]) =>
    setChanged((present = held ?? []) => next(present));

  /** `maxLength` counts for one visit to the camera. */
  const add = (maxLength: number) =>
    checkMultiplePermission(
      permissions.useCamera,
      '请您开启相机和相册权限',
      () =>
        NavigationService.goPage(
          {
            maxLength,
            // New photos go behind the present pages, and this order becomes the page number when
            // they are handed in.
            goBack: (photos) =>
              change((present) => [
                ...present,
                ...photos.map(({ imgId, imgUrl }) => ({ uid: imgId, imgUrl, isStored: false })),
              ]),
          },
          'UploadContractMainBody',
        ),
      permissionsTips,
    );

  const handIn = (onStored: () => void) =>
    run(async () => {
      if (!pages) return;
      const userId = AppStorage.get('Id') ?? '';
      const endLoading = surroundings.showLoading();
      try {
        // Sends the whole list, pages stored earlier included, numbered from 1 by place. After the
        // second of three pages is removed, the third is sent as 2.
        await contractApi.uploadMainBodyContract({
          contractId,
          photos: pages.map(({ uid, imgUrl }, place) => ({ imgType: 1, imgUrl, uid, userId, index: place + 1 })),
        });
      } catch {
        // After a failure the edited list stays as it was, so the user can try again; the toast
        // and `onStored` are left out.
        return endLoading();
      }
      endLoading();
      // Marks the pages as stored here without loading them again; the list in state goes on
      // standing for the server's.
      setChanged(pages.map((page) => ({ ...page, isStored: true })));
      Toast.show('主体合同上传成功，可去报业绩');
      onStored();
    });

  return {
    stored,
    pages,
    isBusy,
    add,
    // Goes by place and not by uid, so exactly one page leaves even if two share a uid.
    remove: (removed: number) => change((present) => present.filter((_, place) => place !== removed)),
    handIn,
  };
}

export type MainBody = ReturnType<typeof useMainBody>;
