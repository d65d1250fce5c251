import { LastingWebView } from '../../common/LastingWebView';
import { ScreenContainer } from '../kit/frames';
import type { FundScreenProps } from './routes';
import { ScreenHeader } from './ScreenHeader';

/** Shows a page from outside the program. */
export function LinkWebView({ navigation, route }: FundScreenProps<'LinkWebView'>) {
  const goBack = () => navigation.pop();
  return (
    <ScreenContainer
      noPadding
      ownScroll
      header={
        <ScreenHeader navigation={navigation} leftIcon="arrowLeft" onPressLeftIcon={goBack} />
      }
    >
      <LastingWebView
        source={{ uri: route.params.url }}
        startInLoadingState
        javaScriptEnabled
        domStorageEnabled
        style={{ flex: 1 }}
      />
    </ScreenContainer>
  );
}
