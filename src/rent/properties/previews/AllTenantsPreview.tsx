import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import { rentColors } from '../../core/theme';
import { Drawing } from '../../kit/drawings';
import { EnrollCard } from '../../kit/EnrollCard';
import { RevampHeader } from '../../kit/headers';
import { RentPage } from '../../kit/pages';
import { sample } from './sample';

/** A preview of the list of tenants. */
export function AllTenantsPreview() {
  const { open, back } = useRentNavigation();
  useScreenView();
  const addNewTenant = () => open('AddTenant');

  return (
    <RentPage
      header={<RevampHeader title="Tenants" onBackPress={back} />}
      footer={<Button icon="plus" title="Add Tenant" onPress={addNewTenant} />}
    >
      <EnrollCard header="Tenants" subHeading="All" imageUrl={<Drawing name="both" size={48} />} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={sample.property}
        style={({ pressed }) => pressed && styles.pressed}
        onPress={() => open('PropertyPageLrd')}
      >
        <Card style={styles.tenant}>
          <View style={styles.name}>
            <Fact stacked name={sample.property} value={sample.tenant} />
          </View>
          <Fact stacked name="Rent Amount" value="₹10000/Month" />
          <Icon name="chevronRight" size={20} color={rentColors.action} />
        </Card>
      </Pressable>
    </RentPage>
  );
}

const styles = StyleSheet.create({
  tenant: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
});
