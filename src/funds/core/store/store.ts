import { configureStore, Tuple } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { type RootState, rootReducer } from './reducers';

/** The one store of the program. Service operations read it too. */
export const store = configureStore({
  reducer: rootReducer,
  middleware: () => new Tuple(),
});

export type { RootState };
export type AppDispatch = typeof store.dispatch;

export const useMfSelector = useSelector.withTypes<RootState>();
export const useMfDispatch = useDispatch.withTypes<AppDispatch>();
