import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { ClassicPage } from '../kit/pages';

export function PreconfirmationScreen() {
  return (
    <ClassicPage title="Add Tenant">
      <Text style={[text.title, styles.line]}>Preconfirmation</Text>
    </ClassicPage>
  );
}

export function PayConfirmationScreen() {
  return (
    <ClassicPage title="Pay Confirmation" view={false}>
      <Text style={[text.title, styles.line]}>Confirmation</Text>
    </ClassicPage>
  );
}

const styles = StyleSheet.create({
  line: { textAlign: 'center' },
});
