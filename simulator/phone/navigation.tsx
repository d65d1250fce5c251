import {
  type NavigationContainerRef,
  NavigationContainer as PackageContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { type ComponentProps, useRef } from 'react';

export * from '@react-navigation/native';

type ContainerProps = ComponentProps<typeof PackageContainer>;

type Container = Pick<NavigationContainerRef<ParamListBase>, 'dispatch' | 'isReady'> | null;

let container: Container = null;

/** Opens a route of the program as soon as that shows its first one, for screens that no button reaches yet. */
export async function openRoute(route: string, params?: object) {
  while (!container?.isReady()) await new Promise(resolve => setTimeout(resolve, 20));
  container.dispatch(StackActions.push(route, params));
}

/** The package's own container, known to the simulator. */
export function NavigationContainer({ ref, ...props }: ContainerProps) {
  const own = useRef<Container>(null);
  const keep: ContainerProps['ref'] = handle => {
    // That of a former start goes once the next one is there.
    if (handle || container === own.current) container = handle;
    own.current = handle;
    if (typeof ref === 'function') ref(handle);
    else if (ref) ref.current = handle;
  };
  return <PackageContainer {...props} ref={keep} />;
}
