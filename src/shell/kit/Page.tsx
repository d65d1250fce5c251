import type { ReactNode, Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { HeaderBar } from './HeaderBar';
import { pageLook } from './look';

interface PageProps {
  title: string;
  onBack: () => void;
  /** What stands at the right of the title. */
  action?: ReactNode;
  /** Stays under the title while the page scrolls. */
  banner?: ReactNode;
  /** Stays at the foot of the page: its buttons. */
  footer?: ReactNode;
  /** For children that scroll by themselves, like a list or tabs. */
  ownScroll?: boolean;
  /** Its tabs keep clear of the home indicator by themselves. */
  aboveTabs?: boolean;
  /** Shows what is wrong in the page. */
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}

/** The frame of a screen: a header with the way back, the content, the buttons at the foot. */
export function Page({ title, onBack, action, children, ...frame }: PageProps) {
  const { top } = useSafeAreaInsets();
  return (
    <PageFrame
      {...frame}
      style={pageLook.page}
      contentStyle={!frame.ownScroll && pageLook.content}
      footerStyle={pageLook.footer}
      header={<HeaderBar title={title} way="back" onLeave={onBack} action={action} above={top} />}
    >
      {children}
    </PageFrame>
  );
}
