import type { ReactNode } from 'react';
import { AlertModal } from './AlertModal';

/** The sheet of a form. It is left without a change by its cancel button, a tap beside it and the back key. */
export function FormSheet({
  isVisible,
  title,
  doneLabel = 'Done',
  isComplete,
  onDone,
  onClose,
  children,
}: {
  isVisible: boolean;
  title: string;
  doneLabel?: string;
  isComplete: boolean;
  onDone: () => void;
  onClose: () => void;
  /** `FormFields`, and what stands between them. */
  children: ReactNode;
}) {
  return (
    <AlertModal
      isModalVisible={isVisible}
      title={title}
      titleTextAlign="left"
      position="bottom"
      backButtonEnabled
      onCloseModal={onClose}
      multipleBtns
      onLeftBtnPress={onClose}
      btnLabel={doneLabel}
      btnDisabled={!isComplete}
      onBtnPress={onDone}
    >
      {children}
    </AlertModal>
  );
}
