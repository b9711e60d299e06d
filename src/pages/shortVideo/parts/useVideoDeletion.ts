/*
 * Holds the question and the request behind deleting a video. `askToDelete` stores the id and
 * status, which makes the modal visible; confirming sends the request and then tells the list that
 * the status points to.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import type { ConfirmModalProps } from '@/component/shared/overlays/ConfirmModal';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { type UserVideo, VIDEO_STATUS, type VideoStatus } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';

/**
 * Deletes one of the user's own videos once he has confirmed it, and tells the lists.
 * `const { askToDelete, question } = useVideoDeletion(); … <ConfirmModal {...question} />`
 */
export function useVideoDeletion(content = '确定删除该视频吗？', onDeleted?: () => void) {
  const [asked, setAsked] = useState<{ id: string; status: VideoStatus }>();
  const [, run] = useBusy();

  const question: ConfirmModalProps = {
    modalVisible: Boolean(asked),
    type: 'confirm',
    content,
    rightBtnText: '确定',
    rightBtnStyle: { color: TEXT_COLOR.TEXT_E64340_COLOR },
    onClose: () => setAsked(undefined),
    rightBtnClick: () =>
      run(async () => {
        // `asked` belongs to the render whose button was pressed, so closing the question during
        // the request does not lose the id.
        if (!asked) return;
        // Turns the outcome into a boolean, so a failed request ends quietly below, with no event
        // and no success message.
        const isGone = await shortVideoApi.delShortVideoDraft(asked.id, true).then(
          () => true,
          () => false,
        );
        if (!isGone) return;
        events.emit(asked.status === VIDEO_STATUS.draft ? 'refreshShortVideoDraftList' : 'refreshShortVideoOpusList');
        Toast.success('操作成功');
        onDeleted?.();
      }),
  };

  // A video without an id is ignored.
  return { askToDelete: ({ id }: UserVideo, status: VideoStatus) => id && setAsked({ id, status }), question };
}
