import { ScreenContainer } from '../kit/frames';
import type { RootNavigation } from './routes';
import { ScreenHeader } from './ScreenHeader';

/** Stands for a screen that is still to be built. */
export const screenToCome =
  (name: string) =>
  ({ navigation }: { navigation: RootNavigation }) => {
    const goBack = () => navigation.goBack();
    return (
      <ScreenContainer
        header={
          <ScreenHeader
            navigation={navigation}
            name={name}
            leftIcon="back"
            onPressLeftIcon={goBack}
          />
        }
      />
    );
  };
