import { fetchPortfolio } from './services/portfolio';
import { clientPortfolio } from './store/reducers';
import { useMfSelector } from './store/store';

/** What the chosen client holds, once it is here. When it could not be loaded, `reload` asks for it again. */
export function usePortfolio() {
  const portfolio = useMfSelector(clientPortfolio);
  return { portfolio, isAwaited: portfolio === undefined, reload: fetchPortfolio };
}
