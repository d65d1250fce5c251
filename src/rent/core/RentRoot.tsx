import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { stopSessionTimers } from './keeper';
import { RentNavigator } from './RentNavigator';
import { reduxStore, rentStore } from './store';
import { rentColors } from './theme';
import { RoadLoader } from './useRoad';

export function RentRoot() {
  useState(rentStore.restart);
  useEffect(() => stopSessionTimers, []);

  return (
    <Provider store={reduxStore}>
      <StatusBar backgroundColor={rentColors.brand} />
      <RoadLoader>
        <RentNavigator />
      </RoadLoader>
    </Provider>
  );
}
