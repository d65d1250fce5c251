import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { useRentNavigation } from '../core/navigation';
import { Street, type StreetName } from '../kit/drawings';
import { GradientHeader, RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';

/** The page of the forms for a property and for its landlord or tenant. Who rents finds help in its header. */
export function FormPage({
  title,
  isTenant,
  banner,
  onBackPress,
  children,
  ...page
}: {
  title: string;
  isTenant: boolean;
  banner: StreetName;
  onBackPress: () => void;
  footer: ReactNode;
  ref: Ref<ScrollAreaHandle>;
  children: ReactNode;
}) {
  const { open } = useRentNavigation();
  const header = { title, onBackPress };
  return (
    <RentPage
      {...page}
      header={
        isTenant ? (
          <RevampHeader {...header} infoPress={() => open('HelperIndex')} />
        ) : (
          <GradientHeader {...header} />
        )
      }
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.banner}>
        <Gradient from="#FDE7D0" to="#DCE8F3" end={[1, 1]} />
        <View>
          <Street name={banner} />
        </View>
      </View>
      {children}
    </RentPage>
  );
}

const styles = StyleSheet.create({
  banner: { height: 96, borderRadius: 12, overflow: 'hidden' },
});
