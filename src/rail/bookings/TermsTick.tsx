import { Tick } from '../../shell/kit/Tick';

/** The customer's consent, without which nothing is sent. */
export function TermsTick(props: { ticked: boolean; onPress: () => void }) {
  return <Tick label="I understand and agree with Terms and Conditions of Qorvi Bank" {...props} />;
}
