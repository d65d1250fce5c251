import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ClassicRoutes } from '../classic/routes';
import type { HomeRoutes } from '../home/routes';
import type { PaymentRoutes } from '../payments/routes';
import type { PropertyRoutes } from '../properties/routes';
import type { QuickPayRoutes } from '../quickpay/routes';

/** Every rent screen with its parameters. Each folder of the feature lists its own. */
export type RentRoutes = { Landing: undefined } & HomeRoutes &
  PropertyRoutes &
  PaymentRoutes &
  QuickPayRoutes &
  ClassicRoutes;

export type RentRoute = keyof RentRoutes;

export type RentScreenProps<Name extends RentRoute> = StackScreenProps<RentRoutes, Name>;

/** The screen of each route of a folder. */
export type Screens<Routes> = {
  [Name in keyof Routes & RentRoute]: ComponentType<RentScreenProps<Name>>;
};
