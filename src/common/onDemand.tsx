import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react';

/**
 * A component whose code loads when it is first shown; later it shows at once. `React.lazy` does the
 * same, but keeps a screen hidden for about 300 ms even when its code is there. Call it where a file
 * loads, not while drawing. `meanwhile` shows until the code is there.
 */
export function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile: ReactNode = null,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called where a file loads
  return function OnDemand(props: Props) {
    const [, setLoaded] = useState(Loaded !== undefined);
    useLayoutEffect(() => {
      if (Loaded) return;
      load().then(component => {
        Loaded = component;
        setLoaded(true);
      });
    }, []);
    return Loaded ? <Loaded {...props} /> : meanwhile;
  };
}
