import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** The content of a tab: cards below each other. */
export const FactsPage = ({ children }: { children: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding: 10, gap: 10 }}>
    {children}
  </ScrollView>
);
