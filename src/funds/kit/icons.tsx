import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Box, Text, useMfTheme } from './base';
import { palette } from './palette';
import { angleRight, type IconName, iconDrawings } from './pictures/iconDrawings';
import { svgText } from './pictures/shapes';
import { SvgIcons } from './pictures/svgIcons';

export { SvgIcons };

interface IconProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

interface ColoredProps extends IconProps {
  /** Without it, the segment's colour. */
  color?: string;
}

/** A picture that tells something. A phone reads no view that has only a name, unless it is `accessible`. */
export const Sign = ({ name, ...box }: ComponentProps<typeof Box> & { name: string }) => (
  <Box accessible role="img" aria-label={name} {...box} />
);

type Drawing = (typeof iconDrawings)[IconName];

function Drawn({ drawing, color, ...props }: ColoredProps & { drawing: Drawing }) {
  const { colors } = useMfTheme();
  const [width, height] = drawing.size;
  const own = color ?? colors.primary;
  // Signs inside a filled shape stand out against it: white, and dark on white.
  const against = own === palette.white ? colors.headerBg : palette.white;
  const xml = svgText(drawing, { color: own, white: palette.white, against });
  return <SvgXml xml={xml} width={width} height={height} {...props} />;
}

const drawn = iconDrawings;

/** An icon whose colour the caller may choose. */
const colored =
  (drawing: Drawing, usual?: string) =>
  ({ color = usual, ...props }: ColoredProps) => (
    <Drawn drawing={drawing} color={color} {...props} />
  );

/** An icon in the segment's colour, or always in one of its own. */
const plain = (drawing: Drawing, color?: string) => (props: IconProps) => (
  <Drawn {...props} drawing={drawing} color={color} />
);

/** An icon that keeps its size too. */
const fixed =
  (drawing: Drawing) =>
  ({ style }: Pick<IconProps, 'style'>) => <Drawn drawing={drawing} style={style} />;

export const EditIcon = colored(drawn.EditIcon);
export const AngleUp = colored(drawn.AngleUp);
export const AngleDown = colored(drawn.AngleDown);
export const AngleLeft = plain(drawn.AngleLeft);
export const TrashBin = plain(drawn.TrashBin);
export const ResetIcon = plain(drawn.ResetIcon);
export const Disclaimer = colored(drawn.Disclaimer);
export const CVLKYCDisclaimer = colored(drawn.CVLKYCDisclaimer);
export const CheckboxIcon = plain(drawn.CheckboxIcon);
export const BackIcon = colored(drawn.BackIcon, palette.white);
export const CrossIcon = plain(drawn.CrossIcon, palette.black);
export const UpIcon = colored(drawn.UpIcon, palette.darkCharcoal);
export const DownIcon = colored(drawn.DownIcon, palette.darkCharcoal);
export const EnabledDownloadArrow = colored(drawn.EnabledDownloadArrow);
export const DownloadSuccess = colored(drawn.DownloadSuccess);
export const DrawerActiveRadioIcon = fixed(drawn.DrawerActiveRadioIcon);
export const DrawerInactiveRadioIcon = fixed(drawn.DrawerInactiveRadioIcon);

export const AngleRight = ({
  strokeWidth = 1.5,
  ...props
}: IconProps & { strokeWidth?: number }) => <Drawn drawing={angleRight(strokeWidth)} {...props} />;

export const RadioBtn = ({ selected, ...props }: IconProps & { selected?: boolean }) => (
  <Drawn drawing={drawn.RadioBtn} color={selected ? undefined : palette.lightGray} {...props} />
);

const ratingColors = { 5: 'success', 4: 'success', 3: 'warning', 2: 'orange', 1: 'error' } as const;

/** A star in the colour of a rating from 1 to 5. */
export function StarIcon({ value, color, ...props }: ColoredProps & { value?: number | string }) {
  const { colors } = useMfTheme();
  const rated = ratingColors[Number(value) as keyof typeof ratingColors];
  const size = props.width && !props.height ? { height: props.width } : {};
  return (
    <Drawn
      drawing={drawn.StarIcon}
      color={color ?? colors[rated ?? 'primary']}
      {...size}
      {...props}
    />
  );
}

export const AddIcon = ({ style, ...props }: IconProps) => (
  <Badge size={26} style={style}>
    <Drawn drawing={drawn.AddIcon} {...props} />
  </Badge>
);

export const PencilIcon = ({ style, ...props }: IconProps) => (
  <Badge size={28} style={style}>
    <Drawn drawing={drawn.PencilIcon} {...props} />
  </Badge>
);

function Badge({
  size,
  style,
  children,
}: {
  size: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return (
    <Box
      width={size}
      height={size}
      backgroundColor="white"
      alignItems="center"
      justifyContent="center"
      shadowColor="black"
      shadowOffset={{ width: 2, height: 3 }}
      shadowOpacity={0.2}
      shadowRadius={3.84}
      elevation={2}
      style={[{ borderRadius: size / 2 }, style]}
    >
      {children}
    </Box>
  );
}

interface TabIconProps extends IconProps {
  focused?: boolean;
}

export const HomeIcon = (props: TabIconProps) => (
  <TabIcon drawing={drawn.HomeIcon} caption="Home" {...props} />
);
export const CoinIcon = (props: TabIconProps) => (
  <TabIcon drawing={drawn.CoinIcon} caption="My MF" {...props} />
);
export const ReportsIcon = (props: TabIconProps) => (
  <TabIcon drawing={drawn.ReportsIcon} caption="Reports" {...props} />
);

function TabIcon({
  caption,
  focused,
  ...props
}: TabIconProps & { drawing: Drawing; caption: string }) {
  const { colors } = useMfTheme();
  const color = colors[focused ? 'primary' : 'text'];
  return (
    <Box alignItems="center" top={32} width={60}>
      <Drawn {...props} color={color} />
      <TabCaption text={caption} color={color} gap={3} />
    </Box>
  );
}

/** The raised button at the end of the tabs. */
export function InvestMoreIcon(props: IconProps) {
  const { colors } = useMfTheme();
  return (
    <Box alignItems="center" top={18} width={72}>
      <Box style={raisedDisc} backgroundColor="primary">
        <Drawn drawing={drawn.InvestMoreIcon} {...props} />
      </Box>
      <TabCaption text="Invest More" color={colors.text} gap={2} />
    </Box>
  );
}

const raisedDisc = {
  width: 56,
  height: 56,
  borderRadius: 28,
  alignItems: 'center',
  justifyContent: 'center',
  shadowColor: '#000',
  shadowOffset: { width: 2, height: 2 },
  shadowOpacity: 0.3,
  shadowRadius: 3.84,
  elevation: 4,
} as const;

const TabCaption = ({ text, color, gap }: { text: string; color: string; gap: number }) => (
  <Text variant="text10" textAlign="center" style={{ color, marginTop: gap }}>
    {text}
  </Text>
);
