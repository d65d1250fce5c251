import { createContext, useContext } from 'react';
import type { StartProps } from './hostParams';

/** The host's start props, with what the root adds to them. */
export interface ScreenProps extends StartProps {
  /** Counts as activity: the inactivity timer starts afresh. */
  resetTimer: () => void;
}

export const ScreenPropsContext = createContext<ScreenProps>({ resetTimer() {} });

export const useScreenProps = () => useContext(ScreenPropsContext);
