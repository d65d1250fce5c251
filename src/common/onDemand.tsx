import { type FunctionComponent, type ReactNode, useLayoutEffect, useState } from 'react';

/** What a component takes; of anything else, nothing that could be given. */
export type PropsOf<Component> =
  Component extends FunctionComponent<infer Props extends object> ? Props : never;

/**
 * A component by its file and its name there. Its code loads when it is first shown; later it shows at once.
 * `React.lazy` does the same, but keeps a screen hidden for about 300 ms even when its code is there. Call it where a
 * file loads, not while drawing. `meanwhile` shows until the code is there.
 */
export function onDemand<File, Name extends keyof File>(
  load: () => Promise<File>,
  name: Name,
  meanwhile: ReactNode = null,
) {
  type Props = PropsOf<File[Name]>;
  let Loaded: FunctionComponent<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: called where a file loads
  return function OnDemand(props: Props): ReactNode {
    const [, setLoaded] = useState(Loaded !== undefined);
    useLayoutEffect(() => {
      if (Loaded) return;
      load().then(file => {
        Loaded = file[name] as FunctionComponent<Props>;
        setLoaded(true);
      });
    }, []);
    return Loaded ? <Loaded {...props} /> : meanwhile;
  };
}
