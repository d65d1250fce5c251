import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { store } from '../store/store';

/** Asks the back end and waits for what the operation tells its caller. */
export function answerOf<Answer extends unknown[]>(
  operation: (callbackFunc: (...answer: Answer) => void) => UnknownAction,
): Promise<Answer> {
  return new Promise(resolve => store.dispatch(operation((...answer) => resolve(answer))));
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
