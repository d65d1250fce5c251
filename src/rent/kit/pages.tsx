import type { ReactNode, Ref } from 'react';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import { KitColorsContext, pageLook } from '../../shell/kit/look';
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

/** The frame of every rent screen. */
export function RentPage(props: RentPageProps) {
  return (
    <PageFrame
      {...props}
      style={pageLook.page}
      contentStyle={!props.ownScroll && pageLook.content}
      footerStyle={pageLook.footer}
    />
  );
}

/** The header of the classic screens, in the colour of the customer's segment. */
export function ClassicHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  return (
    <KitColorsContext value={undefined}>
      <HeaderBar title={title} way="back" onLeave={onBackPress} above={useStatusBarHeight()} />
    </KitColorsContext>
  );
}
