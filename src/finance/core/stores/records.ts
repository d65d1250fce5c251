import { type IAnyType, type SnapshotIn, types } from 'mobx-state-tree';

/** Members that a reply may leave out. */
export const text = types.maybe(types.string);
export const number = types.maybe(types.number);
export const flag = types.maybe(types.boolean);

export const ButtonModel = types.model('button', { text, url: text });

export const OfferModel = types.model('offer', {
  title: text,
  desc: text,
  button: types.maybe(ButtonModel),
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
