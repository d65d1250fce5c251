/*
 * Shows three galleries of labelled tiles: the picture table, the icon components and the icons
 * kept as XML strings. Each is built by listing the keys of its source, so additions appear by
 * themselves.
 */
import type { ComponentType, ReactNode } from 'react';
import { SvgXml } from 'react-native-svg';
import { Box, Text } from '../../../src/funds/kit/base';
import * as icons from '../../../src/funds/kit/icons';
import { type MfImageName, MfImages } from '../../../src/funds/kit/pictures/mfImages';
import { Picture } from '../../../src/funds/kit/pictures/Picture';
import { FundsPage } from '../fundsPage';

/**
 * Splits the module in two: SvgIcons holds XML strings, and what remains is drawn as components.
 * Another export that is not a component would break the second gallery.
 */
const { SvgIcons, ...components } = icons;

/** All pictures, icons and status drawings of the mutual-fund program. */
export default function FundsPicturesPage() {
  // Pictures are capped at the tile's width: one 120 wide is drawn at 88, one 24 wide stays at 24.
  // XML icons whose name starts with 'txn' get a size of their own; the others keep that of their
  // XML.
  return (
    <FundsPage title="Pictures">
      <Gallery>
        {(Object.keys(MfImages) as MfImageName[]).map(name => (
          <Tile key={name} name={name}>
            <Picture name={name} width={Math.min(MfImages[name].box[0], 88)} />
          </Tile>
        ))}
      </Gallery>
      <Gallery>
        {Object.entries(components).map(([name, component]) => {
          // The components have differing props, so the cast lets them be drawn with none; a prop
          // that one requires would not be reported by the type check.
          const Icon = component as ComponentType<object>;
          return (
            <Tile key={name} name={name}>
              <Icon />
            </Tile>
          );
        })}
      </Gallery>
      <Gallery>
        {Object.entries(SvgIcons).map(([name, xml]) => (
          <Tile key={name} name={name}>
            <SvgXml xml={xml} {...(name.startsWith('txn') && { width: 60, height: 61 })} />
          </Tile>
        ))}
      </Gallery>
    </FundsPage>
  );
}

const Gallery = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap={4}>
    {children}
  </Box>
);

const Tile = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box width={88} alignItems="center">
    <Box height={88} width={88} justifyContent="center" alignItems="center" style={tile}>
      {children}
    </Box>
    <Text variant="text10" fontSize={8} numberOfLines={1}>
      {name}
    </Text>
  </Box>
);

// White signs must show, and so must soft colours.
const tile = { backgroundColor: '#dde3e8' };
