import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Button } from '../../shell/kit/Button';
import { TabPage } from '../kit/TabPage';

interface StepPageProps {
  /** The button that leads on. */
  next: string;
  onNext: () => void;
  children: ReactNode;
}

/** A page over the list of bookings, below the header and the tabs of the rail home. */
export function StepPage({ next, onNext, children }: StepPageProps) {
  const { goBack } = useNavigation();
  return (
    <TabPage
      footer={
        <>
          <Button look="plain" title="Back" onPress={goBack} />
          <Button title={next} onPress={onNext} />
        </>
      }
    >
      {children}
    </TabPage>
  );
}

/** The last of these pages. The others have gone: every way back leads to the list. */
export function OutcomePage({ children }: { children: ReactNode }) {
  const { goBack } = useNavigation();
  return <TabPage footer={<Button title="Home" onPress={goBack} />}>{children}</TabPage>;
}
