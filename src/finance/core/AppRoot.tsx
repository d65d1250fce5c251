import { PlainPage } from '../../common/PlainPage';

export function AppRoot() {
  return <PlainPage name="Personal finance" />;
}
