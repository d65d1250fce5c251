// One place from which screens name every widget.
export { AutoImage } from './AutoImage';
export { Arrow, BackNav, BackPill, Chevron, LeaveProgram } from './BackNav';
export { BottomSheet } from './BottomSheet';
export { BubbleArea, BubbleText, InfoButton } from './Bubbles';
export { BulletItem } from './BulletItem';
export { BusyCover } from './BusyCover';
export { Button } from './Button';
export { Callout } from './Callout';
export { Checkbox } from './Checkbox';
export { CloseButton } from './CloseButton';
export { Dropdown, type PickerItem } from './Dropdown';
export { ErrorAlert, ModalError, ModalPop, useAlert } from './ErrorAlert';
export { ErrorBlock } from './ErrorBlock';
export { FormRow } from './FormRow';
export { Header } from './Header';
export { Icon } from './Icon';
export { Loader } from './Loader';
export { PictureDisc } from './PictureDisc';
export { RemotePicture } from './RemotePicture';
export { Screen, ScreenWithScrolling, type ScrollGoal } from './Screen';
export { ActionLink, SectionHeading } from './SectionHeading';
export { Segments } from './Segments';
export { SpringDialog } from './SpringDialog';
export { Switch } from './Switch';
export { Text } from './Text';
export { TextField } from './TextField';
export { Tile } from './Tile';
export { TopBar } from './TopBar';
export {
  cardLook,
  color,
  discLook,
  palette,
  sheetLook,
  smallCaps,
  spacing,
  typography,
} from './theme';
export { Waiting } from './Waiting';
export { Wallpaper } from './Wallpaper';
