import { PlainPage } from '../../common/PlainPage';

/** Stands for a screen that is still to be built. */
export const screenToCome = (name: string) => () => <PlainPage name={name} />;
