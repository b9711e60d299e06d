import { Dialog } from '@/component/PQComponent/Dialog';
import { NavigationService } from '@/core/NavigationService';

const texts = {
  isThere: { title: '提示', content: '该房源已在网店中，请去网店查看' },
  hasJoined: { title: '加入成功' },
};

/** Says that a house stands in the user's web shop, and offers to go there; `houseType` is 0 for sale, 1 for rent, 2 for a project. */
export function leadToShop(state: keyof typeof texts, houseType: 0 | 1 | 2) {
  Dialog.show({
    ...texts[state],
    type: 'confirm',
    rightText: '去我的网店',
    confirmAfterClose: true,
    onConfirm: () => NavigationService.goPage({ houseType }, 'OnlineShop'),
  });
}
