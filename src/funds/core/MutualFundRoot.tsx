import { PlainPage } from '../../common/PlainPage';

export function MutualFundRoot() {
  return <PlainPage name="Mutual funds" />;
}
