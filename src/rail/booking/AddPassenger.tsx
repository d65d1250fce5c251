import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { Page } from '../../shell/kit/Page';
import type { RailScreenProps } from '../core/routes';

/** A form for one traveller that no way leads to yet; it keeps nothing. */
export function AddPassenger({ navigation }: RailScreenProps<'AddPassenger'>) {
  return (
    <Page
      title="Stacked Label"
      onBack={navigation.goBack}
      footer={<Button title="Ok" onPress={() => {}} />}
    >
      <Card>
        <TextField label="Name" placeholder="Enter Passenger Name" />
        <TextField label="Age" placeholder="Enter Passenger Age" />
        <TextField readOnly label="Berth Choice" placeholder="-- Select Berth Type --" />
        <TextField readOnly label="Nationality" placeholder="-- Select Nationality --" />
      </Card>
    </Page>
  );
}
