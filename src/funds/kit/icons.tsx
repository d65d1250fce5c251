import type { ReactNode } from 'react';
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

export const EditIcon = (props: ColoredProps) => <Drawn drawing={drawn.EditIcon} {...props} />;
export const AngleUp = (props: ColoredProps) => <Drawn drawing={drawn.AngleUp} {...props} />;
export const AngleDown = (props: ColoredProps) => <Drawn drawing={drawn.AngleDown} {...props} />;
export const AngleLeft = (props: IconProps) => <Drawn drawing={drawn.AngleLeft} {...props} />;
export const TrashBin = (props: IconProps) => <Drawn drawing={drawn.TrashBin} {...props} />;
export const ResetIcon = (props: IconProps) => <Drawn drawing={drawn.ResetIcon} {...props} />;
export const Disclaimer = (props: ColoredProps) => <Drawn drawing={drawn.Disclaimer} {...props} />;
export const CVLKYCDisclaimer = (props: ColoredProps) => (
  <Drawn drawing={drawn.CVLKYCDisclaimer} {...props} />
);
export const CheckboxIcon = (props: IconProps) => <Drawn drawing={drawn.CheckboxIcon} {...props} />;
export const BackIcon = ({ color = palette.white, ...props }: ColoredProps) => (
  <Drawn drawing={drawn.BackIcon} color={color} {...props} />
);
export const CrossIcon = (props: IconProps) => (
  <Drawn drawing={drawn.CrossIcon} color={palette.black} {...props} />
);
export const UpIcon = ({ color = palette.darkCharcoal, ...props }: ColoredProps) => (
  <Drawn drawing={drawn.UpIcon} color={color} {...props} />
);
export const DownIcon = ({ color = palette.darkCharcoal, ...props }: ColoredProps) => (
  <Drawn drawing={drawn.DownIcon} color={color} {...props} />
);
export const EnabledDownloadArrow = (props: ColoredProps) => (
  <Drawn drawing={drawn.EnabledDownloadArrow} {...props} />
);
export const DownloadSuccess = (props: ColoredProps) => (
  <Drawn drawing={drawn.DownloadSuccess} {...props} />
);
export const DrawerActiveRadioIcon = ({ style }: Pick<IconProps, 'style'>) => (
  <Drawn drawing={drawn.DrawerActiveRadioIcon} style={style} />
);
export const DrawerInactiveRadioIcon = ({ style }: Pick<IconProps, 'style'>) => (
  <Drawn drawing={drawn.DrawerInactiveRadioIcon} style={style} />
);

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
  const color = colors[focused ? 'primary' : 'disabledBtn'];
  return (
    <Box alignItems="center" top={10} width={60}>
      <Drawn {...props} color={color} />
      <TabCaption text={caption} color={color} gap={3} />
    </Box>
  );
}

/** The raised button at the end of the tabs. */
export function InvestMoreIcon(props: IconProps) {
  const { colors } = useMfTheme();
  return (
    <Box alignItems="center" marginBottom="m" width={72}>
      <Box style={raisedDisc} backgroundColor="primary">
        <Drawn drawing={drawn.InvestMoreIcon} {...props} />
      </Box>
      <TabCaption text="Invest More" color={colors.disabledBtn} gap={2} />
    </Box>
  );
}

const raisedDisc = {
  width: 56,
  height: 56,
  margin: 5,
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
  <Text variant="text10" fontSize={8} textAlign="center" style={{ color, marginTop: gap }}>
    {text}
  </Text>
);
