import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { sessionEnd } from './keeper';
import { RentNavigator } from './RentNavigator';
import { reduxStore, rentStore } from './store';
import { rentColors } from './theme';
import { ChainLoader } from './useChain';

export function RentRoot() {
  useState(rentStore.restart);
  useEffect(sessionEnd, []);

  return (
    <Provider store={reduxStore}>
      <StatusBar backgroundColor={rentColors.brand} />
      <ChainLoader>
        <RentNavigator />
      </ChainLoader>
    </Provider>
  );
}
