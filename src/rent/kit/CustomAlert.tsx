import type { ReactNode } from 'react';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { Dialog } from '../../shell/kit/Sheet';

export interface CustomAlertProps {
  visible: boolean;
  title: string;
  message: string;
  actions: readonly { text: string; onPress: () => void }[];
  /** The close mark, the back key and a tap beside it. */
  onClose: () => void;
  /** The place of the action that stands out. */
  main?: number;
  /** Stand before and after the message. */
  above?: ReactNode;
  children?: ReactNode;
}

/** A question on the classic screens. */
export function CustomAlert({
  visible,
  title,
  message,
  actions,
  onClose,
  main = actions.length - 1,
  above,
  children,
}: CustomAlertProps) {
  return (
    <Dialog
      title={title}
      visible={visible}
      onClose={onClose}
      onBackdropPress={onClose}
      footer={actions.map((action, index) => (
        <Button
          key={action.text}
          look={index === main ? 'secondary' : 'plain'}
          title={action.text}
          onPress={action.onPress}
        />
      ))}
    >
      {above}
      <Text style={text.body}>{message}</Text>
      {children}
    </Dialog>
  );
}
