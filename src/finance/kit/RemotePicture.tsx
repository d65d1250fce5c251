import type { ImageStyle, StyleProp } from 'react-native';
import { AutoImage } from './AutoImage';
import { Icon } from './Icon';

interface RemotePictureProps {
  /** Where the bank keeps it: a raster picture or an SVG. */
  url?: string;
  /** Its size, else it takes its own; with `tintColor` all of it takes that colour. */
  style?: StyleProp<ImageStyle>;
}

/** A picture from an address. Without one, or when nothing can be had from there, an empty frame shows. */
export function RemotePicture({ url, style }: RemotePictureProps) {
  const frame = <Icon icon="noimage" style={style} />;
  if (!url) return frame;
  const source = { uri: url };
  return (
    <AutoImage key={url} source={source} resizeMode="contain" style={style} fallback={frame} />
  );
}
