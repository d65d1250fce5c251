import { fetchPortfolio } from './services/portfolio';
import { clientPortfolio } from './store/reducers';
import { useMfSelector } from './store/store';

/** What the chosen client holds, once it is here. When it could not be loaded, `reload` asks for it again. */
export function usePortfolio() {
  const client = useMfSelector(state => state.user.clientCode);
  const portfolio = useMfSelector(clientPortfolio);
  const reload = () => client && fetchPortfolio(client);
  return { portfolio, isAwaited: portfolio === undefined, reload };
}
