import { type IAnyType, type SnapshotIn, types } from 'mobx-state-tree';

/**
 * A member that a reply may leave out. `types.maybe` checks all that lies in it again at every level, and with a year of
 * payments the phone stands still meanwhile. This one leaves that to `fitting`.
 */
export function maybe<Model extends IAnyType>(model: Model) {
  const dispatcher = (value: unknown) => (value === undefined ? types.undefined : model);
  return types.union({ dispatcher }, model, types.undefined);
}

export const text = maybe(types.string);
export const number = maybe(types.number);
export const flag = maybe(types.boolean);
export const listOf = <Model extends IAnyType>(model: Model) => maybe(types.array(model));

export const ButtonModel = types.model('button', { text, url: text });

export const OfferModel = types.model('offer', {
  title: text,
  desc: text,
  button: maybe(ButtonModel),
  backgroundImageUrl: text,
});

/**
 * A record of a reply, for the store that keeps it. The models check plain values by themselves only in
 * development, and their errors quote the data; this one never does.
 */
export function fitting<Model extends IAnyType>(model: Model, value: unknown): SnapshotIn<Model> {
  if (!model.is(value)) throw new TypeError(`The reply doesn't fit "${model.name}"`);
  return value as SnapshotIn<Model>;
}
