import { getEnv, getRoot, type IAnyStateTreeNode } from 'mobx-state-tree';
import { Api } from '../gateway/Api';
import type { Session } from '../session';
import type { RootStore } from './RootStore';

/** What the stores reach besides their own data. */
export interface Environment {
  api: Api;
  session: Session;
}

export function createEnvironment(session: Session): Environment {
  return { api: new Api(), session };
}

/** Gives a store the view `environment`. */
export function withEnvironment(self: IAnyStateTreeNode) {
  return {
    views: {
      get environment(): Environment {
        return getEnv(self);
      },
    },
  };
}

/** Gives a store the view `rootStore`. */
export function withRootStore(self: IAnyStateTreeNode) {
  return {
    views: {
      get rootStore(): RootStore {
        return getRoot(self);
      },
    },
  };
}
