import { tell } from '../core/endings';

/** For what the bank has announced, but doesn't offer yet. */
export function tellComingSoon(what: string): void {
  tell(what, 'Coming Soon', undefined, 'Ok').show();
}
