import { exitApp } from '../core/host';
import { AlertModal } from '../kit/AlertModal';

/** Asks whether the customer wants to leave the program. */
export function ExitDialog({ isVisible, onStay }: { isVisible: boolean; onStay: () => void }) {
  function leave() {
    onStay();
    exitApp();
  }

  return (
    <AlertModal
      isModalVisible={isVisible}
      title="Exit"
      message="Are you sure you want to exit?"
      multipleBtns
      leftBtnLabel="No"
      onLeftBtnPress={onStay}
      btnLabel="Yes"
      onBtnPress={leave}
    />
  );
}
