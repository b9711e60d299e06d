import { config } from '@/core/config';
import { dialOrShow } from '../contact/dialOrShow';
import { ConfirmModal, type ConfirmModalProps } from './ConfirmModal';

/** Reports are taken by telephone. A screen may ask in its own words. */
export const ReportQuestion = (question: ConfirmModalProps) => (
  <ConfirmModal
    type="confirm"
    titleText="举报"
    content={`拨打客服电话举报${config.servicePhone}`}
    rightBtnText="拨打"
    rightBtnClick={() => dialOrShow(config.servicePhone)}
    {...question}
  />
);
