/*
 * Asks the user to confirm, then dials the service number from the configuration. The number shown
 * and the number dialled come from the same setting, so they agree.
 */
import { ConfirmModal } from '@/component/shared/ConfirmModal';
import { dialNumber } from '@/component/shared/callNumber';
import { config } from '@/core/config';

interface Props {
  showPhoneDialog: boolean;
  onClose: () => void;
}

/** Reports are taken by telephone. */
export const ReportQuestion = ({ showPhoneDialog, onClose }: Props) => (
  <ConfirmModal
    type="confirm"
    modalVisible={showPhoneDialog}
    titleText="举报"
    content={`拨打客服电话举报${config.servicePhone}`}
    rightBtnText="拨打"
    rightBtnClick={() => dialNumber(config.servicePhone)}
    onClose={onClose}
  />
);
