import { useNavigation } from '@react-navigation/native';
import { returnTo } from '../../common/navigation';
import type { DeepLinkTarget } from '../core/deepLinks';
import type { RootNavigation } from '../navigation/routes';

/** A way to funds: to a list of some of them, or to a page of another kind. */
export interface WayToFunds {
  title: string;
  route?: 'MarivelSip' | 'NFO' | 'RoboAdvisory';
  /** Which funds are listed. */
  funds?: Omit<DeepLinkTarget, 'route' | 'title'>;
}

/** Opens a way, from inside the tabs and from above them. */
export function useWaysToFunds(): (way: WayToFunds) => void {
  const navigation = useNavigation<RootNavigation>();
  return ({ title, route, funds }) => {
    if (route === 'NFO') returnTo(navigation, 'AppDrawer', { screen: 'NFO' });
    else if (route) navigation.navigate(route);
    else navigation.navigate('Funds', { title, ...funds });
  };
}
