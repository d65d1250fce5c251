import {
  type NavigationContainerRef,
  NavigationContainer as PackageContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { ComponentProps } from 'react';

export * from '@react-navigation/native';

type ContainerProps = ComponentProps<typeof PackageContainer>;

let container: Pick<NavigationContainerRef<ParamListBase>, 'dispatch'> | null = null;

/** Opens a route of the running program, for screens that no button reaches yet. */
export function openRoute(route: string, params?: object) {
  container?.dispatch(StackActions.push(route, params));
}

/** The package's own container, known to the simulator. */
export function NavigationContainer({ ref, ...props }: ContainerProps) {
  const keep: ContainerProps['ref'] = handle => {
    container = handle;
    if (typeof ref === 'function') ref(handle);
    else if (ref) ref.current = handle;
  };
  return <PackageContainer {...props} ref={keep} />;
}
