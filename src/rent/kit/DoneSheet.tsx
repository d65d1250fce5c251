import { OverlayModal } from './OverlayModal';

interface DoneSheetProps {
  visible: boolean;
  title: string;
  text: string;
  /** Follows the text on a line of its own. */
  secondLine?: string;
  onOkay: () => void;
}

/** Says that something is done. "Okay" is the only way on. */
export function DoneSheet({ visible, title, text, secondLine, onOkay }: DoneSheetProps) {
  return (
    <OverlayModal
      showOverlay={visible}
      overlayConfig={{
        showImage: true,
        overlayHeader: title,
        overlayInfo: text,
        overlayInfoOne: secondLine,
        overlayBtn: 'Okay',
      }}
      btnAction={onOkay}
    />
  );
}

/** The same of changes to what is stored. */
export function ChangesSavedSheet({
  what,
  title = 'Success!',
  ...sheet
}: Pick<DoneSheetProps, 'visible' | 'onOkay'> & {
  what: 'profile' | 'property' | 'landlord' | 'tenant';
  title?: string;
}) {
  return (
    <DoneSheet
      {...sheet}
      title={title}
      text={`Your ${what} changes have `}
      secondLine="been successfully saved."
    />
  );
}
