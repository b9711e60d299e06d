import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { isSameForm } from '@/component/shared/forms/useFormLeaving';
import type { ConfirmModalProps } from '@/component/shared/overlays/ConfirmModal';
import { useLoad } from '@/core/hooks/useLoad';
import { faultInDecoration } from '@/core/shopDecoration';
import { filterSpecialAndEmoji } from '@/core/utils/text';
import { onlineShopApi, type ShopDecoration } from '@/services/onlineShopService';

async function loadDecoration(): Promise<ShopDecoration> {
  const { shop } = await onlineShopApi.getOnlineShopDetails();
  return { name: shop?.name ?? '', shopInfo: shop?.shopInfo ?? '', tags: shop?.tags ?? [] };
}

/** In any order, and whatever form their marks have, the same tags are the same. */
const compared = (form?: ShopDecoration) => form && { ...form, tags: form.tags.map(String).sort() };

/** Without what an input method leaves behind; a text that nobody has touched stays as it is. */
function cleaned(form: ShopDecoration, saved?: ShopDecoration): ShopDecoration {
  const clean = (field: 'name' | 'shopInfo') =>
    form[field] === saved?.[field] ? form[field] : filterSpecialAndEmoji(form[field]);
  return { ...form, name: clean('name'), shopInfo: clean('shopInfo') };
}

/** What customers read at the top of the shop, as it is being edited. Whoever leaves it unsaved is asked first. */
export function useDecoration() {
  const load = useLoad(loadDecoration, [], { isOnce: true });
  const [stored, setStored] = useState<ShopDecoration>();
  const [edited, setEdited] = useState<ShopDecoration>();
  /** Where the user wants to go, while he is asked. */
  const [nextTab, setNextTab] = useState<{ go: () => void }>();
  const onCancelTabAction = () => setNextTab(undefined);
  const saved = stored ?? load.data;
  const form = edited ?? saved;
  const renovationIsUpdate = edited !== undefined && !isSameForm(compared(edited), compared(saved));

  const save = async () => {
    if (!renovationIsUpdate || !edited) return;
    const sent = cleaned(edited, saved);
    setEdited(sent);
    const fault = faultInDecoration(sent);
    if (fault) return void Toast.show(fault);
    await onlineShopApi.saveOnlineShopDetails(sent);
    setStored(sent);
    Toast.show('网店信息已更新成功');
  };

  const renovationNotSaveVisible = nextTab !== undefined;
  const question: ConfirmModalProps = {
    modalVisible: renovationNotSaveVisible,
    type: 'confirm',
    content: '店铺装修还没完成，确认退出当前页面吗？',
    canCloseOutSide: false,
    leftBtnClick: onCancelTabAction,
    rightBtnText: '确认退出',
    rightBtnClick() {
      onCancelTabAction();
      setEdited(undefined);
      nextTab?.go();
    },
  };

  return {
    /** The saved form, or the failure to read it. */
    load: { ...load, data: form },
    renovationIsUpdate,
    change: (part: Partial<ShopDecoration>) => form && setEdited({ ...form, ...part }),
    clean: () => edited && setEdited(cleaned(edited, saved)),
    save: () => save().catch(() => undefined),
    /** At once while nothing is unsaved. */
    leaveFor: (go: () => void) => (renovationIsUpdate ? setNextTab({ go }) : go()),
    question,
  };
}

export type Decoration = ReturnType<typeof useDecoration>;
