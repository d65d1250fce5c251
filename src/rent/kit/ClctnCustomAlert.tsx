import { Text } from '../../common/Text';
import { LinkButton } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { launchRentTermsAndConditions } from '../core/terms';
import { CustomAlert, type CustomAlertProps } from './CustomAlert';

/** A question that comes with the terms. The first of its actions is the main one. */
export function ClctnCustomAlert({
  infoMessage,
  ...question
}: Pick<CustomAlertProps, 'visible' | 'title' | 'message' | 'actions' | 'onClose'> & {
  /** Stands before the message. */
  infoMessage: string;
}) {
  return (
    <CustomAlert
      {...question}
      main={0}
      above={infoMessage.trim() ? <Text style={text.strong}>{infoMessage}</Text> : null}
    >
      <LinkButton title="Terms & Conditions" onPress={() => launchRentTermsAndConditions()} />
    </CustomAlert>
  );
}
