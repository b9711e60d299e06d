/*
 * Leads a recorded house through two steps on one page and saves it as a new record or as a change
 * of an old one. The form lives here, above both steps, so moving between them loses no answers.
 * Edits pass through change, which also drops a price band that no longer fits. With an id the
 * edit call is used, without one the add call; after success the list is refreshed and opened.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { StepsHeader } from '@/component/shared/page/StepsHeader';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { prerecordHouseApi } from '@/services/prerecordHouseService';
import { PlaceStep } from './PlaceStep';
import { RestStep } from './RestStep';
import { faultOf, type RecordedForm, recordOf } from './recordedForm';
import { useGuidanceBand } from './useGuidanceBand';

interface Props {
  /** Of a record that is changed. */
  id?: string;
  /**
   * Seeds the form on the first render; a later value is not taken over.
   */
  opened: RecordedForm;
}

const STEPS = ['填写房源', '填写剩余信息'];

/** First where the house is, then whose it is and what it is like. */
export function RecordedSteps({ id, opened }: Props) {
  const [currentSteps, setCurrentSteps] = useState(0);
  const [buildingDetail, setBuildingDetail] = useState(opened);
  const { leave, question } = useFormLeaving(buildingDetail);
  const band = useGuidanceBand(buildingDetail);
  const change = (changed: Partial<RecordedForm>) => {
    // The band was asked for with the former estate and area. The area is compared with undefined
    // because an emptied field, '', is a change too.
    if (changed.area !== undefined || changed.selectEstate) band.forget();
    setBuildingDetail((held) => ({ ...held, ...changed }));
  };
  const isFirst = currentSteps === 0;

  // The place is checked here alone: faultOf does not look at it, and recordOf would fill the gaps
  // with ''.
  const goNext = () => {
    if (!buildingDetail.selectEstate) Toast.show('请选择楼盘');
    else if (!buildingDetail.detailInformation) Toast.show('请选择具体地址');
    else setCurrentSteps(1);
  };
  const checkoutParam = async () => {
    const fault = faultOf(buildingDetail);
    if (fault) return Toast.show(fault);
    const record = recordOf(buildingDetail, id);
    try {
      await (id ? prerecordHouseApi.postHousepreinputEdit(record) : prerecordHouseApi.postHousepreinputAdd(record));
    } catch {
      return;
    }
    events.emit('refreshPrerecordHouseList', id ? undefined : 'added');
    NavigationService.goPage({}, 'PrerecordHouseList');
    Toast.show(id ? '操作成功' : '添加成功');
  };

  // The key changes with the step, so React mounts a new page and its inner state, such as a
  // scroll position, starts afresh. The form sits outside and survives.
  return (
    <Page
      key={currentSteps}
      title={id ? '编辑房源' : '新增房源'}
      backClick={isFirst ? leave : () => setCurrentSteps(0)}
      scroll
      mainButton={isFirst ? { text: '下一步', onPress: goNext } : { text: '保存', onPress: checkoutParam }}
    >
      <StepsHeader steps={STEPS} currentSteps={currentSteps} />
      {isFirst ? (
        <PlaceStep form={buildingDetail} onChange={change} isNew={!id} />
      ) : (
        <RestStep form={buildingDetail} onChange={change} band={band} />
      )}
      <ConfirmModal {...question} />
    </Page>
  );
}
