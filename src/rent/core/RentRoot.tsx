import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { KitColorsContext } from '../../shell/kit/look';
import { sessionEnd } from './keeper';
import { RentNavigator } from './RentNavigator';
import { reduxStore, rentStore } from './store';
import { rentColors, rentKitColors } from './theme';
import { ChainLoader } from './useChain';

export function RentRoot() {
  useState(rentStore.restart);
  useEffect(sessionEnd, []);

  return (
    <Provider store={reduxStore}>
      <StatusBar barStyle="dark-content" backgroundColor={rentColors.brand} />
      <KitColorsContext value={rentKitColors}>
        <ChainLoader>
          <RentNavigator />
        </ChainLoader>
      </KitColorsContext>
    </Provider>
  );
}
