import { type ReactNode, useEffect, useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageURISource,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SvgAst } from 'react-native-svg';
import { loadSvg, type SvgPicture } from './svgPictures';

interface AutoImageProps extends ImageProps {
  /** Shows in its place when the picture can't be had. */
  fallback?: ReactNode;
}

/**
 * An image in the size of its own picture, where the caller's style sets none. The phone's image draws no
 * SVG; this one does, from an address. `tintColor` gives either kind one colour.
 */
export function AutoImage(props: AutoImageProps) {
  const { uri } = (props.source ?? {}) as ImageURISource;
  const isSvg = uri !== undefined && /\.svg$/i.test(uri.replace(/[?#].*/, ''));
  return isSvg ? <SvgImage {...props} uri={uri} /> : <RasterImage {...props} />;
}

function RasterImage({ source, style, fallback, ...props }: AutoImageProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [hasFailed, setHasFailed] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a picture is measured once
  useEffect(() => {
    const uri = (source as ImageURISource | undefined)?.uri;
    if (uri) {
      Image.getSize(
        uri,
        (width, height) => setSize({ width, height }),
        () => {},
      );
    } else if (source) {
      const { width, height } = Image.resolveAssetSource(source);
      setSize({ width, height });
    }
  }, []);

  if (hasFailed && fallback) return fallback;
  const fail = () => setHasFailed(true);
  return <Image onError={fail} {...props} source={source} style={[size, style]} />;
}

function SvgImage({ uri, style, fallback }: AutoImageProps & { uri: string }) {
  const { tintColor, ...look } = StyleSheet.flatten(style) ?? {};
  const color = tintColor?.toString();
  /** Null when it can't be had. */
  const [picture, setPicture] = useState<SvgPicture | null>();

  useEffect(() => {
    let isShown = true;
    loadSvg(uri, color).then(loaded => {
      if (isShown) setPicture(loaded ?? null);
    });
    return () => {
      isShown = false;
    };
  }, [uri, color]);

  if (picture === null) return fallback;
  const { drawing, viewBox, width = 0, height = 0 } = picture ?? {};
  return (
    <View style={[{ width, height }, look as ViewStyle]}>
      {drawing && <SvgAst ast={drawing} override={{ width: '100%', height: '100%', viewBox }} />}
    </View>
  );
}
