// One place from which screens name every widget.
export { AutoImage } from './AutoImage';
export { Arrow, BackNav, LeaveProgram } from './BackNav';
export { BulletItem } from './BulletItem';
export { Button } from './Button';
export { Checkbox } from './Checkbox';
export { FormRow } from './FormRow';
export { Header } from './Header';
export { Icon } from './Icon';
export { Loader } from './Loader';
export { RemotePicture } from './RemotePicture';
export { Screen, ScreenWithScrolling } from './Screen';
export { Switch } from './Switch';
export { Text } from './Text';
export { TextField } from './TextField';
export { cardLook, color, palette, spacing, typography } from './theme';
export { Wallpaper } from './Wallpaper';
