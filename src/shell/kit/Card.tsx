import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from './look';

interface CardProps extends ViewProps {
  title?: string;
  children: ReactNode;
}

export function Card({ title, style, children, ...props }: CardProps) {
  return (
    <View style={[styles.card, style]} {...props}>
      {title && <Text style={text.heading}>{title}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
});
