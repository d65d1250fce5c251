import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageURISource } from 'react-native';

/** An image in the size of its own picture, where the caller's style sets none. */
export function AutoImage({ source, style, ...props }: ImageProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });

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

  return <Image {...props} source={source} style={[size, style]} />;
}
