import { createContext, type ReactNode, type Ref, use } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import { KitColorsContext, pageLook } from '../../shell/kit/look';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { useStatusBarHeight } from './headers';

interface RentPageProps {
  /** One of the rent headers. */
  header: ReactNode;
  /** The buttons. They stay at the foot, above the keyboard. */
  footer?: ReactNode;
  /** For children that scroll by themselves, like a list or tabs. */
  ownScroll?: boolean;
  /** Shows the first field with a fault, once a press has found one. */
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}

/** Whether a bar of tabs lies below the screen, and keeps clear of the home indicator for it. */
export const AboveTabsContext = createContext(false);

/** The frame of every rent screen. */
export function RentPage(props: RentPageProps) {
  return (
    <PageFrame
      {...props}
      aboveTabs={use(AboveTabsContext)}
      style={pageLook.page}
      contentStyle={!props.ownScroll && pageLook.content}
      footerStyle={pageLook.footer}
    />
  );
}

interface ClassicPageProps extends Omit<RentPageProps, 'header'> {
  title: string;
  /** How the host hears of the screen, an entry of `rentScreenNames`. `false` also leaves the session's timer alone. */
  view?: string | false;
  /** At the right of the title: an `IconButton`. */
  action?: ReactNode;
  /** In place of one screen back. */
  onBackPress?: () => void;
  /** What the phone's back key does in place of opening `NewDashboard`. */
  onBackKey?: () => void;
}

/** The frame of the classic screens. Their arrow leads one screen back, the phone's back key home. */
export function ClassicPage({
  title,
  view,
  action,
  onBackPress,
  onBackKey,
  ...page
}: ClassicPageProps) {
  const { open, back } = useRentNavigation();
  useScreenView(view);
  useScreenBackKey(onBackKey ?? (() => open('NewDashboard')));
  return (
    <RentPage
      {...page}
      header={<ClassicHeader title={title} action={action} onBackPress={onBackPress ?? back} />}
    />
  );
}

/** The header of the classic screens, in the colour of the customer's segment. */
export function ClassicHeader({
  title,
  action,
  onBackPress,
}: {
  title: string;
  action?: ReactNode;
  onBackPress: () => void;
}) {
  return (
    <KitColorsContext value={undefined}>
      <HeaderBar
        title={title}
        way="back"
        onLeave={onBackPress}
        action={action}
        above={useStatusBarHeight()}
      />
    </KitColorsContext>
  );
}
