import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { AppStorage } from '@/core/AppStorage';
import { useIsShown } from '@/core/hooks/useIsShown';
import { NavigationService } from '@/core/NavigationService';

interface Props {
  isOpen: boolean;
  close: () => void;
  /** The user may ask not to see it again. */
  canBeSilenced?: boolean;
}

/** For somebody who has not given a practice number yet. */
export const QualificationAlert = ({ isOpen, close, canBeSilenced }: Props) => (
  <ConfirmModal
    modalVisible={useIsShown() && isOpen}
    type="confirm"
    titleText="从业资质"
    content="请尽快填写您的从业资质编号"
    leftBtnText={canBeSilenced ? '不再提示' : '取消'}
    leftBtnClick={() => canBeSilenced && AppStorage.save('QualificationAlertNeverShow', true)}
    rightBtnText="去填写"
    rightBtnClick={() => NavigationService.goPage({}, 'QualificationDetail')}
    onClose={close}
  />
);
