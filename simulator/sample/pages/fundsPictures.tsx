import { ThemeProvider } from '@shopify/restyle';
import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Box, Text } from '../../../src/funds/kit/base';
import * as icons from '../../../src/funds/kit/icons';
import { type MfImageName, MfImages } from '../../../src/funds/kit/pictures/mfImages';
import { Picture } from '../../../src/funds/kit/pictures/Picture';
import { MultiSwitchButtons } from '../../../src/funds/kit/switches';
import { NriTheme, RetailTheme } from '../../../src/funds/kit/theme';

const { SvgIcons, ...components } = icons;

/** All pictures, icons and status drawings of the mutual-fund program. */
export default function FundsPicturesPage() {
  const [theme, setTheme] = useState(0);
  return (
    <ThemeProvider theme={theme === 0 ? RetailTheme : NriTheme}>
      <ScrollView contentContainerStyle={{ padding: 12, gap: 16 }}>
        <MultiSwitchButtons
          data={[{ label: 'Retail' }, { label: 'NRI' }]}
          selectedIndex={theme}
          onSelectedSwitch={setTheme}
        />
        <Gallery>
          {(Object.keys(MfImages) as MfImageName[]).map(name => (
            <Tile key={name} name={name}>
              <Picture name={name} width={Math.min(MfImages[name].box[0], 88)} />
            </Tile>
          ))}
        </Gallery>
        <Gallery>
          {Object.entries(components).map(([name, component]) => {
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
      </ScrollView>
    </ThemeProvider>
  );
}

const Gallery = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap={4}>
    {children}
  </Box>
);

const Tile = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box width={92} alignItems="center">
    <Box height={92} width={92} justifyContent="center" alignItems="center" style={tile}>
      {children}
    </Box>
    <Text variant="text10" fontSize={8} numberOfLines={1}>
      {name}
    </Text>
  </Box>
);

// White signs must show, and so must soft colours.
const tile = { backgroundColor: '#dde3e8' };
