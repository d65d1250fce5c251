import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { PlainPage } from '../../common/PlainPage';
import { crmPriority } from '../core/crmPriority';
import { updateCrmScreens } from '../core/store/actions';
import { useMfDispatch } from '../core/store/store';
import { ScreenContainer } from '../kit/frames';
import { ExitDialog } from '../navigation/ExitDialog';
import type { DrawerRoutes, RootNavigation } from '../navigation/routes';
import { ScreenHeader } from '../navigation/ScreenHeader';

/** The first page inside the program. */
export function FundDashboardScreen({
  navigation,
}: {
  navigation: RootNavigation & DrawerNavigationProp<DrawerRoutes>;
}) {
  const dispatch = useMfDispatch();
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    dispatch(updateCrmScreens(crmPriority.MFDashboard));
  }, [dispatch]);

  return (
    <ScreenContainer
      ownScroll
      header={
        <ScreenHeader
          navigation={navigation}
          name="Mutual Funds"
          isHomeHeader
          onBackExit
          OnExitPopUp={() => setIsLeaving(true)}
          leftIcon="menu"
          onPressLeftIcon={() => navigation.openDrawer()}
          rightIcon="cart"
          onPressRightIcon={() => navigation.navigate('Cart')}
        />
      }
    >
      <PlainPage name="Dashboard" />
      <ExitDialog isVisible={isLeaving} onStay={() => setIsLeaving(false)} />
    </ScreenContainer>
  );
}
