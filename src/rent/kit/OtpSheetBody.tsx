import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** What both password sheets ask scrolls between its title and its button, so both stay above the keyboard. */
export function OtpSheetBody({
  title,
  button,
  children,
}: {
  title: ReactNode;
  button: ReactNode;
  children: ReactNode;
}) {
  return (
    <>
      {title}
      <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      {button}
    </>
  );
}

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });
