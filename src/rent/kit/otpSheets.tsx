import type { ComponentType } from 'react';
import { Cover } from '../../common/Cover';
import { Overlay } from '../../common/Overlay';
import { LoaderBox } from '../../shell/ModalLoader';
import { useIsLoading } from '../core/useChain';
import { OtpEntryModal } from './OtpEntryModal';
import { type OtpProps, VerifyOtpModal } from './VerifyOtpModal';

type SheetProps = OtpProps & { visible: boolean };

/** Where the newer screens ask for the one-time password. The screen closes it again. */
export function OtpSheet(props: SheetProps) {
  return <Sheet name="Verification" Content={OtpEntryModal} {...props} />;
}

/** The same for the classic screens. */
export function ClassicOtpSheet(props: SheetProps) {
  return <Sheet name="Verify OTP" Content={VerifyOtpModal} {...props} />;
}

/** A tap beside it does nothing: the password that was sent would be lost. */
function Sheet({
  visible,
  name,
  Content,
  ...props
}: SheetProps & { name: string; Content: ComponentType<OtpProps> }) {
  return (
    <Overlay
      ownScroll
      visible={visible}
      name={name}
      place="bottom"
      backdropColor="rgba(0, 0, 0, 0.3)"
      onBackPress={props.close}
    >
      <Content {...props} />
      <Cover visible={useIsLoading()}>
        <LoaderBox />
      </Cover>
    </Overlay>
  );
}
