import { Text } from 'react-native';
import { Button, LinkButton } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { Dialog } from '../../shell/kit/Sheet';
import { launchRentTermsAndConditions } from '../core/terms';

export interface ClctnAlertData {
  title: string;
  message: string;
  /** Stands before the message. */
  infoMessage: string;
}

/** A question that comes with the terms. The first of its actions is the main one. */
export function ClctnCustomAlert({
  visible,
  title,
  message,
  infoMessage,
  actions,
  onClose,
}: ClctnAlertData & {
  visible: boolean;
  actions: readonly { text: string; onPress: () => void }[];
  onClose: () => void;
}) {
  return (
    <Dialog
      title={title}
      visible={visible}
      onClose={onClose}
      onBackdropPress={onClose}
      footer={actions.map((action, index) => (
        <Button
          key={action.text}
          look={index === 0 ? 'secondary' : 'plain'}
          title={action.text}
          onPress={action.onPress}
        />
      ))}
    >
      {infoMessage.trim() ? <Text style={text.strong}>{infoMessage}</Text> : null}
      <Text style={text.body}>{message}</Text>
      <LinkButton title="Terms & Conditions" onPress={() => launchRentTermsAndConditions()} />
    </Dialog>
  );
}
