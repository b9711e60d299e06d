/*
 * Shows the materials both sides must bring for one step, and lets them be entered or changed,
 * depending on `upLoadType`. In submit mode the fields are open from the start with a main button;
 * in modify mode the right title first opens them and then saves; otherwise the texts can only be
 * read. Typed text is kept apart from the loaded record and laid over it. Both ways of saving go
 * through `submitMaterial`, which emits an event that useProgress answers.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { useSend } from '@/component/shared/forms/useSend';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { warrantApi } from '@/services/warrantService';
import { materialMode } from '../parts/materialMode';
import { MaterialSide } from './MaterialSide';

interface Params {
  warrantId: string;
  /** The step that they are for. */
  warrantStatus: number;
  /** One of `materialMode`. */
  upLoadType?: number;
}

/** What seller and buyer must bring for one step of the transfer. */
export default function TransferMaterialList({ params }: ScreenProps<Params>) {
  const { warrantId, warrantStatus, upLoadType = materialMode.view } = params;
  // Step and order together identify the record, so a change of either loads it again.
  const record = useLoad(() => warrantApi.getWarrantMaterial({ warrantStatus, warrantId }), [warrantStatus, warrantId]);
  /** What was typed in place of the stored texts. */
  const [typed, setTyped] = useState<{ buyer?: string; seller?: string }>({});
  // Matters in modify mode only, where it opens the fields and turns the right title from 修改 into
  // 保存.
  const [isModifying, setModifying] = useState(false);
  const [, send] = useSend();

  const { buyerHtml = '', sellerHtml = '' } = record.data ?? {};
  // Only an untouched side falls back to the stored text. A side that was cleared holds '' instead
  // of undefined and stays empty; otherwise the stored text would reappear on deleting the last
  // character.
  const { buyer = buyerHtml, seller = sellerHtml } = typed;
  const isEditable = upLoadType === materialMode.submit || isModifying;
  useWholeScreen(isEditable);

  const submitMaterial = () => {
    // Neither side may be empty. The buyer is checked first, so at most one of the two messages
    // appears, and nothing is sent.
    if (!buyer) return Toast.show('请填写买卖方材料清单');
    if (!seller) return Toast.show('请填写出卖方材料清单');
    // Both sides are always sent, an untouched one with its stored text, so changing the seller's
    // list leaves the buyer's as it was.
    const material = { warrantStatus, warrantId, buyerHtml: buyer, sellerHtml: seller };
    return send(() => warrantApi.submitMaterial(material), {
      tell() {
        // useProgress listens for this and fetches the flow with its materials again, so the steps
        // show the new texts.
        events.emit('refreshWarrantOrderFlow');
        Toast.success('保存成功');
      },
    });
  };

  // Changing waits for the record: before it is there both texts are empty, and editing would
  // start from nothing.
  const canModify = upLoadType === materialMode.modify && record.data !== undefined;
  return (
    <Page
      title="过户材料清单"
      scroll={record.data !== undefined}
      rightTitle={canModify ? (isModifying ? '保存' : '修改') : undefined}
      rightClick={isModifying ? submitMaterial : () => setModifying(true)}
      mainButton={
        upLoadType === materialMode.submit && record.data ? { text: '提交', onPress: submitMaterial } : undefined
      }
    >
      <LoadedRecord load={record} skeleton="smallList">
        {({ sellerInfos = [], buyerInfos = [] }) => (
          <>
            <MaterialSide
              hasFocus={isModifying}
              label="出卖方"
              person={sellerInfos[0] && { name: sellerInfos[0].sellerName, phone: sellerInfos[0].sellerTel }}
              text={seller}
              isEditable={isEditable}
              onChange={(text) => setTyped({ ...typed, seller: text })}
            />
            <MaterialSide
              label="买受方"
              person={buyerInfos[0] && { name: buyerInfos[0].buyerName, phone: buyerInfos[0].buyerTel }}
              text={buyer}
              isEditable={isEditable}
              onChange={(text) => setTyped({ ...typed, buyer: text })}
            />
          </>
        )}
      </LoadedRecord>
    </Page>
  );
}
