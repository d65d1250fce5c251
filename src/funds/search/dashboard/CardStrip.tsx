import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** What the dashboard keeps free at its sides. */
export const PAGE_MARGIN = 12;

/** Cards in a row that moves sideways, from edge to edge of the page. */
export const CardStrip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ marginHorizontal: -PAGE_MARGIN }}
    contentContainerStyle={{ gap: 12, paddingHorizontal: PAGE_MARGIN }}
  >
    {children}
  </ScrollView>
);
