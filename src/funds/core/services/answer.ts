import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { store } from '../store/store';

interface Args {
  callbackFunc?: (...answer: never[]) => void;
}

type Answer<Asked extends Args> = Parameters<NonNullable<Asked['callbackFunc']>>;

/** Asks the back end and waits for what the operation tells its `callbackFunc`. */
export function answerOf<Asked extends Args>(
  operation: (args: Asked) => UnknownAction,
  request: Omit<Asked, 'callbackFunc'>,
): Promise<Answer<Asked>> {
  return new Promise(resolve => {
    const callbackFunc = (...answer: Answer<Asked>) => resolve(answer);
    store.dispatch(operation({ ...request, callbackFunc } as Asked));
  });
}

/** Holds back what a screen waits for once it has gone: a late answer then changes nothing. */
export function useWhileShown(): <Result>(result: Promise<Result>) => Promise<Result> {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return result =>
    new Promise((resolve, reject) => {
      result.then(value => isShown.current && resolve(value), reject);
    });
}
