import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { momentInWords } from '../core/dates';
import { isHarlune } from '../core/hostApp';
import { goHome, useRentNavigation } from '../core/navigation';
import { rentColors } from '../core/theme';
import { Celebration } from './Celebration';
import { Scene } from './drawings';
import { type Facts, FactsCard } from './FactsCard';
import { GradientHeader, RevampHeader } from './headers';
import { RentPage } from './pages';

/** Shows what is to be paid or collected, before it happens. */
export function ConfirmationPage({
  header,
  line,
  band,
  facts,
  button,
  disabled,
  onConfirm,
  children,
}: {
  /** In place of the usual one, which leads back and to the help. */
  header?: ReactNode;
  line: string;
  /** What matters most, under a picture and with the time of day. */
  band?: string;
  facts: Facts;
  button: string;
  disabled?: boolean;
  onConfirm: () => void;
  /** The sheets. */
  children?: ReactNode;
}) {
  const { back } = useRentNavigation();
  return (
    <RentPage
      header={header ?? <RevampHeader title="Pre-Confirmation" onBackPress={back} />}
      footer={<Button icon="chevronRight" title={button} disabled={disabled} onPress={onConfirm} />}
    >
      <Text style={[text.body, styles.line]}>{line}</Text>
      {band !== undefined && (
        <>
          <View style={styles.picture}>
            <Scene name="receipt" size={104} />
          </View>
          <Band>{band}</Band>
          <Moment />
        </>
      )}
      <FactsCard facts={facts} />
      {children}
    </RentPage>
  );
}

/** The last page of a payment or a collection. */
export function ResultPage({
  title = 'Confirmation',
  header,
  headline = 'Success!',
  line,
  band,
  facts,
  footer,
  children,
}: {
  title?: string;
  /** In place of the usual one, which has the title and leads to the help. */
  header?: ReactNode;
  headline?: string;
  line?: string;
  band?: string;
  facts: Facts;
  /** In place of "Back to Home". */
  footer?: ReactNode;
  /** Follows the card: more to see or to do, and the sheets. */
  children?: ReactNode;
}) {
  return (
    <RentPage
      header={header ?? <GradientHeader title={title} headerType="right" />}
      footer={footer ?? <Button icon="home" title="Back to Home" onPress={goHome} />}
    >
      <View style={styles.picture}>
        <Celebration />
        <Text accessibilityRole="header" style={styles.headline}>
          {headline}
        </Text>
        {line && <Text style={[text.body, styles.line]}>{line}</Text>}
      </View>
      {band !== undefined && <Band>{band}</Band>}
      <Moment />
      {isHarlune() && <TextDivider />}
      <FactsCard facts={facts} />
      {isHarlune() && <TextDivider />}
      {children}
    </RentPage>
  );
}

/** What matters most of a payment, on a ground of its own. */
export function Band({ children }: { children: string }) {
  return <Text style={styles.band}>{children}</Text>;
}

/** When the page came: of a result that is the time of the payment. */
export function Moment() {
  const [moment] = useState(() => momentInWords());
  return <Text style={[text.muted, styles.line]}>{moment}</Text>;
}

const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  picture: { alignItems: 'center', gap: 4 },
  headline: { fontSize: 24, fontWeight: '700', textAlign: 'center', color: rentColors.action },
  band: {
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 16,
    fontWeight: '700',
    color: rentColors.action,
    backgroundColor: '#E6EDF4',
  },
});
