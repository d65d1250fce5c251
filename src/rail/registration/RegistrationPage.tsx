import { type ReactNode, useRef } from 'react';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { useLock } from '../../common/useLock';
import { Button } from '../../shell/kit/Button';
import { useDialogs } from '../../shell/kit/dialogs';
import { Page } from '../../shell/kit/Page';
import { RegistrationStepIndicator, type Step } from './RegistrationStepIndicator';

interface RegistrationPageProps {
  step: Step;
  onBack: () => void;
  /** What stands on the button at the foot. */
  button: string;
  /** Goes on, or gives the first fault, which the page then shows. A second press meanwhile does nothing. */
  onPress: () => Promise<string | undefined>;
  children: ReactNode;
}

/** One of the three pages on which a customer registers at the rail operator. */
export function RegistrationPage({
  step,
  onBack,
  button,
  onPress,
  children,
}: RegistrationPageProps) {
  const dialogs = useDialogs();
  const { run } = useLock();
  const page = useRef<ScrollAreaHandle>(null);

  async function press() {
    const fault = await onPress();
    if (!fault) return;
    dialogs.showError(fault);
    page.current?.showFirstFault();
  }

  return (
    <Page
      ref={page}
      title="Create a new IRCTC Account"
      onBack={onBack}
      footer={<Button title={button} onPress={() => run(press)} />}
    >
      <RegistrationStepIndicator step={step} />
      {children}
    </Page>
  );
}
