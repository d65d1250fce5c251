import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { Street, type StreetName } from './drawings';
import { GradientHeader, RevampHeader } from './headers';
import { RentPage } from './pages';

/** The page of a form that both sides fill in. Who rents finds help in its header. */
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
  banner?: StreetName;
  onBackPress: () => void;
  footer?: ReactNode;
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}) {
  const header = { title, onBackPress };
  return (
    <RentPage
      {...page}
      header={isTenant ? <RevampHeader {...header} /> : <GradientHeader {...header} />}
    >
      {banner && (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.banner}>
          <Gradient from="#FDE7D0" to="#DCE8F3" end={[1, 1]} />
          <View>
            <Street name={banner} />
          </View>
        </View>
      )}
      {children}
    </RentPage>
  );
}

const styles = StyleSheet.create({
  banner: { height: 96, borderRadius: 12, overflow: 'hidden' },
});
