/** Lies over the map: the pickup and the drop. */
export function SearchBox() {
  return null;
}
